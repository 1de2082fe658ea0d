import { fromBase64 } from '../platform/base64';
import type { FilePart, FormPart } from '../platform/http';
import type { CallValues } from './address';
import type { DataReply } from './records/replies';
import type { ServiceSession } from './session';
import { typed } from './typed';
import { withoutNulls } from './withoutNulls';

export interface ServiceResponse<Body = unknown> {
  status: number;
  data: Body;
}

/**
 * What a caller gets when a request fails: no value; the error, with the service's response where there is one;
 * the body of that response; or the response itself.
 */
type FailureMode = 'nothing' | 'error' | 'errorBody' | 'response';

export interface BodyValues extends CallValues {
  /** Encrypts one field; yields nothing when it cannot, and the field then stays out of the body. */
  encrypt(text: string): string | undefined;
}

export type Headers = Record<string, string>;

export interface Endpoint<Args extends unknown[], Result> {
  method: 'GET' | 'POST';
  /** The address as it goes over the wire, with placeholders. */
  address: string | ((...args: Args) => string);
  body?: (values: BodyValues, ...args: Args) => unknown;
  /** The parts of a form, in their order; sent without the client's default headers. */
  form?: (values: BodyValues, ...args: Args) => FormPart[];
  /** Changes the signed headers for this call. */
  headers?: (signed: Headers, ...args: Args) => Headers;
  /** The handshake itself: there is nothing to sign with yet. */
  isUnsigned?: boolean;
  /**
   * Which refusals by status (4xx) are answers: those that say why; the same but for those by which a busy service turns
   * away whatever comes; or any, for a caller who goes by the status.
   */
  refusals?: 'explained' | 'examined' | 'any';
  /** An error of the service's own (5xx) is a refusal, too, where it has a flag. */
  takesAnyStatus?: boolean;
  /** A refusal in an ordinary answer is a failure, too. */
  failsWhenRefused?: boolean;
  /** For answers that may take longer than others, in milliseconds. */
  patience?: number;
  /** Does no harm when it is sent twice. */
  isRepeatable?: boolean;
  /** A new call cancels the one before it. */
  cancelsEarlier?: boolean;
  parse: (text: string) => unknown;
  result: (response: ServiceResponse) => Result;
  /** Runs when the service has answered, before the caller hears of it. */
  onAnswer?: (session: ServiceSession, response: ServiceResponse) => Promise<void> | undefined;
  failure: FailureMode;
}

type Address<Args extends unknown[]> = Endpoint<Args, unknown>['address'];
type Body<Args extends unknown[]> = NonNullable<Endpoint<Args, unknown>['body']>;
type Form<Args extends unknown[]> = NonNullable<Endpoint<Args, unknown>['form']>;

type Reviver = (name: string, value: unknown) => unknown;

/** A reviver sees the answer as the service has written it. */
export const parseJson = (text: string, reviver?: Reviver): unknown =>
  text === '' ? undefined : withoutNulls(JSON.parse(text, reviver), typed);

function parseJsonOrBase64(text: string): unknown {
  try {
    return parseJson(text);
  } catch {
    return parseJson(new TextDecoder().decode(fromBase64(text)));
  }
}

const question = { isRepeatable: true, failsWhenRefused: true, refusals: undefined };

/** The caller tells the donor why the service has refused, in whichever way. */
const order = (failure: FailureMode = 'nothing') =>
  ({
    isRepeatable: false,
    failsWhenRefused: false,
    refusals: failure === 'nothing' ? 'explained' : undefined,
  }) as const;

const bodyOf = <Reply>(response: ServiceResponse) => response.data as Reply;

export function get<Reply = unknown, Args extends unknown[] = []>(
  address: Address<Args>,
): Endpoint<Args, Reply | undefined>;
export function get<Reply = unknown, Args extends unknown[] = []>(
  address: Address<Args>,
  failure: 'error' | 'errorBody',
): Endpoint<Args, Reply>;
export function get<Reply, Args extends unknown[]>(
  address: Address<Args>,
  failure: FailureMode = 'nothing',
): Endpoint<Args, Reply> {
  return { method: 'GET', address, ...question, parse: parseJson, result: bodyOf<Reply>, failure };
}

/** A GET that orders something, sends it or uses it up. */
export const getOnce = ((...given: Parameters<typeof get>) => ({
  ...get(...given),
  ...order(given[1]),
})) as typeof get;

