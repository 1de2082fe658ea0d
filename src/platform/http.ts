import { fileContent } from './fileContent';

interface TextFormPart {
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

interface HttpReply {
  status: number;
  text(): Promise<string>;
}

export type Http = (address: string, request: HttpRequest) => Promise<HttpReply>;

/** iPhones give up a silent service by themselves after this long; Android phones and browsers would wait for ever. */
const PATIENCE = 60_000;

const silence = () =>
  new Promise<never>((_answer, fail) => setTimeout(() => fail(new Error('The service does not answer')), PATIENCE));

/** Reading fails when no answer comes. What changes something is waited for: its answer counts, however late. */
export const http: Http = (address, request) => {
  const answer = fetch(address, request);
  return request.method === 'GET' ? Promise.race([answer, silence()]) : answer;
};

export async function createForm(parts: FormPart[]): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ('filename' in part) form.append(part.name, await fileContent(part), part.filename);
    else form.append(part.name, part.data);
  }
  return form;
}
