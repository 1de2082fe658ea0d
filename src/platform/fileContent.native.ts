import { File } from 'expo-file-system';
import type { FilePart } from './http';

const fromBase64 = (text: string) => Uint8Array.from(atob(text), character => character.charCodeAt(0));

/** The content of a picked file, as the phone's forms take it: named, typed, and read when it is sent. */
export async function fileContent({ data, filename, type }: FilePart): Promise<Blob> {
  const bytes = async () => (/^[a-z]+:/i.test(data) ? new File(data).bytes() : fromBase64(data));
  return { name: filename, type, bytes } as unknown as Blob;
}
