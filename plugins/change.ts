/** Changes a generated file, and says so when the project's template has moved on. */
export function change(file: { contents: string }, place: RegExp, text: string): void {
  if (!place.test(file.contents)) throw new Error(`The native project has no ${place} any more`);
  file.contents = file.contents.replace(place, text);
}
