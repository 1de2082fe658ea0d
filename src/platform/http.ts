import { fileContent } from './fileContent';

export interface TextFormPart {
  name: string;
  data: string;
}

export interface FilePart extends TextFormPart {
  filename: string;
  type: string;
  /** The address of the file on the device, with its scheme, or its content in Base64. */
  data: string;
}

export type FormPart = TextFormPart | FilePart;

export interface HttpRequest {
  method: 'GET' | 'POST';
  headers: Record<string, string>;
  body?: string | FormData;
  signal?: AbortSignal;
}

export interface HttpReply {
  status: number;
  text(): Promise<string>;
}

export type Http = (address: string, request: HttpRequest) => Promise<HttpReply>;

export const http: Http = (address, request) => fetch(address, request);

export async function createForm(parts: FormPart[]): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ('filename' in part) form.append(part.name, await fileContent(part), part.filename);
    else form.append(part.name, part.data);
  }
  return form;
}
