import type { FilePart } from './http';

/** The content of a picked file, as the browser's forms take it. */
export async function fileContent({ data, type }: FilePart): Promise<Blob> {
  const address = /^[a-z]+:/i.test(data) ? data : `data:${type};base64,${data}`;
  const content = await (await fetch(address)).arrayBuffer();
  return new Blob([content], { type });
}
