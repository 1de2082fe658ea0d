import { execFile } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { readExpoModule, readOldModule } from './code';
import { readTypedModules } from './typed';

/*
 * What the native side of a phone has, read from the packages that the build links. Nothing is listed by hand, so a
 * call that a phone doesn't know is missing here too.
 */

export type OS = 'android' | 'ios';

export interface Parameter {
  /** As `typeof` names it; unknown when the package doesn't tell. */
  type?: string;
  isOptional: boolean;
  /** What a callback hears when no answer is given for its method. */
  heard?: unknown[];
}

export interface Method {
  name: string;
  /** Unknown when the package doesn't tell. */
  parameters?: Parameter[];
  isAsync?: boolean;
  /** An answer of the right type. */
  answer?: unknown;
}

export interface NativeObject {
  methods: Method[];
  /** What a class can do without an object of it. */
  statics: Method[];
  properties: string[];
  /** The properties that the app may change. */
  changeable: string[];
  events: string[];
  classes: Record<string, NativeObject>;
  views: Record<string, NativeObject>;
}

export interface NativeSide {
  modules: Map<string, NativeObject>;
  expoModules: Map<string, NativeObject>;
}

const require = createRequire(import.meta.url);
const folderOf = (name: string) => dirname(require.resolve(`${name}/package.json`));

async function ask(settings: Record<string, string>, ...command: string[]) {
  const env = { ...process.env, ...settings };
  const { stdout } = await promisify(execFile)(process.execPath, command, { env });
  return JSON.parse(stdout);
}

/** What a build with these settings brings into the phone's project. */
const linked = (command: string, os: OS, settings: Record<string, string>, ...options: string[]) => {
  const tool = join(folderOf('expo-modules-autolinking'), 'bin', 'expo-modules-autolinking.js');
  return ask(settings, tool, command, '--platform', os, '--json', ...options);
};

/** Packages that the project for iPhones leaves out. */
const leftOut = (settings: Record<string, string>): Promise<string[]> =>
  ask(settings, '-p', "JSON.stringify(Object.keys(require('./react-native.config').dependencies))");

const elsewhere = /^(node_modules|build|prebuilds|FBReactNativeSpec|\w*tests?)$/i;
const endings = { android: /\.(kt|java|h|cpp)$/, ios: /\.(swift|mm?|h|cpp)$/ };

/** All native code of this phone in a folder, file by file. */
function codeIn(folder: string, os: OS): string[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap(entry => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return elsewhere.test(entry.name) ? [] : codeIn(path, os);
    return endings[os].test(entry.name) ? [readFileSync(path, 'utf8')] : [];
  });
}

const coreCode = { android: ['ReactAndroid/src/main', 'ReactCommon'], ios: ['React', 'Libraries', 'ReactCommon'] };

export async function readNativeSide(os: OS, settings: Record<string, string>): Promise<NativeSide> {
  const absent = os === 'ios' ? await leftOut(settings) : [];
  const [{ dependencies }, expo] = await Promise.all([
    linked('react-native-config', os, settings),
    linked('resolve', os, settings, ...(absent.length > 0 ? ['--exclude', ...absent] : [])),
  ]);
  const packages = Object.values<{ root: string }>(dependencies).map(({ root }) => {
    const { codegenConfig } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
    return { types: codegenConfig ? [join(root, codegenConfig.jsSrcsDir)] : [], code: codeIn(root, os) };
  });
  const core = folderOf('react-native');
  const reactNative = {
    types: [join(core, 'Libraries'), join(core, 'src')],
    code: coreCode[os].flatMap(folder => codeIn(join(core, folder), os)),
  };
  const typed = [...packages, reactNative].flatMap(({ types, code }) => readTypedModules(types, code.join('\n'), os));
  const old = packages.flatMap(({ code }) => code).flatMap(text => readOldModule(text, os));
  const expoCode = (expo.modules as { packageName: string }[]).flatMap(({ packageName }) =>
    codeIn(folderOf(packageName), os),
  );
  return {
    modules: new Map([...old, ...typed]),
    expoModules: new Map(expoCode.flatMap(readExpoModule)),
  };
}
