/** Stands in a fault for the bank: it answers so much later, and until then the basket is as it was. */
export const BANK = 'bank';

/** What a test or a person told the service to do wrong, for one path and a number of times. */
export interface Fault {
  /** Path of the request or page, without its query; a leading slash and letter case do not matter. */
  path: string;
  /** How often; once when left out. */
  times?: number;
  /** Answer with this status. */
  status?: number;
  /** Refuse in the way of an ordinary answer, with this text. */
  message?: string;
  /** Answer with this, as it stands: a refusal that has fewer names than the usual one, or none at all. */
  body?: string;
  /** Answer this much later. */
  delayMs?: number;
  /** `hang`: never answer. `drop`: cut the connection. */
  silence?: 'hang' | 'drop';
  /** Carry the request out all the same: only its answer is lost, late or wrong. A mere delay always does. */
  carryOut?: boolean;
  /** The line breaks, and the client sends the request again by itself: it comes twice, and the second is answered. */
  isRepeated?: boolean;
}

const plain = (path: string) => path.replace(/^\/+/, '').toLowerCase();

export function createFaults() {
  let faults: (Fault & { left: number })[] = [];
  return {
    add(fault: Fault) {
      faults.push({ ...fault, left: fault.times ?? 1 });
    },
    clear() {
      faults = [];
    },
    /** The fault that this request meets, used up by one. */
    take(path: string): Fault | undefined {
      const fault = faults.find(({ path: at, left }) => left > 0 && plain(at) === plain(path));
      if (fault) fault.left--;
      return fault;
    },
    list: () => faults.filter(({ left }) => left > 0),
  };
}

/** A refusal under every name by which callers test an answer. */
export const refusalBody = (message: string) => ({
  IsSuccess: false,
  Success: false,
  Succeed: false,
  Result: false,
  success: 'false',
  Data: null,
  Message: message,
  ErrorMessage: message,
  response: message,
  message,
});
