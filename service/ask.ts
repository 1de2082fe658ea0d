import type { IncomingHttpHeaders } from 'node:http';
import { type Both, inBoth, type Language, languageOf } from './language.ts';
import type { Account } from './state/accounts.ts';
import type { State } from './state/state.ts';

/** A request that the service turns down; the body carries the reason under every name that callers read. */
export class Refusal extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

export type Fields = Record<string, unknown>;

/** A field of a body as text; empty when it is none. */
export const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** What a person writes reads alike in both languages. */
export const written = (value: unknown): Both => [textOf(value), textOf(value)];

const UNSET = new Set(['', 'null', 'undefined', 'NaN']);

/** One request as its handler reads it. Keys are taken exactly as the app spells them. */
export class Ask {
  readonly state: State;
  readonly address: URL;
  readonly headers: IncomingHttpHeaders;
  readonly body: Fields;

  constructor(state: State, address: URL, headers: IncomingHttpHeaders, body: Fields) {
    this.state = state;
    this.address = address;
    this.headers = headers;
    this.body = body;
  }

  /** The value as it came; a key that the request lacks is the caller's mistake. */
  text(key: string): string {
    const value = this.address.searchParams.get(key);
    if (value === null) throw new Refusal(400, `The query has no ${key}`);
    return value;
  }

  /** The value, or nothing when the caller had none to send. */
  given(key: string): string | undefined {
    const value = this.text(key);
    return UNSET.has(value) ? undefined : value;
  }

  number(key: string): number {
    return Number(this.given(key) ?? 0) || 0;
  }

  flag(key: string): boolean {
    return this.text(key) === 'true' || this.text(key) === '1';
  }

  language(key: string): Language {
    return languageOf(this.text(key));
  }

  header(name: string): string {
    const value = this.headers[name.toLowerCase()];
    return typeof value === 'string' ? value : '';
  }

  /** The account whose token came with the request. */
  session(): Account | undefined {
    return this.state.accounts.byToken(this.header('authorization').replace(/^Bearer /, ''));
  }

  /** The signed-in donor that the request names; nobody speaks for another. */
  donor(id: unknown): Account {
    const account = this.session();
    if (!account || String(id) !== String(account.donorId))
      throw new Refusal(401, inBoth(['سجّل الدخول مرة أخرى.', 'Please sign in again.']));
    return account;
  }

  /** As `donor`, for requests that guests may send too. */
  donorOrGuest(id: unknown): Account | undefined {
    return this.state.accounts.byId(Number(id)) && this.donor(id);
  }
}

type Handler = (ask: Ask) => unknown;

/** One line for each address: verb and path as they go over the wire. */
export type Routes = Record<`${'GET' | 'POST'} ${string}`, Handler>;
