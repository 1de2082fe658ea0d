// Who may use whom inside `src`: what decides knows nothing of what draws, and only `platform` knows the phone.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const source = join(import.meta.dirname, '..', 'src');

/** Each room of `domain` uses only those above it. */
const rooms = ['common', 'session', 'giving', 'account', 'catalogue', 'commitments', 'mirel', 'checkout', 'older'].map(
  room => `domain/${room}`,
);
const floor = ['platform', 'localization', 'theme', 'settings', 'assets'];
const logic = [...floor, 'services', 'store'];
const shared = [...logic, ...rooms.slice(0, -1), 'hooks', 'contexts', 'components'];

/** What draws may use these packages; what decides none but those of the second list. */
const toDraw =
  /^(react|react-native|react-redux|@react-navigation\/native|@shopify\/flash-list|expo-font|expo-image|expo-linear-gradient|lottie-react-native|react-native-gesture-handler|react-native-safe-area-context|react-native-svg)$/;
const toDecide = /^(@noble\/.*|redux|redux-thunk|libphonenumber-js\/min)$/;
const any = /./;

/** What every form decides by. */
const formRules = ['form', 'phone', 'rules'].map(file => `components/form/${file}`);

/** The first row that knows a file holds for it: the folders and the packages that it may use. */
const rows = [
  [/^platform\//, [...floor, '../package.json'], any],
  [/^(localization|settings|assets)\b/, floor, toDecide],
  [/^theme\//, floor, /^(react|react-native|@expo-google-fonts\/.*)$/],
  [/^services\//, [...floor, 'services'], toDecide],
  // They start the stand-in service.
  [/^store\/(serviceStore|testStore)\.ts$/, [...logic, '..'], any],
  [/^store\//, logic, toDecide],
  ...rooms.map((room, at) => [new RegExp(`^${room}/`), [...logic, ...rooms.slice(0, at + 1)], toDecide]),
  [/^(hooks|contexts|components)\//, shared, new RegExp(`${toDraw.source}|${toDecide.source}`)],
  // The start brings up the router, and nobody else's screen stands before it.
  [/^screens\/start\/.*\.tsx$/, [...shared, 'screens/start', 'router/prepare'], toDraw],
  // The rules of a screen, beside it.
  [/^screens\/.*(?<!\/use\w+)\.ts$/, [...logic, ...rooms.slice(0, -1), ...formRules], toDecide],
  [/^screens\/older\//, [...shared, 'domain/older'], toDraw],
  [/^screens\//, shared, toDraw],
  [/^router\/links\//, [...logic, ...rooms.slice(0, -1), 'router/links'], toDecide],
  [/^(router|App|main)\b/, ['.'], any],
];

/** Types count as well, and what is added to another module's: the router's table tells the others each route's parameters. */
const uses = /^(?:(?:import|export) (?:[^'";]*? from )?|declare module )'([^']+)'|\bimport\('([^']+)'\)/gm;

const isWithin = (path, folders) => folders.some(folder => folder === '.' || `${path}/`.startsWith(`${folder}/`));

function faultsOf(file) {
  const [, folders, packages] = rows.find(([pattern]) => pattern.test(file)) ?? [undefined, [], /$^/];
  const area = /^screens\/\w+/.exec(file)?.[0];
  const text = readFileSync(join(source, file), 'utf8');
  return [...text.matchAll(uses)]
    .map(([, still, late]) => still ?? late)
    .filter(name => {
      if (!name.startsWith('.')) return !packages.test(name);
      const path = join(dirname(file), name);
      return !isWithin(path, area ? [...folders, area] : folders);
    })
    .map(name => `src/${file} must not use ${name}`);
}

const faults = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter(file => /(?<!\.test)\.tsx?$/.test(file))
  .flatMap(faultsOf);
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}
