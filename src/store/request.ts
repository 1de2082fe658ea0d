import { refused } from '../services/refused';
import { ServiceError } from '../services/webServices';
import { type Family, family, type Stem } from './family';
import type { Run } from './run';
import { actHere } from './visit';

export type Fields = Record<string, unknown>;

type Absent = null | undefined;

/** Chooses the one method of the web service that an action calls; the action takes the method's arguments. */
export type Call<Args extends unknown[], Reply> = (run: Run) => (...args: Args) => Promise<Reply | Absent>;

/** The fields of the success action. An answer that lacks what is read here has failed. */
export type Payload<Args extends unknown[], Reply> = (reply: Reply, args: Args) => Fields;

interface Steps<Args extends unknown[], Reply> {
  /** Fields that go out with the started action. */
  started?: (args: Args) => Fields;
  /** Any answer but a refusal is a success unless this says otherwise. */
  accepts?: (reply: Reply) => unknown;
  /** After the success action. */
  after?: (run: Run, reply: Reply, args: Args) => unknown;
  /** Fields that go out with the failed action. */
  failure?: (reply: Partial<Reply> | undefined, args: Args) => Fields;
  /** After the failed action; a refusal comes with its answer, a lost request without. */
  failed?: (run: Run, reply: Partial<Reply> | undefined, args: Args) => unknown;
}

export interface LoadSteps<Args extends unknown[], Reply> extends Steps<Args, Reply> {
  /** Requests that fill the same place in the store share a name: the newest of them all decides. */
  place?: string;
}

/** The answer, or the service's own words when it rejects the call. */
async function answerTo<Reply>(call: () => Promise<Reply | Absent>) {
  try {
    const reply = await call();
    return { reply: reply ?? undefined, isUnknown: reply === null };
  } catch (error) {
    const isExplained = typeof error === 'object' && !(error instanceof Error);
    return {
      refusal: isExplained ? (error as Partial<Reply>) : undefined,
      isUnknown: error instanceof ServiceError && error.response?.status === 404,
    };
  }
}

const isYes = (reply: unknown) => !refused(Object(reply));

function fieldsOf<Reply>(reply: Reply, accepts: (reply: Reply) => unknown, payload: (reply: Reply) => Fields) {
  try {
    return accepts(reply) ? payload(reply) : undefined;
  } catch {
    return undefined;
  }
}

/** The action resolves to the accepted answer, to null when the service knows of no such thing, or else to nothing. */
function creator<Args extends unknown[], Reply>(
  types: Family,
  call: Call<Args, Reply>,
  payload: Payload<NoInfer<Args>, NoInfer<Reply>>,
  { accepts = isYes, ...steps }: Steps<NoInfer<Args>, NoInfer<Reply>>,
  place?: string,
) {
  return actHere(async (run, ...args: Args): Promise<Reply | Absent> => {
    const isNewest = place === undefined ? () => true : run.turns.take(place);
    if (types.started) run.dispatch({ type: types.started, ...steps.started?.(args) });

    const { reply, isUnknown, refusal } = await answerTo(() => call(run)(...args));
    const fields = reply === undefined ? undefined : fieldsOf(reply, accepts, answer => payload(answer, args));
    if (!isNewest()) return fields && reply;

    if (reply === undefined || fields === undefined) {
      const said = reply ?? refusal;
      if (types.failed) run.dispatch({ type: types.failed, ...steps.failure?.(said, args) });
      await steps.failed?.(run, said, args);
      return isUnknown ? null : undefined;
    }
    run.dispatch({ type: types.success, ...fields });
    await steps.after?.(run, reply, args);
    return reply;
  });
}

const nothing = () => ({});

/** An action that loads something. An answer that a newer request has overtaken goes to whoever asked, and nowhere else. */
export function request<Args extends unknown[], Reply>(
  types: Stem | Family,
  call: Call<Args, Reply>,
  payload: Payload<NoInfer<Args>, NoInfer<Reply>> = nothing,
  { place, ...steps }: LoadSteps<NoInfer<Args>, NoInfer<Reply>> = {},
) {
  const found = family(types);
  return creator(found, call, payload, steps, place ?? found.success);
}

/** An action that changes something at the service: each of its answers counts. */
export const submission = <Args extends unknown[], Reply>(
  types: Stem | Family,
  call: Call<Args, Reply>,
  payload: Payload<NoInfer<Args>, NoInfer<Reply>> = nothing,
  steps: Steps<NoInfer<Args>, NoInfer<Reply>> = {},
) => creator(family(types), call, payload, steps);
