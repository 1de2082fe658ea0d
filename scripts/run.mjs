// Runs one of the project's commands; installs first what a fresh clone lacks.
import { execFileSync, spawn } from 'node:child_process';
import { existsSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = dirname(dirname(fileURLToPath(import.meta.url)));
const built = join(root, 'dist', 'web');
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
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-qq', '-y', '--no-install-recommends', 'chromium']);
  }
  return findBrowser();
}

/** The newest change below the folders that a bundle is made of. */
function newestSource(folder) {
  return Math.max(
    ...readdirSync(folder, { withFileTypes: true }).map(entry => {
      const path = join(folder, entry.name);
      return entry.isDirectory() ? newestSource(path) : changed(path);
    }),
  );
}

/** A release goes to a folder of its own: tests and preview must never talk to the charity's real service. */
function bundle(platforms, isRelease = false) {
  const more = isRelease ? { EXPO_NO_DOTENV: '1' } : {};
  const folder = isRelease ? join('dist', 'release') : 'dist';
  run('tsx', [...(isRelease ? [] : ['--env-file=.env']), 'src/settings.ts'], more);
  for (const platform of platforms) {
    // A bundle counts only when it is whole: an interrupted one leaves the last one in place.
    const unfinished = join(folder, `${platform}-unfinished`);
    run('expo', ['export', '--platform', platform, '--output-dir', unfinished], more);
    rmSync(join(root, folder, platform), { recursive: true, force: true });
    renameSync(join(root, unfinished), join(root, folder, platform));
  }
}

function buildForBrowser() {
  const sources = ['src', 'public', 'index.ts', 'app.config.ts', '.env', 'package-lock.json'].map(name => {
    const path = join(root, name);
    return statSync(path).isDirectory() ? newestSource(path) : changed(path);
  });
  if (changed(join(built, 'index.html')) < Math.max(...sources)) bundle(['web']);
}

const commands = {
  start() {
    // Phones reach the service over the local network, and the app looks for it on this port.
    const reachable = { HOST: '0.0.0.0', ...env, PORT: '4600' };
    const service = spawn('tsx', ['watch', 'service/main.ts'], { cwd: root, env: reachable, stdio: 'inherit' });
    const app = spawn('expo', ['start', '--web'], { cwd: root, env, stdio: 'inherit' });
    app.on('exit', code => {
      service.kill();
      process.exit(code ?? 0);
    });
  },
  test() {
    run('vitest', ['run']);
    const CHROMIUM = installBrowser();
    buildForBrowser();
    run('vitest', ['run', '--config', 'e2e/vitest.config.ts'], { CHROMIUM });
  },
  check() {
    run('biome', ['ci', '.']);
    run('node', ['scripts/imports.mjs']);
    run('tsc', ['--noEmit']);
  },
  build: () => bundle(['web', 'android', 'ios'], process.env.RELEASE === '1'),
  preview() {
    buildForBrowser();
    run('tsx', ['service/main.ts', built]);
  },
};

installPackages();
commands[process.argv[2]]();
