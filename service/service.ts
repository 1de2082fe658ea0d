/*
 * Builds the HTTP server that answers the app's API, its pages, pictures and films, and the
 * controls for tests. `answer` chooses by path; API calls and pages then pass through `respond`,
 * where a waiting fault can delay, repeat, replace or silence the answer. Whatever is thrown on
 * the way ends in one handler that turns it into a refusal. All requests share `state`, which a
 * reset replaces as a whole, so it has to be read anew for each request.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { Ask, type Fields, Refusal } from './ask.ts';
import { BANK, createFaults, type Fault, refusalBody } from './faults.ts';
import { sendFile } from './files.ts';
import { sendFilm } from './films.ts';
import { createGuard } from './guard.ts';
import { pageAt } from './pages/pages.ts';
import { logoDocuments } from './pictures/logo.ts';
import { pictureOf } from './pictures/pictures.ts';
import { readBody } from './readBody.ts';
import { routes } from './routes/routes.ts';
import { readSettings } from './settings.ts';
import { createState } from './state/state.ts';

/**
 * `now` feeds the guard, the state and the `Date` header alike, so a test that moves the clock
 * moves them together.
 */
export interface ServiceOptions {
  /** Folder of the built browser app, served on the same address. */
  staticFolder?: string;
  log?: (line: string) => void;
  /** The clock, for tests. */
  now?: () => number;
}

/**
 * Answered before the guard's check, and therefore not looked up in `routes`.
 */
const HANDSHAKE = 'POST api/mobiledevice/Getappinfo';
/** Uploads that bring a short set of headers. */
const ANY_AGENT = new Set(['POST api/Account/EditDonorProfile']);

/**
 * A browser sends the app's own headers only if the preflight answer lists them, so a new request
 * header has to be added here too. `Date` must be exposed for scripts to read it.
 */
const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, OPTIONS',
  'Access-Control-Allow-Headers':
    'Accept, Auth, Authorization, Cache-Control, Content-Type, CTH, DeviceId, DeviceUniqueId, EncryptedCheckoutId, Key, KTH, User-Agent',
  'Access-Control-Expose-Headers': 'Date',
  'Access-Control-Max-Age': '600',
};

const LOOPBACK = /^(::1|(::ffff:)?127\.)/;

/** Pictures are named in the data without their host: each caller gets the one that it asked. */
const withHost = (json: string, request: IncomingMessage) =>
  json.replaceAll('"@/', `"http://${request.headers.host ?? 'localhost'}/`);

type Wording = (name: string, value: unknown) => unknown;

/** As the charity's service writes: null for what it doesn't have, and an empty place among its records. */
const inItsWords: Wording = (name, value) => {
  // `JSON.stringify` would leave an undefined field out; null keeps its name in the answer.
  if (value === undefined || value === '') return null;
  if (!Array.isArray(value)) return value;
  // The name is empty only for the outermost value: an empty list as the whole answer stays `[]`,
  // while one inside a record becomes null.
  if (value.length === 0) return name ? null : value;
  // Two records go out as three places, the last one null; a list such as `[1, 2]` stays as it is.
  return typeof value[0] === 'object' ? [...value, null] : value;
};

function sendText(request: IncomingMessage, response: ServerResponse, status: number, json: string) {
  response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8', ...CORS });
  response.end(withHost(json, request));
}

/**
 * `undefined` becomes null first, because `JSON.stringify(undefined)` gives no text to send.
 * `control.reset()` is such a case.
 */
const sendJson = (
  request: IncomingMessage,
  response: ServerResponse,
  status: number,
  body: unknown,
  wording?: Wording,
) => sendText(request, response, status, JSON.stringify(body ?? null, wording));

