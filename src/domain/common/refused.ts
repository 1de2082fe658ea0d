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
