const STAND_IN_PORT = 4600;

/** The address that served the app, without a slash at its end; under development the stand-in service beside it. */
export const origin: string =
  typeof window !== 'undefined' && window.location
    ? process.env.NODE_ENV === 'development'
      ? `http://${window.location.hostname}:${STAND_IN_PORT}`
      : window.location.origin
    : `http://localhost:${STAND_IN_PORT}`;