/** The charity's web service, in memory. The server also carries `control`, by which tests steer and ask it. */
export function createService({
  staticFolder,
  log,
  now = Date.now,
}: ServiceOptions = {}): Server & { control: Control } {
  const settings = readSettings();
  const guard = createGuard(settings, now);
  const faults = createFaults();
  // Takes a fault set for the bank and waits as long as it says. Without a delay there is nothing
  // to wait for.
  const askBank = () => {
    const { delayMs } = faults.take(BANK) ?? {};
    return delayMs ? wait(delayMs) : undefined;
  };
  // Kept across resets, so a new state works with the same settings, ciphers, clock and bank.
  const world = { settings, ciphers: guard.ciphers, now, askBank };
  let state = createState(world);

  const control = {
    fail: (fault: Fault) => faults.add(fault),
    endSessions(userName: string) {
      const account = state.accounts.byUserName(userName);
      if (!account) throw new Refusal(404, `Nobody is called ${userName}`);
      state.accounts.endSessions(account);
    },
    reset() {
      faults.clear();
      state = createState(world);
    },
    state: () => ({ ...state.report(), faults: faults.list() }),
  };

  // Names must match exactly. A fault without a `path` matches nothing and ends in the 404.
  function steer(name: string, body: Fields): unknown {
    if (name === 'GET control/state') return control.state();
    if (name === 'POST control/reset') return control.reset();
    if (name === 'POST control/faults' && body.path) return control.fail(body as unknown as Fault);
    if (name === 'POST control/endSessions') return control.endSessions(String(body.userName));
    throw new Refusal(404, 'Unknown control');
  }

  /** Carries out what was asked and sends the answer, unless a fault has it otherwise. */
  async function respond<Answer>(
    request: IncomingMessage,
    response: ServerResponse,
    path: string,
    carryOut: () => Answer | Promise<Answer>,
    send: (answer: Answer) => unknown,
  ) {
    // Taken before anything is carried out, so the fault belongs to this request even if the work
    // fails later.
    const fault = faults.take(path);
    if (!fault) return send(await carryOut());
    /** Nobody hears how it ends. */
    const carryOutUnheard = () => (async () => carryOut())().catch(error => log?.(String(error)));
    // The extra run starts first and isn't awaited; the regular one below overlaps with it if it
    // has to wait for something.
    if (fault.isRepeated) carryOutUnheard();
    // Undefined means that the fault only delays or repeats: `{ delayMs: 300 }` gives the true
    // answer 300 ms late. An empty message still counts as wrong.
    const wrong = fault.status ?? fault.message ?? fault.body ?? fault.silence;
    if (wrong === undefined) {
      const answer = await carryOut();
      if (fault.delayMs) await wait(fault.delayMs);
      return send(answer);
    }
    // The work is done although the caller hears of a failure, as when an answer is lost on its
    // way.
    if (fault.carryOut) carryOutUnheard();
    if (fault.delayMs) await wait(fault.delayMs);
    // The response is never ended, so the caller waits until its own time limit; `drop` cuts the
    // connection instead.
    if (fault.silence === 'hang') return undefined;
    if (fault.silence === 'drop') return request.socket.destroy();
    // A fault with only a message answers 200 with a refusal in the body; one with only a status
    // sends an empty message.
    const { status = 200, message = '', body = JSON.stringify(refusalBody(message)) } = fault;
    return sendText(request, response, status, body);
  }

  async function answerApi(request: IncomingMessage, response: ServerResponse, address: URL) {
    const path = address.pathname.replace(/^\/+/, '');
    const name = `${request.method} ${path}`;
    // Read once, before `carryOut`, so that a repeated run gets the same body.
    const body = await readBody(request);
    // Left as a function because `respond` may call it once, twice or not at all. An unknown
    // address is refused before the headers are checked, and the handler runs only after that
    // check.
    const carryOut = () => {
      if (name === HANDSHAKE) return guard.handshake(request.headers);
      const handler = routes[name as keyof typeof routes];
      if (!handler) throw new Refusal(404, `No such address: ${name}`);
      guard.check(request.headers, ANY_AGENT.has(name));
      return handler(new Ask(state, address, request.headers, body));
    };
    return respond<unknown>(request, response, path, carryOut, answer =>
      sendJson(request, response, 200, answer, inItsWords),
    );
  }

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const address = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    const path = address.pathname;
    // Comes first because a preflight names the app's headers without bringing their values, so
    // the guard could not pass it.
    if (request.method === 'OPTIONS') return response.writeHead(204, CORS).end();
    if (/^\/+api\//.test(path)) return answerApi(request, response, address);
    if (path.startsWith('/control/')) {
      if (!LOOPBACK.test(request.socket.remoteAddress ?? '')) throw new Refusal(404, 'Not found');
      return sendJson(request, response, 200, steer(`${request.method} ${path.slice(1)}`, await readBody(request)));
    }
    const logo = logoDocuments[path];
    if (logo) return sendJson(request, response, 200, logo);
    const picture = pictureOf(path);
    if (picture) {
      response.writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400', ...CORS });
      return response.end(picture);
    }
    // `sendFilm` writes the response itself and tells whether it did.
    if (await sendFilm(path, request, response)) return undefined;
    const form = await readBody(request);
    const findPage = () => pageAt(state, request.method ?? 'GET', address, form, request.headers.cookie);
    // Pages can have faults as well. A page comes before a file of the same path, and the file is
    // looked for only when no page was found.
    return respond(request, response, path, findPage, async page => {
      if (page) return response.writeHead(page.status, page.headers).end(page.body);
      if (staticFolder && (await sendFile(staticFolder, path, request, response))) return undefined;
      throw new Refusal(404, 'Not found');
    });
  }

  const server = createServer((request, response) => {
    // Set from the service's clock, in place of the date that Node would add.
    response.setHeader('Date', new Date(now()).toUTCString());
    // Paths only: a query may hold a phone number or a code.
    response.on('finish', () => log?.(`${response.statusCode} ${request.method} ${request.url?.split('?')[0]}`));
    answer(request, response).catch(error => {
      // A refusal keeps its own status, which may be 200 with the reason in the body. Other errors
      // are logged in full, and the caller gets a general message with 500.
      const refused = error instanceof Refusal;
      if (!refused) log?.(String(error instanceof Error ? error.stack : error));
      const message = refused ? error.message : 'The service has failed';
      sendJson(request, response, refused ? error.status : 500, refusalBody(message));
    });
  });
  return Object.assign(server, { control });
}

interface Control {
  /** Makes the next requests to a path fail. */
  fail(fault: Fault): void;
  /** Signs a donor out on all phones, without a word to them. */
  endSessions(userName: string): void;
  /** Back to the first day: no faults, no payments, the accounts as they came. */
  reset(): void;
  /** Baskets, payments, refusals and waiting faults. */
  state(): Record<string, unknown>;
}
