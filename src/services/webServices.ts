import { createForm, type Http, type HttpRequest } from '../platform/http';
import { wait } from '../platform/wait';
import { type CallValues, fillAddress } from './address';
import type { Endpoint, Headers, ServiceResponse } from './endpoint';
import { account } from './endpoints/account';
import { basket } from './endpoints/basket';
import { catalogue } from './endpoints/catalogue';
import { commitments } from './endpoints/commitments';
import { gifts } from './endpoints/gifts';
import { mirel } from './endpoints/mirel';
import { payment } from './endpoints/payment';
import { personalCampaigns } from './endpoints/personalCampaigns';
import { profile } from './endpoints/profile';
import { search } from './endpoints/search';
import { startUp } from './endpoints/startUp';
import { uncalled } from './endpoints/uncalled';
import { explainedRefusal, refused, withWords } from './refused';
import { createServiceTime } from './serviceTime';
import type { SessionValues } from './session';
import { createSessionCheck, UNAUTHORIZED } from './sessionEnd';
import { createSigner, type SignerParts, type SigningSettings } from './signer';
import { minuteCount } from './signing';

const endpoints = {
  ...startUp,
  ...account,
  ...profile,
  ...catalogue,
  ...search,
  ...basket,
  ...payment,
  ...commitments,
  ...gifts,
  ...mirel,
  ...personalCampaigns,
  ...uncalled,
};

type Endpoints = typeof endpoints;
type AnyEndpoint = Endpoint<unknown[], unknown>;
type Method<Row> = Row extends Endpoint<infer Args, infer Result> ? (...args: Args) => Promise<Result> : never;

export type WebServices = { readonly [Name in keyof Endpoints]: Method<Endpoints[Name]> } & {
  readonly language: CallValues['language'];
  readonly isIOS: CallValues['isIOS'];
  readonly currentVersion: string;
  readonly baseURL: string;
  /** The time by the service's clock; nothing before it has told. */
  readonly now: () => number | undefined;
  /** How the last request fared. */
  readonly contact: () => Contact;
};

/**
 * `answered`: what is missing now, the service has kept back. `silent`: nothing came. `untrusted`: there was no handshake
 * either, and a wrong clock of the phone looks just like that. `signedOut`: the donor's session is over.
 */
type Contact = 'answered' | 'silent' | 'untrusted' | 'signedOut';

interface ServiceSettings extends SigningSettings {
  /** Ends in "/". */
  serviceUrl: string;
  /** Stands in where a request needs a donor and nobody is signed in. */
  guestDonorId: string;
}

export interface ServiceParts extends SignerParts {
  http: Http;
  settings: ServiceSettings;
  /** The handshake, which every signed request waits for. Without it the caller sees to that. */
  isTrusted?: () => Promise<boolean>;
  /** A new one, after a refusal. */
  renewTrust?: () => Promise<boolean>;
  /** Between two questions whether the service still knows the donor. */
  pause?: typeof wait;
}

/** A request that failed; without a response nobody knows whether the service has acted on it. */
export class ServiceError extends Error {
  constructor(
    message: string,
    readonly response?: ServiceResponse,
  ) {
    super(message);
    this.name = 'ServiceError';
  }
}

/**
 * Opens the way for every other request; false when the service cannot be reached or understood. What a late answer hands
 * out doesn't take the place of anything newer.
 */
export async function shakeHands(api: WebServices, parts: SignerParts, isOvertaken = () => false): Promise<boolean> {
  const signer = createSigner({ ...parts, clock: () => api.now() ?? parts.clock() });
  const digest = signer.createHandshakeDigest();
  let answer = await api.GetAppSecurityInfo(digest);
  // The refusal has told the time to a phone whose clock is wrong. Silence tells nothing, however long it lasts.
  const newer = signer.createHandshakeDigest();
  if (!answer?.Data && newer !== digest && api.now()) answer = await api.GetAppSecurityInfo(newer);
  if (!answer?.Data || isOvertaken()) return false;
  try {
    signer._segmentPassKey(answer.Data);
    return true;
  } catch {
    return false;
  }
}

