import { fileContent } from './fileContent';
import { pauseAfter, wait } from './wait';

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
  /** How long the whole answer may take, in milliseconds; a minute where nothing is said. */
  patience?: number;
  /** Does no harm when it is sent twice. */
  isRepeatable?: boolean;
}

interface HttpReply {
  status: number;
  headers?: { get(name: string): string | null };
  text(): Promise<string>;
}

export type Http = (address: string, request: HttpRequest) => Promise<HttpReply>;

/** No phone and no browser gives up a silent service by itself this soon, if ever. */
const PATIENCE = 60_000;

/** Nobody notices it; the connections of many phones may have broken at once. */
const PAUSE = 300;

/** The whole answer, or a failure when it isn't there in time. What became of the request then is unknown. */
export const http: Http = async (address, { patience = PATIENCE, signal, isRepeatable, ...request }) => {
  const end = new AbortController();
  const stop = () => end.abort();
  const silence = new Promise<never>((_answer, fail) =>
    end.signal.addEventListener('abort', () => fail(new Error('The service does not answer'))),
  );
  async function ask() {
    const reply = await fetch(address, { ...request, signal: end.signal });
    const text = await reply.text();
    return { status: reply.status, headers: reply.headers, text: async () => text };
  }

  /** A connection kept from an earlier request may have ended meanwhile. */
  async function askAgain(error: unknown) {
    if (!isRepeatable || end.signal.aborted) throw error;
    await wait(pauseAfter(1, PAUSE));
    return ask();
  }

  signal?.addEventListener('abort', stop);
  const timer = setTimeout(stop, patience);
  try {
    return await Promise.race([ask().catch(askAgain), silence]);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', stop);
  }
};

export async function createForm(parts: FormPart[]): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ('filename' in part) form.append(part.name, await fileContent(part), part.filename);
    else form.append(part.name, part.data);
  }
  return form;
}
