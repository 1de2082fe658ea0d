import type { Method, NativeObject, OS, Parameter } from './side';

/* Modules that only their native code describes: Expo's, and React Native's own old kind. */

const nothing = (): NativeObject => ({
  methods: [],
  statics: [],
  properties: [],
  changeable: [],
  events: [],
  classes: {},
  views: {},
});

/** Types by their names in Kotlin, Java, Swift and Objective-C. */
const types: [type: string, names: RegExp][] = [
  ['string', /^(NS)?String$/],
  ['boolean', /^bool(ean)?$/i],
  ['number', /^(int|integer|long|float|double|nsnumber|nsinteger|cgfloat)$/i],
  ['function', /^(Callback|RCTResponse\w*Block)$/],
  ['object', /^(Readable(Map|Array)|NS(Dictionary|Array))$/],
];
const promise = /\bPromise\b|RCTPromise/;

/** "key: String?", "final String key", "NSString *" */
function parameterOf(text: string): Parameter {
  const declared = text.replace(/^[^:]*:/, '');
  const [, name = ''] = /^\s*(?:(?:final|nullable|nonnull|@\w+)\s+)*(\w+)/.exec(declared) ?? [];
  return { type: types.find(([, names]) => names.test(name))?.[0], isOptional: declared.includes('?') };
}

function methodOf(name: string, list: string[]): Method & { parameters: Parameter[] } {
  const parameters = list.filter(text => text.trim() && !promise.test(text)).map(parameterOf);
  return { name, parameters, isAsync: list.some(text => promise.test(text)) };
}

const oldMethods = {
  android: /@ReactMethod(?:\([^)]*\))?[\s\w@]*?\s(\w+)\s*\(([^)]*)\)/g,
  ios: /RCT_(?:EXPORT|EXTERN|REMAP)_METHOD\(\s*(\w+)((?:[^()]|\([^()]*\))*)\)/g,
};
const oldNames = {
  android: [/\b(?:NAME|REACT_CLASS) = "(\w+)"/, /getName\(\)[^"]*"(\w+)"/],
  ios: [/RCT_(?:EXPORT|EXTERN)_MODULE\((\w+)/, /@implementation (?:RCT)?(\w+)[\s\S]*RCT_EXPORT_MODULE\(\)/],
};

export function readOldModule(code: string, os: OS): [string, NativeObject][] {
  const name = oldNames[os].map(pattern => pattern.exec(code)?.[1]).find(Boolean);
  if (!name) return [];
  const methods: Method[] = [...code.matchAll(oldMethods[os])].map(([, own, text]) => {
    const list = os === 'ios' ? [...text.matchAll(/\(([^()]*)\)/g)].map(([, type]) => type) : text.split(',');
    const { parameters, ...method } = methodOf(own, list);
    // Only numbers and truths can't be absent in these languages.
    const isOptional = ({ type = '' }: Parameter) => !/number|boolean/.test(type);
    return { ...method, parameters: parameters.map(one => ({ ...one, isOptional: isOptional(one) })) };
  });
  if (/\b(getConstants|constantsToExport)\b/.test(code)) methods.push({ name: 'getConstants', answer: {} });
  if (os === 'ios') methods.push({ name: 'addListener' }, { name: 'removeListeners' });
  return methods.length > 0 ? [[name, { ...nothing(), methods }]] : [];
}

const split = (parameters: string) => parameters.split(/,(?![^<]*>)/);

/** A member of Expo's newer kind of module: a class whose members are marked. */
const marked =
  /@JS\b(?:\([^)]*\))?(?:\s*@[\w:]+(?:\([^)]*\))?|\s*(?:public|internal|override|suspend))*\s*(?:va[lr]|let|(func?))\s+(\w+)\s*(?:\(([^)]*)\)[^{=]*)?/g;

function readMarked(code: string): NativeObject {
  const module = nothing();
  for (const [text, isMethod, name, parameters = ''] of code.matchAll(marked)) {
    const isAsync = /\b(suspend|async)\b/.test(text);
    if (isMethod) module.methods.push({ ...methodOf(name, split(parameters)), isAsync });
    else module.properties.push(name);
  }
  return module;
}

/** A line that defines something in an Expo module: how deep it stands, its sort, its name, what its function takes. */
const defined =
  /^( *)\.?(Name|(?:Static)?(?:Async)?Function|Constant|Property|Class|View|Prop|Events)\b(?:<.*?>+)?\s*\(([^)]*)\)(?:\s*Coroutine)?(?:\s*\{\s*(?:\(([^)]*)\)[^\n]*?\bin\b|([\w\s:,?<>.]*?)->|([\w, ]+) in\b))?/gm;

/** "ExpoThing", or the constant that holds it. */
const textOf = (given: string, code: string) =>
  /"(\w+)"/.exec(given)?.[1] ??
  new RegExp(`\\b${given.replace('Self.', '')}\\b[^\\n]*= "(\\w+)"`).exec(code)?.[1] ??
  given.replace(/\W+(self|class)$/, '');

/** '"onLoad", "onError"', or the constant that holds them. */
function eventsOf(given: string, code: string): string[] {
  const text = given.includes('"') ? given : new RegExp(`\\b${given} = (?:\\[|arrayOf\\()([^)\\]]*)`).exec(code)?.[1];
  return [...(text ?? '').matchAll(/"(\w+)"/g)].map(([, name]) => name);
}

function readDefined(code: string): [name: string | undefined, NativeObject] {
  const module = nothing();
  const lines = [...code.matchAll(defined)];
  let name = /class (\w+)\s*:\s*Module\b/.exec(code)?.[1];
  /** The module, or the class or view of it that is being defined. */
  let target = module;
  for (const [at, line] of lines.entries()) {
    const [, indent, sort, given, ...parameters] = line;
    const own = textOf(given, code);
    if (indent.length === lines[0][1].length) target = module;
    if (sort === 'Name') name = own;
    else if (sort === 'Class') target = module.classes[own] = nothing();
    else if (sort === 'View') target = module.views[own] = nothing();
    else if (sort === 'Events') target.events.push(...eventsOf(given, code));
    else if (sort.endsWith('Function')) {
      const list = parameters.find(text => text !== undefined);
      const isStatic = sort.startsWith('Static');
      // What an object or a view can do takes the object itself first.
      const method = list === undefined ? {} : methodOf(own, split(list).slice(target === module || isStatic ? 0 : 1));
      target[isStatic ? 'statics' : 'methods'].push({ ...method, name: own, isAsync: sort.includes('Async') });
    } else {
      target.properties.push(own);
      if (/\.set\b/.test(code.slice(line.index, lines[at + 1]?.index))) target.changeable.push(own);
    }
  }
  return [name, module];
}

export function readExpoModule(code: string): [string, NativeObject][] {
  const markedName = /@ExpoModule\("(\w+)"/.exec(code)?.[1];
  if (markedName) return [[markedName, readMarked(code)]];
  if (!/\bModuleDefinition\b/.test(code)) return [];
  const [name, module] = readDefined(code);
  return name ? [[name, module]] : [];
}
