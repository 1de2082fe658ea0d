/**
 * The way to call an outside service on a phone. Its package is loaded at the first call, and only when the service's
 * key is set. Without the key, or when the package fails, the call does nothing: no screen depends on it.
 */
export function outsideService<Sdk>(name: string, key: string | undefined, load: () => Sdk) {
  let sdk: Sdk | undefined;
  let isOff = false;

  function switchOff(reason: unknown): undefined {
    isOff = true;
    if (__DEV__) console.info(`${name} is off: ${reason}`);
  }

  function start(): Sdk | undefined {
    if (!key) return switchOff('this build has no key for it');
    try {
      return load();
    } catch (error) {
      return switchOff(error);
    }
  }

  return <Result>(use: (sdk: Sdk) => Result): Result | undefined => {
    if (!isOff) sdk ??= start();
    if (!sdk) return undefined;
    try {
      return use(sdk);
    } catch (error) {
      if (__DEV__) console.info(`${name} failed: ${error}`);
      return undefined;
    }
  };
}