export function post<Reply = unknown, Args extends unknown[] = []>(
  address: Address<Args>,
  body: Body<Args>,
): Endpoint<Args, Reply | undefined>;
export function post<Reply = unknown, Args extends unknown[] = []>(
  address: Address<Args>,
  body: Body<Args>,
  failure: 'error' | 'errorBody',
): Endpoint<Args, Reply>;
export function post<Reply, Args extends unknown[]>(
  address: Address<Args>,
  body: Body<Args>,
  failure: FailureMode = 'nothing',
): Endpoint<Args, Reply> {
  return { method: 'POST', address, body, ...order(failure), parse: parseJson, result: bodyOf<Reply>, failure };
}

/** A POST that only asks. */
export const askByPost = ((...given: Parameters<typeof post>) => ({
  ...post(...given),
  ...question,
})) as typeof post;

/** A picture takes its time over a slow line. */
const UPLOAD_TIME = 5 * 60_000;

/** A form that the service answers in JSON or in Base64 of JSON, refusals with any status included. */
export const upload = <Reply, Args extends unknown[]>(
  address: string,
  form: Form<Args>,
): Endpoint<Args, Reply | undefined> => ({
  method: 'POST',
  address,
  form,
  ...order(),
  parse: parseJsonOrBase64,
  takesAnyStatus: true,
  patience: UPLOAD_TIME,
  result: bodyOf<Reply>,
  failure: 'nothing',
});

/** A form whose refusal is thrown as the response itself. */
export const formPost = <Reply, Args extends unknown[]>(address: string, form: Form<Args>): Endpoint<Args, Reply> => ({
  method: 'POST',
  address,
  form,
  parse: parseJson,
  patience: UPLOAD_TIME,
  result: bodyOf<Reply>,
  failure: 'response',
});

/** An empty record stands for no picture. */
export type FormPicture = FilePart | Record<string, never>;

export const picturePart = (picture: FormPicture): FormPart[] => ('data' in picture ? [picture as FilePart] : []);

export const textParts = (texts: Record<string, unknown>): FormPart[] =>
  Object.entries(texts).map(([name, value]) => ({ name, data: String(value ?? '') }));

/** An endpoint that departs from the others in something of its own. */
export const adapt = <Args extends unknown[], Result, Changes extends Partial<Endpoint<Args, Result>>>(
  endpoint: Endpoint<Args, Result>,
  changes: Changes,
): Endpoint<Args, Result> => ({ ...endpoint, ...changes });

/** A question whose answer may be no: the caller wants to know it, or the words that come with it. */
export const evenRefused = <Args extends unknown[], Result>(
  endpoint: Endpoint<Args, Result>,
): Endpoint<Args, Result> => ({ ...endpoint, failsWhenRefused: false });

/** A list in `Data`, which the service leaves out while there is nothing in it. */
export const listing = <Args extends unknown[], Reply extends DataReply<unknown[]>>(
  endpoint: Endpoint<Args, Reply | undefined>,
): Endpoint<Args, (Reply & Required<Pick<Reply, 'Data'>>) | undefined> => ({
  ...endpoint,
  result(response) {
    const reply = endpoint.result(response);
    return reply && { ...reply, Data: reply.Data ?? [] };
  },
});

/** Checks a code, which a busy service that turns everything away hasn't found wrong. */
export const checksCode = <Args extends unknown[], Result>(
  endpoint: Endpoint<Args, Result>,
): Endpoint<Args, Result> => ({ ...endpoint, refusals: 'examined' });

/** Null when the service knows of no such thing, which is another matter than no answer. */
export const findable = <Args extends unknown[], Result>(
  endpoint: Endpoint<Args, Result | undefined>,
): Endpoint<Args, Result | null | undefined> => ({
  ...endpoint,
  refusals: 'any',
  result: response => (response.status < 400 ? endpoint.result(response) : response.status === 404 ? null : undefined),
});

/** The caller gets the whole response, with the body in its `data`. */
export const whole = <Args extends unknown[], Reply>(
  endpoint: Endpoint<Args, Reply>,
): Endpoint<Args, ServiceResponse<NonNullable<Reply>> | undefined> => ({
  ...endpoint,
  result: response => response as ServiceResponse<NonNullable<Reply>>,
});

/** The body is the caller's record, as it is. */
export const asGiven = (_values: BodyValues, record: unknown) => record;

export const emptyRecord = () => ({});
