import { types } from 'node:util';
import { createContext, runInContext } from 'node:vm';

/** A function of the app. */
export type Run = (...args: unknown[]) => unknown;

/** Classes that Expo brings to every phone: made in the app's world, so they know nothing of this file. */
function expoClasses() {
  class EventEmitter {
    private listeners = new Map<string, Set<Run>>();
    addListener(name: string, listener: Run) {
      this.listeners.set(name, (this.listeners.get(name) ?? new Set()).add(listener));
      return { remove: () => this.removeListener(name, listener) };
    }
    removeListener(name: string, listener: Run) {
      this.listeners.get(name)?.delete(listener);
    }
    removeAllListeners(name: string) {
      this.listeners.delete(name);
    }
    emit(name: string, ...args: unknown[]) {
      for (const listener of [...(this.listeners.get(name) ?? [])]) listener(...args);
    }
    listenerCount(name: string) {
      return this.listeners.get(name)?.size ?? 0;
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}
  return { EventEmitter, NativeModule, SharedObject, SharedRef };
}

/** Of `Intl`, Hermes has these only. */
const INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

/** What else Node has and Hermes lacks. */
const ABSENT = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'RegExp.escape',
  ...['toReversed', 'toSorted', 'with'].map(name => `Object.getPrototypeOf(Uint8Array.prototype).${name}`),
];

/** Hermes doesn't know the flag `v`; its compiler refuses it in literals. */
function limitPatterns(Pattern: RegExpConstructor) {
  const Limited = new Proxy(Pattern, {
    construct(_, [pattern, flags], target) {
      if (String(flags).includes('v')) throw new SyntaxError('Invalid RegExp: Invalid flags');
      return Reflect.construct(Pattern, [pattern, flags], target);
    },
  });
  Pattern.prototype.constructor = Limited;
  return Limited;
}

/** What is made as often as this at once is made for each row of a list. */
const TOO_MANY = 20;

/** What finds out how a language sorts or writes: on phones that takes up to a millisecond each time. */
const LOOK_UPS = /^([A-Z]\w+|localeCompare|toLocale\w*String)$/;

function watchLookUps(world: typeof globalThis, fail: (error: unknown) => void) {
  let count = 0;
  function note() {
    if (count === 0) setImmediate(() => (count = 0));
    count++;
    if (count === TOO_MANY) fail(new world.Error('Rows are sorted or written with a locale each: one serves them all'));
  }
  const watched = (made: () => unknown) =>
    new Proxy(made, {
      construct(...call) {
        note();
        return Reflect.construct(...call);
      },
      apply(...call) {
        note();
        return Reflect.apply(...call);
      },
    });
  for (const place of [world.Intl, world.String.prototype, world.Number.prototype, world.Date.prototype])
    for (const [name, { value, ...rest }] of Object.entries(Object.getOwnPropertyDescriptors(place)))
      if (LOOK_UPS.test(name)) Object.defineProperty(place, name, { ...rest, value: watched(value) });
}

/**
 * A JavaScript world of the app's own, with nothing of Node's in it, and timers that end with it. What Node makes is
 * made anew inside by `give`, so that the app can't tell it from its own.
 */
export function createEngine(fail: (error: unknown) => void) {
  const context = createContext({});
  const evaluate = (code: string, filename?: string) => runInContext(code, context, { filename });
  const world: typeof globalThis = evaluate('globalThis');
  const timers = new Set<number>();
  let isOn = true;

  const isOwn = (value: object): boolean => value instanceof world.Object;

  function give(value: unknown): unknown {
    if (typeof value !== 'object' || value === null || isOwn(value)) return value;
    if (value instanceof Uint8Array) return world.Uint8Array.from(value);
    if (value instanceof Promise) {
      return new world.Promise((resolve, reject) => {
        value.then(
          result => isOn && resolve(give(result)),
          error => isOn && reject(error),
        );
      });
    }
    return world.JSON.parse(JSON.stringify(value));
  }

  /** For `setTimeout` and `setInterval`, whose ids are numbers on phones. */
  const timer =
    (start: (run: () => void, delay?: number) => NodeJS.Timeout) =>
    (run: Run, delay?: number, ...args: unknown[]): number => {
      const id = start(() => {
        try {
          if (isOn) run(...args);
        } catch (error) {
          fail(error);
        }
      }, delay);
      timers.add(Number(id));
      return Number(id);
    };
  const later = timer(setTimeout);
  const stop = (id: number) => clearTimeout(id);

  // Deep enough to reach the app's own code below its packages.
  world.Error.stackTraceLimit = 50;
  // An error is one for the app too, wherever it was made.
  const isInstance = world.Function.prototype[Symbol.hasInstance];
  Object.defineProperty(world.Error, Symbol.hasInstance, {
    value(this: unknown, error: unknown) {
      return this === world.Error ? types.isNativeError(error) : isInstance.call(this as () => void, error);
    },
  });
  for (const name of Object.getOwnPropertyNames(world.Intl)) {
    if (!INTL.includes(name)) Reflect.deleteProperty(world.Intl, name);
  }
  watchLookUps(world, fail);
  for (const name of ABSENT) evaluate(`delete ${name}`);
  Object.assign(world, {
    global: world,
    RegExp: limitPatterns(world.RegExp),
    // Without it React Native brings promises of its own, whose unhandled rejections nobody hears.
    HermesInternal: { hasPromise: () => true },
    atob,
    btoa,
    TextDecoder,
    TextEncoder: class {
      encode = (text: string) => give(new TextEncoder().encode(text));
    },
    setTimeout: later,
    setInterval: timer(setInterval),
    clearTimeout: stop,
    clearInterval: stop,
    requestAnimationFrame: (run: Run) => later(() => run(performance.now()), 16),
    cancelAnimationFrame: stop,
  });
  process.on('unhandledRejection', fail);

  return {
    world,
    evaluate,
    give,
    later,
    expo: evaluate(`(${expoClasses})()`) as ReturnType<typeof expoClasses>,
    stop() {
      isOn = false;
      timers.forEach(stop);
      process.off('unhandledRejection', fail);
    },
  };
}

export type Engine = ReturnType<typeof createEngine>;