/** Whoever refuses something else for this reason refuses the donor's card as quickly. */
const LONGEST_QUESTION = 5000;

const DEFAULT_HEADERS: Headers = {
  'Content-Type': 'application/json',
  Accept: 'application/json',
  'Cache-Control': 'no-cache',
};

const isSuccess = (status: number) => status >= 200 && status < 300;
const isRefusal = (status: number) => status >= 400 && status < 500;

function readRefusal(endpoint: AnyEndpoint, text: string): unknown {
  try {
    return endpoint.parse(text);
  } catch {
    return undefined;
  }
}

/** Refused before anybody has looked at the request: a no to what it asks for has a flag. */
const turnsAway = ({ status, data }: ServiceResponse) =>
  [UNAUTHORIZED, 403, 429].includes(status) && !refused(Object(data));

/** What a refusal by status tells the caller, where it is an answer. */
function refusalFor({ refusals, takesAnyStatus }: AnyEndpoint, response: ServiceResponse): unknown {
  const { status, data } = response;
  const isNo = isRefusal(status) || (takesAnyStatus && refused(Object(data)));
  if (!refusals || !isNo || (refusals === 'examined' && turnsAway(response))) return undefined;
  return refusals === 'any' ? (data ?? {}) : explainedRefusal(data);
}

const responseOf = (error: unknown) => (error instanceof ServiceError ? error.response : undefined);

/** What the caller of a failed request gets, by the endpoint's failure mode. */
function fail(endpoint: AnyEndpoint, error: unknown): undefined {
  if (endpoint.failure === 'nothing') return undefined;
  const response = responseOf(error);
  if (endpoint.failure === 'errorBody') throw response?.data || error;
  if (endpoint.failure === 'response') throw response ?? error;
  throw error;
}

function contactBy({ isUnsigned }: AnyEndpoint, answer: ServiceResponse | undefined): Contact {
  if (isUnsigned && (!answer || isRefusal(answer.status))) return 'untrusted';
  return answer ? 'answered' : 'silent';
}

