import type { IncomingMessage } from 'node:http';
import { type Fields, Refusal } from './ask.ts';

const LIMIT = 12 * 1024 * 1024;

async function readAll(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size > LIMIT) throw new Error('The body is too large');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** A file of a form, kept as an address that shows it. */
const asAddress = async (file: File) =>
  `data:${file.type};base64,${Buffer.from(await file.arrayBuffer()).toString('base64')}`;

function readJson(text: string): Fields {
  try {
    const parsed: unknown = JSON.parse(text);
    return typeof parsed === 'object' && parsed ? (parsed as Fields) : {};
  } catch {
    throw new Refusal(400, 'The body is not JSON');
  }
}

/** The fields of a JSON body or a form. */
export async function readBody(request: IncomingMessage): Promise<Fields> {
  const bytes = await readAll(request);
  const type = request.headers['content-type'] ?? '';
  if (!bytes.length) return {};
  // curl calls everything a form that is not named otherwise.
  const isJson = bytes[0] === '{'.charCodeAt(0);
  if (!isJson && /^(multipart\/form-data|application\/x-www-form-urlencoded)/.test(type)) {
    const form = await new Response(new Uint8Array(bytes), { headers: { 'Content-Type': type } }).formData();
    // React Native's types know less of a form than Node does.
    const parts = [...(form as unknown as Iterable<[string, string | File]>)];
    const fields = parts.map(async ([name, value]) => [
      name,
      typeof value === 'string' ? value : await asAddress(value),
    ]);
    return Object.fromEntries(await Promise.all(fields));
  }
  return readJson(bytes.toString('utf8'));
}
