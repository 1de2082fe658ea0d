interface Flags {
  IsSuccess?: unknown;
  Success?: unknown;
  Succeed?: unknown;
}

/** The service refuses with a flag that is exactly false; an answer without one is a yes. */
export const refused = (reply: object): boolean => {
  const { IsSuccess, Success, Succeed } = reply as Flags;
  return [IsSuccess, Success, Succeed].includes(false);
};

interface Refusal {
  status: number;
  Message?: string;
}

/**
 * What the service said as it turned a request down. Nothing when nobody knows what became of the request: an error of
 * the service's own (5xx) tells as little as silence. Some endpoints throw the response itself, others an error with it.
 */
export function refusalIn(error: unknown): Refusal | undefined {
  const { response = error } = error as { response?: unknown };
  const { status = 500, data } = response as { status?: number; data?: object };
  return status < 500 ? { ...data, status } : undefined;
}
