// Runs one of the project's commands; installs first what a fresh clone lacks.
import { execFileSync, spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, dirname, join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const env = {
  ...process.env,
  PATH: join(root, 'node_modules', '.bin') + delimiter + process.env.PATH,
  EXPO_NO_TELEMETRY: '1',
};

function run(command, args, more = {}) {
  try {
    execFileSync(command, args, { cwd: root, stdio: 'inherit', env: { ...env, ...more } });
  } catch (error) {
    process.exit(error.status ?? 1);
  }
}

const changed = file => (existsSync(file) ? statSync(file).mtimeMs : 0);

function installPackages() {
  const lock = join(root, 'package-lock.json');
  if (changed(join(root, 'node_modules', '.package-lock.json')) < changed(lock)) {
    console.log('Installing the packages that Halvera is made of. This takes a minute or two, and only this time.');
    run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  }
}

/** The browser for tests: `CHROMIUM` names one, else the one on the path, else Debian's. */
function findBrowser() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const places = (process.env.PATH ?? '').split(delimiter).flatMap(folder => names.map(name => join(folder, name)));
  return process.env.CHROMIUM ?? places.find(existsSync);
}

function installBrowser() {
  if (!findBrowser()) {
    if (process.getuid?.() !== 0) {
      console.error('The tests need Chromium: install it, or set CHROMIUM to the path of a browser of its kind.');
      process.exit(1);
    }
    console.log('Installing Chromium for the tests.');
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-qq', '-y', '--no-install-recommends', 'chromium']);
  }
  return findBrowser();
}

/** The newest change of a file, or below a folder. */
function newestChange(path) {
  if (!statSync(path).isDirectory()) return changed(path);
  return Math.max(...readdirSync(path).map(name => newestChange(join(path, name))));
}

const phones = ['android', 'ios'];

/** Xcode and Gradle compile the app themselves; the tests run it as it is, and tell places in it by its map. */
const readable = ['--no-bytecode', '--no-minify', '--source-maps'];

const builds = {
  plain: { folder: 'dist', settings: {}, forPhones: readable },
  /** With made-up keys of all outside services: only such a build holds their packages. */
  services: {
    folder: join('dist', 'services'),
    settings: JSON.parse(readFileSync(join(root, 'phone', 'services.json'), 'utf8')),
    forPhones: readable,
  },
  /** In a folder of its own: tests and preview must never talk to the charity's real service. */
  release: {
    folder: join('dist', 'release'),
    settings: { EXPO_NO_DOTENV: '1' },
    forPhones: [],
    check: ['scripts/release.mjs'],
  },
};

function bundle(platforms, { folder, settings, forPhones, check = ['--env-file=.env', 'src/settings.ts'] }) {
  run('tsx', check, settings);
  for (const platform of platforms) {
    // A bundle counts only when it is whole: an interrupted one leaves the last one in place.
    const unfinished = join(folder, `${platform}-unfinished`);
    const options = phones.includes(platform) ? forPhones : [];
    run('expo', ['export', '--platform', platform, ...options, '--output-dir', unfinished], settings);
    rmSync(join(root, folder, platform), { recursive: true, force: true });
    renameSync(join(root, unfinished), join(root, folder, platform));
  }
}

/** Bundles again what is older than its sources. */
function refresh(platforms, build = builds.plain) {
  const names = [
    'src',
    'public',
    'index.ts',
    'app.config.ts',
    'metro.config.js',
    '.env',
    'package-lock.json',
    'phone/services.json',
  ];
  const newest = Math.max(...names.map(name => newestChange(join(root, name))));
  const old = platforms.filter(platform => changed(join(root, build.folder, platform)) < newest);
  if (old.length > 0) bundle(old, build);
}

/** What can be tested on its own, with the names of test files if only those shall run. */
const tests = {
  logic: (...files) => run('vitest', ['run', ...files]),
  phone(...files) {
    refresh(phones);
    refresh(phones, builds.services);
    run('vitest', ['run', '--config', 'phone/vitest.config.mts', ...files]);
  },
  projects: (...files) => run('vitest', ['run', '--config', 'plugins/vitest.config.mts', ...files]),
  browser(...files) {
    const CHROMIUM = installBrowser();
    refresh(['web']);
    run('vitest', ['run', '--config', 'e2e/vitest.config.mts', ...files], { CHROMIUM });
  },
};

const isFree = port =>
  new Promise(tell => {
    const probe = createServer().once('error', () => tell(false));
    probe.listen(port, () => probe.close(() => tell(true)));
  });

async function needPort(port) {
  if (await isFree(port)) return;
  console.error(`Port ${port} is taken, perhaps by another \`npm start\` or \`npm run preview\`: end that first.`);
  process.exit(1);
}

/** Waits until the development server has made the browser app, so that the first page shows at once. */
async function bundled(address) {
  const ask = path => fetch(address + path).then(answer => answer.text());
  while (!(await ask('/status').catch(() => ''))) await wait(300);
  const [, script] = /<script src="([^"]+)"/.exec(await ask('/')) ?? [];
  if (script) await ask(script);
}

/** Whatever ends one of them, or this command, ends all. */
function endTogether(children) {
  const end = code => {
    for (const child of children) child.kill();
    process.exit(code ?? 0);
  };
  for (const child of children) child.on('exit', end);
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => end());
  // Whoever ends npm ends the shell that it runs this in, and nothing tells.
  const shell = process.ppid;
  setInterval(() => process.ppid !== shell && end(), 500);
}

const commands = {
  async start() {
    // The app looks for the service on this port, phones over the local network.
    const service = { HOST: '0.0.0.0', ...env, PORT: '4600' };
    await needPort(4600);
    const port = (await isFree(8081)) ? 8081 : 8082;
    const running = [
      // The terminal's input belongs to Expo: the service would begin anew with each key.
      spawn('tsx', ['watch', 'service/main.ts'], { cwd: root, env: service, stdio: ['ignore', 'inherit', 'inherit'] }),
      spawn('expo', ['start', '--port', String(port)], { cwd: root, env, stdio: 'inherit' }),
    ];
    endTogether(running);
    const address = `http://localhost:${port}`;
    await bundled(address);
    console.log(`\nOpen ${address} in a browser.\n`);
  },
  test() {
    const [only, ...files] = process.argv.slice(3);
    for (const name of only ? [only] : Object.keys(tests)) tests[name](...files);
  },
  check() {
    run('biome', ['ci', '.']);
    run('node', ['scripts/imports.mjs']);
    run('node', ['scripts/names.mjs']);
    run('tsc', ['--noEmit']);
  },
  build: () => bundle(['web', ...phones], process.env.RELEASE === '1' ? builds.release : builds.plain),
  async preview() {
    await needPort(env.PORT ?? 4600);
    refresh(['web']);
    endTogether([spawn('tsx', ['service/main.ts', join(root, 'dist', 'web')], { cwd: root, env, stdio: 'inherit' })]);
  },
};

installPackages();
commands[process.argv[2]]();
