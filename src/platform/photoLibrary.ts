/** What the library keeps, by the ending of its file. */
export type Ending = 'png' | 'mp4';

/** Saves a picture or a film from the net among the donor's own; in a browser, among the downloads. Rejects when it can't. */
export async function saveToLibrary(address: string, ending: Ending): Promise<void> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The file came with status ${answer.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = `halvera.${ending}`;
  link.click();
  URL.revokeObjectURL(link.href);
}
