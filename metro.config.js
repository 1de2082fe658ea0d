const { spawnSync } = require('node:child_process');
const { join, sep } = require('node:path');
const { getOriginalEnv } = require('@expo/env');
const { getDefaultConfig } = require('expo/metro-config');

// What Xcode and Gradle bundle is for donors: of the stand-in service, whose values are in `.env`, nothing comes along.
const [, , command, ...options] = process.argv;
if (/^(export:embed|run:)/.test(command) && process.env.NODE_ENV === 'production') {
  process.env = getOriginalEnv();
  const platform = command.split('run:')[1] ?? options[options.indexOf('--platform') + 1];
  const check = [require.resolve('tsx/cli'), join(__dirname, 'scripts', 'release.mjs'), platform];
  if (spawnSync(process.execPath, check, { stdio: 'inherit' }).status !== 0) process.exit(1);
}

const config = getDefaultConfig(__dirname);
const { transformer, serializer } = config;

// A module runs when something of it is first used, not when the app starts.
const { getTransformOptions } = transformer;
transformer.getTransformOptions = async (...build) => {
  const options = await getTransformOptions(...build);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

const ownCode = join(__dirname, 'src') + sep;

// The wallets' package counts on a newer release of its helpers than its maker has published.
config.resolver.resolveRequest = (context, name, platform) => {
  const isLacking = name === '@rnw-community/shared' && !context.originModulePath.startsWith(ownCode);
  return context.resolveRequest(context, isLacking ? join(ownCode, 'platform', 'walletHelpers') : name, platform);
};

/** Which code a module uses, and which it only asks for later, with `import()`. */
function usesOf({ dependencies }) {
  const uses = [...dependencies.values()].filter(({ absolutePath }) => absolutePath);
  const paths = isLate =>
    uses.filter(({ data }) => Boolean(data.data.asyncType) === isLate).map(({ absolutePath }) => absolutePath);
  return { now: paths(false), later: paths(true) };
}

/** A module with all that it can't run without. */
function withUses(modules, path, found = new Set()) {
  const module = modules.get(path);
  if (!module || found.has(module)) return found;
  found.add(module);
  for (const used of usesOf(module).now) withUses(modules, used, found);
  return found;
}

/** The app's own modules that several pages use, and the start doesn't. */
function sharedByPages(modules, start) {
  const pages = new Set([...modules.values()].flatMap(module => usesOf(module).later));
  const users = new Map();
  for (const page of pages)
    for (const module of withUses(modules, page)) users.set(module, (users.get(module) ?? 0) + 1);
  for (const module of withUses(modules, start)) users.delete(module);
  return [...users.keys()].filter(module => users.get(module) > 1 && module.path.startsWith(ownCode));
}

/**
 * In a browser the code of a page comes when it is first opened. What pages share would come in a file for each set of
 * pages that share it, dozens for a single page. So each shared module is made to use the next, in a ring: whoever needs
 * one needs all, and they come in one file.
 */
const { customSerializer } = serializer;
serializer.customSerializer = (start, polyfills, graph, options) => {
  const isForBrowsers = options.serializerOptions?.exporting && graph.transformOptions.platform === 'web';
  const shared = isForBrowsers ? sharedByPages(graph.dependencies, start) : [];
  for (const [place, { dependencies }] of shared.entries()) {
    const { path } = shared[(place + 1) % shared.length];
    dependencies.set('next in the ring', { absolutePath: path, data: { name: path, data: { asyncType: null } } });
  }
  return customSerializer(start, polyfills, graph, options);
};

module.exports = config;
