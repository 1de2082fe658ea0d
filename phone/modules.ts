import type { Engine, Run } from './engine';
import type { Method, NativeObject, NativeSide, OS, Parameter } from './native/side';

/** By module or class: a function for each method, a value for each constant, `null` for a method that isn't there. */
export type Answers = Record<string, Record<string, unknown>>;

type Members = Record<string, unknown>;

interface Options {
  os: OS;
  side: NativeSide;
  engine: Engine;
  answers: Answers;
  /** Answers for the donor when the app asks to be allowed something. */
  permission(owner: string, method: string): Run | undefined;
  /** Hears every call, as "Module.method". */
  onCall(name: string): void;
  /** Notes a fault of the code that is running. */
  blame(fault: string): void;
  /** Whether the code that is running goes on with what it reads by this name. */
  isUsed(name: string): boolean;
}

/** Why a phone would not take these arguments. */
function misfit(parameters: Parameter[], args: unknown[], isExact: boolean): string | undefined {
  if (args.length > parameters.length || (isExact && args.length < parameters.length)) {
    return `got ${args.length} arguments, takes ${parameters.length}`;
  }
  const index = parameters.findIndex(({ type, isOptional }, at) => {
    const isAbsent = args[at] === undefined || args[at] === null;
    return type && (isAbsent ? !isOptional : typeof args[at] !== type);
  });
  return index < 0 ? undefined : `argument ${index + 1} is ${args[index]}, must be a ${parameters[index].type}`;
}

/** The native modules of a phone, as the app sees them. */
export function createModules({ os, side, engine, answers, permission, onCall, blame, isUsed }: Options) {
  const { give, later, expo } = engine;
  /** Who tells the app about events: first one for all modules of React Native's kind, then Expo's own. */
  const emitters = [new expo.EventEmitter()];
  const blank = () => give({}) as Members;

  /** What a method does by its types alone. */
  const typed =
    ({ parameters = [], answer }: Method): Run =>
    (...args) => {
      const at = parameters.findIndex(({ heard }) => heard);
      const hear = args[at];
      if (typeof hear === 'function') later(() => hear(...(parameters[at].heard ?? [])));
      return answer;
    };

  function method(owner: string, found: Method): Run {
    const { name, parameters, isAsync } = found;
    const own = answers[owner]?.[name];
    const run = typeof own === 'function' ? own : (permission(owner, name) ?? typed(found));
    // Android's React Native counts arguments.
    const isExact = os === 'android' && side.modules.has(owner) && !owner.endsWith('Cxx');
    return function (this: unknown, ...args) {
      onCall(`${owner}.${name}`);
      const reason = parameters && misfit(parameters, args, isExact);
      if (reason) blame(`${owner}.${name}: ${reason}`);
      const given = args.map(arg =>
        typeof arg === 'function' ? (...heard: unknown[]) => arg(...heard.map(give)) : arg,
      );
      const start = () => run.apply(this, given);
      return give(isAsync ? Promise.resolve().then(start) : start());
    };
  }

  const methodsOf = (owner: string, methods: Method[]) =>
    Object.fromEntries(
      methods.filter(({ name }) => answers[owner]?.[name] !== null).map(one => [one.name, method(owner, one)]),
    );

  function fill<Target extends object>(target: Target, owner: string, found: NativeObject): Target {
    const own = answers[owner] ?? {};
    const constants = Object.keys(own).filter(name => typeof own[name] !== 'function' && own[name] !== null);
    Object.assign(
      target,
      methodsOf(owner, found.methods),
      Object.fromEntries(found.events.map(name => [name, (hear: Run) => emitters[0].addListener(name, hear)])),
      Object.fromEntries(Object.entries(found.classes).map(([name, one]) => [name, classOf(name, one)])),
    );
    for (const name of new Set([...found.properties, ...constants])) {
      const get = function (this: unknown) {
        const value = own[name] ?? null;
        return give(typeof value === 'function' ? value.call(this) : value);
      };
      const set = found.changeable.includes(name) ? () => onCall(`${owner}.${name}`) : undefined;
      Object.defineProperty(target, name, { get, set, enumerable: true });
    }
    return target;
  }

  function classOf(name: string, found: NativeObject) {
    const { created } = answers[name] ?? {};
    const Made = class extends expo.SharedObject {
      constructor(...args: unknown[]) {
        super();
        emitters.push(this);
        if (typeof created === 'function') created.apply(this, args);
      }
    };
    fill(Made.prototype, name, found);
    return Object.assign(Made, methodsOf(name, found.statics));
  }

  /** What a phone lacks may be asked for, but not used: not even where the app would carry on without it. */
  const strict = (
    owner: string,
    target: object,
    find = (name: string | symbol): unknown => Reflect.get(target, name),
  ) =>
    new Proxy(target, {
      get(_, name) {
        const found = find(name);
        if (found === undefined && isUsed(String(name))) blame(`This phone has no ${owner}${String(name)}`);
        return found;
      },
    });

  /** Each module is made when the app first asks for it. */
  function lazily(all: Map<string, NativeObject>, make: (name: string, found: NativeObject) => object) {
    const made = new Map<string | symbol, object>();
    return strict('module ', blank(), name => {
      const found = all.get(String(name));
      if (found && !made.has(name)) made.set(name, strict(`${String(name)}.`, make(String(name), found)));
      return made.get(name);
    });
  }

  function expoModule(name: string, found: NativeObject) {
    const module = new expo.NativeModule();
    emitters.push(module);
    const views = Object.entries(found.views).map(([view, one], index) => [
      index === 0 ? name : `${name}_${view}`,
      fill(blank(), name, one),
    ]);
    return Object.assign(fill(module, name, found), { ViewPrototypes: Object.fromEntries(views) });
  }

  return {
    modules: lazily(side.modules, (name, found) => fill(blank(), name, found)),
    expoModules: lazily(side.expoModules, expoModule),
    /** What an Expo view takes and tells. */
    viewConfig(module: string, view?: string) {
      const views = side.expoModules.get(module)?.views ?? {};
      const found = view ? views[view] : Object.values(views)[0];
      if (!found) return null;
      const events = found.events.map(name => [name.replace(/^on/, 'top'), { registrationName: name }]);
      const attributes = found.properties.map(name => [name, true]);
      return give({
        validAttributes: Object.fromEntries(attributes),
        directEventTypes: Object.fromEntries(events),
      });
    },
    emit(event: string, data: unknown) {
      for (const emitter of emitters) emitter.emit(event, data);
    },
  };
}
