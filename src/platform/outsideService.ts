/**
 * The way to call an outside service on a phone. Its package is loaded at the first call, and only when the service's
 * key is set. Without the key, or when the package fails, the call does nothing: no screen depends on it.
 */
export function outsideService<Sdk>(name: string, key: string | undefined, load: () => Sdk) {
  let sdk: Sdk | undefined;
  let isOff = !key;
  if (isOff && __DEV__) console.info(`${name} is off: this build has no key for it`);

  function attempt<Result>(run: () => Result): Result | undefined {
    try {
      return run();
    } catch (error) {
      // In every build: nobody would notice otherwise.
      console.warn(`${name} failed: ${error}`);
      return undefined;
    }
  }

  return <Result>(use: (sdk: Sdk) => Result): Result | undefined => {
    if (isOff) return undefined;
    sdk ??= attempt(load);
    const loaded = sdk;
    isOff = !loaded;
    return loaded && attempt(() => use(loaded));
  };
}
