const no = { IsSuccess: false, Success: false, Succeed: false, Result: false, success: false };

type Flags = Partial<Record<keyof typeof no, unknown>>;

/** The names under which the service says yes or no. */
const names = Object.keys(no) as (keyof Flags)[];
export const flags: ReadonlySet<string> = new Set(names);

/** The service refuses with a flag that is exactly false; an answer without one is a yes. */
export const refused = (reply: object): boolean => names.some(name => (reply as Flags)[name] === false);

interface Words {
  Message?: string;
  ErrorMessage?: string;
  message?: string;
  response?: string;
}

/** Why the service refuses, whichever name that has. */
const wordsOf = ({ response, Message, ErrorMessage, message }: Words) => response || Message || ErrorMessage || message;

/** The same answer; a refusal has its words in `Message`. */
export const withWords = <Reply>(reply: Reply): Reply =>
  refused(Object(reply)) ? { ...reply, Message: wordsOf(reply as Words) } : reply;

type Refusal = typeof no & Pick<Words, 'Message'>;

/**
 * What the service says as it turns a request down by its status. Nothing without a word or a flag: such an answer may
 * come from anywhere on the way, and nobody knows what became of the request.
 */
export function explainedRefusal(body: unknown): Refusal | undefined {
  const said: Words = Object(body);
  const Message = wordsOf(said);
  return Message || refused(said) ? { ...said, ...no, Message } : undefined;
}

interface Failure {
  status?: number;
  data?: unknown;
}

/** Some endpoints throw the response itself, others an error with it. */
export const responseIn = (error: unknown): Failure => {
  const { response = error } = error as { response?: unknown };
  return response as Failure;
};

/** The refusal by which a request has failed. An error of the service's own (5xx) tells as little as silence. */
export function refusalIn(error: unknown): Refusal | undefined {
  const { status = 500, data } = responseIn(error);
  return status < 500 ? explainedRefusal(data) : undefined;
}
