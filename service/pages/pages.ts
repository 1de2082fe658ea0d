import type { Fields } from '../ask.ts';
import type { State } from '../state/state.ts';

export interface Page {
  status: number;
  headers: Record<string, string>;
  body?: string;
}

/** The charity's web pages that the app opens; nothing when the address is none of theirs. */
export function pages(_state: State, _method: string, _address: URL, _form: Fields): Page | undefined {
  return undefined;
}
