import { File } from 'expo-file-system';
import { fromBase64 } from './base64';
import type { FilePart } from './http';

/** The content of a picked file, as the phone's forms take it: named, typed, and read when it is sent. */
export async function fileContent({ data, filename, type }: FilePart): Promise<Blob> {
  const bytes = async () => (/^[a-z]+:/i.test(data) ? new File(data).bytes() : fromBase64(data));
  return { name: filename, type, bytes } as unknown as Blob;
}