export function createWebServices(parts: ServiceParts): WebServices {
  const { http, device, session, settings, ciphers, pause = wait } = parts;
  const { isTrusted = async () => true, renewTrust = isTrusted } = parts;
  const time = createServiceTime(parts.clock);
  const signer = createSigner({ ...parts, clock: time.now });
  const language = device.isRTL ? '1' : '2';
  const isIOS = device.os === 'ios' ? 'true' : 'false';
  let contact: Contact = 'untrusted';

  function currentValues(): CallValues {
    const { donorId = null, tempDonorId = null } = session.read();
    return {
      donorId,
      tempDonorId,
      donorIdOrFallback: donorId || settings.guestDonorId,
      language,
      isIOS,
      version: device.version,
    };
  }

  async function createBody(endpoint: AnyEndpoint, values: CallValues, args: unknown[]): Promise<HttpRequest['body']> {
    const bodyValues = { ...values, encrypt: ciphers.encryptString };
    if (endpoint.form) return createForm(endpoint.form(bodyValues, ...args));
    const body = endpoint.body?.(bodyValues, ...args);
    return typeof body === 'string' ? body : JSON.stringify(body);
  }

  async function send(endpoint: AnyEndpoint, args: unknown[], signed: Headers, signal?: AbortSignal) {
    const values = currentValues();
    const template = typeof endpoint.address === 'string' ? endpoint.address : endpoint.address(...args);
    const address = settings.serviceUrl + fillAddress(template, values, args).replace(/^\//, '');
    const headers = endpoint.headers?.(signed, ...args) ?? signed;
    const body = await createBody(endpoint, values, args);
    const asked = parts.clock();
    const reply = await http(address, {
      method: endpoint.method,
      headers: endpoint.form ? headers : { ...DEFAULT_HEADERS, ...headers },
      body,
      signal,
      patience: endpoint.patience,
      isRepeatable: endpoint.isRepeatable,
    });
    const text = await reply.text();
    time.hear(reply.headers?.get('date'), asked);
    const { status } = reply;
    if (isSuccess(status)) return { status, data: withWords(endpoint.parse(text)) };
    const response = { status, data: readRefusal(endpoint, text) };
    const refusal = refusalFor(endpoint, response);
    if (!refusal) throw new ServiceError(`The service answered with status ${status}`, response);
    return { status, data: refusal };
  }

  /** What a signature is made of: the time, and what the handshake has handed out. */
  function ingredients(): string {
    const { Segment, Pass, Key } = session.read();
    return [minuteCount(time.now()), Segment, Pass, Key].join();
  }

  /**
   * A clock that was set since the last answer signs for another time, and the service may sign by other values than at
   * the start. The refusal tells the right time, a new handshake the right values.
   */
  async function sendInTime(endpoint: AnyEndpoint, args: unknown[], signed: Headers, signal?: AbortSignal) {
    const before = ingredients();
    const answer = send(endpoint, args, signed, signal);
    const { status } = (await answer.catch(responseOf)) ?? {};
    if (status !== UNAUTHORIZED || endpoint.isUnsigned) return answer;
    await renewTrust();
    if (!endpoint.isRepeatable || ingredients() === before) return answer;
    return send(endpoint, args, { ...(await signer.buildRequestConfig()).headers }, signal);
  }

  /** Nobody else is to hear what a donor has asked for; a guest who signs in meanwhile is still the same. */
  const hasLeft = ({ donorId }: SessionValues) =>
    Boolean(donorId) && String(donorId) !== String(session.read().donorId);

  function createMethod(endpoint: AnyEndpoint, isQuestion = false) {
    let latest: AbortController | undefined;
    const tellsOfDonor = !endpoint.isUnsigned && !isQuestion;

    return async (...args: unknown[]) => {
      const asking = session.read();
      if (!endpoint.isUnsigned && !(await isTrusted()))
        return fail(endpoint, new ServiceError('The handshake with the service has not succeeded'));
      const signed = endpoint.isUnsigned ? {} : (await signer.buildRequestConfig()).headers;
      if (endpoint.cancelsEarlier) {
        latest?.abort();
        latest = new AbortController();
      }
      const answer = (isQuestion ? send : sendInTime)(endpoint, args, { ...signed }, latest?.signal);
      const heard = await answer.catch(responseOf);
      const isOver = tellsOfDonor && (await isSignedOut(heard?.status, asking));
      contact = isOver ? 'signedOut' : contactBy(endpoint, heard);
      // A page says by itself why it is empty.
      if (isOver && !endpoint.isRepeatable) session.end();
      try {
        const response = await answer;
        if (hasLeft(asking)) throw new ServiceError('The donor who has asked is gone');
        if (endpoint.failsWhenRefused && isSuccess(response.status) && refused(Object(response.data)))
          throw new ServiceError('The service has refused in an ordinary answer', response);
        await endpoint.onAnswer?.(session, response);
        return endpoint.result(response);
      } catch (error) {
        return fail(endpoint, error);
      }
    };
  }

  const askForDonor = createMethod({ ...payment.GetDonorFourDigitCredit, patience: LONGEST_QUESTION }, true);
  const isSignedOut = createSessionCheck(session, askForDonor, pause);

  const methods = Object.entries(endpoints).map(([name, endpoint]) => [
    name,
    createMethod(endpoint as unknown as AnyEndpoint),
  ]);
  return {
    ...Object.fromEntries(methods),
    language,
    isIOS,
    currentVersion: device.version,
    baseURL: settings.serviceUrl,
    now: time.sure,
    contact: () => contact,
  };
}
