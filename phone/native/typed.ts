import { createRequire } from 'node:module';
import type { Method, NativeObject, OS, Parameter } from './side';

/* Modules by React Native's rules: each package describes them in types, from which native code is generated. */

const { combineSchemasInFileList: readTypes } = createRequire(import.meta.url)(
  '@react-native/codegen/lib/cli/combine/combine-js-to-schema.js',
);

interface Type {
  type: string;
  name?: string;
  elementType?: Type;
  typeAnnotation?: Type;
  returnTypeAnnotation?: Type;
  params?: { optional?: boolean; typeAnnotation: Type }[];
  properties?: { name: string; optional?: boolean; typeAnnotation: Type }[];
}
type Aliases = Record<string, Type>;

/** What a file describes; those of views name no module. */
interface Described {
  moduleName: string;
  spec: { methods: { name: string; typeAnnotation: Type }[]; eventEmitters: { name: string }[] };
  aliasMap: Aliases;
}

const samples: Record<string, unknown> = {
  Boolean: false,
  Number: 0,
  Double: 0,
  Float: 0,
  Int32: 0,
  String: '',
  Array: [],
  GenericObject: {},
  Nullable: null,
};

function sample(described: Type | undefined, aliases: Aliases): unknown {
  const { type = '', name = '', properties = [] } = described ?? {};
  if (type === 'TypeAliasTypeAnnotation') return sample(aliases[name], aliases);
  if (type !== 'ObjectTypeAnnotation') return samples[type.replace('TypeAnnotation', '')];
  const needed = properties.filter(({ optional }) => !optional);
  return Object.fromEntries(needed.map(property => [property.name, sample(property.typeAnnotation, aliases)]));
}

function parameterOf({ type, typeAnnotation, params = [] }: Type, optional: boolean, aliases: Aliases): Parameter {
  if (type === 'FunctionTypeAnnotation') {
    const heard = params.map(parameter => sample(parameter.typeAnnotation, aliases));
    return { type: 'function', isOptional: optional, heard };
  }
  const example = sample(typeAnnotation ?? { type }, aliases);
  const isOptional = optional || type === 'NullableTypeAnnotation';
  return { type: example === undefined ? undefined : typeof example, isOptional };
}

function methodOf(name: string, described: Type, aliases: Aliases): Method {
  const { params = [], returnTypeAnnotation: back } = described.typeAnnotation ?? described;
  const isAsync = back?.type === 'PromiseTypeAnnotation';
  return {
    name,
    parameters: params.map(({ optional = false, typeAnnotation }) => parameterOf(typeAnnotation, optional, aliases)),
    isAsync,
    answer: sample(isAsync ? back.elementType : back, aliases),
  };
}

/** What a package describes and its code for this phone implements: some belongs to the other phone only. */
export function readTypedModules(folders: string[], code: string, os: OS): [string, NativeObject][] {
  const files: [string, Described][] =
    folders.length > 0 ? Object.entries(readTypes(folders, os, null, '').modules) : [];
  return files
    .filter(([file, { moduleName }]) => new RegExp(`\\b(${file}(Cxx)?Spec|RCT${moduleName}\\b)`).test(code))
    .filter(([, { moduleName }]) => moduleName)
    .map(([, { moduleName, spec, aliasMap }]) => {
      const methods = spec.methods.map(({ name, typeAnnotation }) => methodOf(name, typeAnnotation, aliasMap));
      const events = spec.eventEmitters.map(({ name }) => name);
      return [moduleName, { methods, events, statics: [], properties: [], changeable: [], classes: {}, views: {} }];
    });
}
