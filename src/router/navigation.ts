import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { HOME, openPage } from '../store/openPage';
import type { Navigation, OpenRoute, RouteName } from '../store/ports';
import { giftRoutes, routes, tabs } from './routes';

export const container = createNavigationContainerRef<Record<string, object | undefined>>();

type Stack = NavigationState<Record<RouteName, object | undefined>>;
type Entry = Stack['routes'][number];

/** Routes inside another route's own navigator. */
const nested = { MainPage: tabs, SendGiftCategories: giftRoutes };

/** Only for a container that is ready. */
const rootStack = () => container.getRootState() as Stack;

/** The routes of the root stack, the last in front. */
export const openRoutes = (): Stack['routes'] => (container.isReady() ? rootStack().routes : []);

/** The app opens these by itself, over whatever the donor looks at. */
const uninvited: readonly string[] = ['AdsPage', 'CustomizedATTPermissionScreen'] satisfies RouteName[];

/** What the donor has opened last. */
function visited(): Pick<Entry, 'key' | 'params'> | undefined {
  const entry = openRoutes().findLast(({ name }) => !uninvited.includes(name));
  const inner = entry?.state as NavigationState | undefined;
  return inner?.routes[inner.index] ?? entry;
}

/** The root stack's route that is or holds the asking one, and the stack inside it if that is a gift's. */
function placeOf(key: string | undefined): { entry?: Entry; giftStack?: NavigationState } {
  const root = rootStack();
  if (!key) return { entry: root.routes[root.index] };
  for (const entry of root.routes) {
    if (entry.key === key) return { entry };
    const inner = entry.state as NavigationState | undefined;
    if (!inner?.routes.some(route => route.key === key)) continue;
    return entry.name === 'SendGiftCategories' ? { entry, giftStack: inner } : { entry };
  }
  return {};
}

/** The routes to open, outermost first; none for a name that no navigator knows. */
function pathTo(route: string, isInGift: boolean): string[] {
  if (isInGift && route in giftRoutes) return ['SendGiftCategories', route];
  if (route in routes) return [route];
  const holder = Object.entries(nested).find(([, inner]) => route in inner);
  return holder ? [holder[0], route] : [];
}

const named = ([outer = '', inner]: string[], params?: object) =>
  inner ? { name: outer, params: { screen: inner, params, pop: true, merge: !params } } : { name: outer, params };

const send = (action: NavigationAction & { source?: string; target?: string }) => container.dispatch(action);

/** Has the root stack do it, whoever asks. */
const sendToRoot = (action: Parameters<typeof send>[0]) => send({ ...action, target: rootStack().key });

/** Puts other routes on the root stack, the last in front. */
const resetTo = (entries: { name: string; params?: object }[]) =>
  sendToRoot(CommonActions.reset({ index: entries.length - 1, routes: entries }));

/**
 * Opens and closes screens for the one that asks, even if others have been opened above it since. Without a key, the
 * screen in front asks. A name that no navigator knows opens nothing.
 */
export function navigationFrom(key?: string): Navigation {
  const whenReady =
    <Values extends unknown[]>(act: (...values: Values) => void) =>
    (...values: Values) => {
      if (container.isReady()) act(...values);
    };
  const asking = () => key ?? container.getCurrentRoute()?.key;
  const place = () => placeOf(asking());

  const pop = whenReady((count: number) => {
    const { entry, giftStack } = place();
    const source = asking();
    const step = giftStack?.routes.findIndex(route => route.key === source) ?? 0;
    if (giftStack && step > 0) send({ ...StackActions.pop(count), source, target: giftStack.key });
    else if (entry) sendToRoot({ ...StackActions.pop(count), source: entry.key });
  });

  return {
    current: () => openRoutes().at(-1),
    visit() {
      const now = visited();
      return () => !now || (visited()?.key === now.key && visited()?.params === now.params);
    },
    navigate: whenReady((route: string, params?: object) => {
      const isInGift = Boolean(place().giftStack);
      const path = pathTo(route, isInGift);
      if (path.length === 0) return;
      const page = named(path, params);
      // The tabs are always there, and so is the stack that the asking screen stands in.
      const isAround = page.name === HOME || (isInGift && path.length > 1);
      if (isAround) sendToRoot(CommonActions.navigate(page.name, page.params, { pop: true, merge: !page.params }));
      else if (openPage(rootStack().routes, page) === -1) sendToRoot(StackActions.push(page.name, page.params));
    }),
    replace: whenReady((route: string, params?: object) => {
      const { entry } = place();
      const path = pathTo(route, false);
      if (!entry || path.length === 0) return;
      const { name, params: values } = named(path, params);
      sendToRoot({ ...StackActions.replace(name, values), source: entry.key });
    }),
    goBack: () => pop(1),
    pop,
    reset: whenReady((route: string, params?: object) => {
      const path = pathTo(route, false);
      if (path.length > 0) resetTo([named(path, params)]);
    }),
    setParams: whenReady((params: object) => {
      const source = asking();
      if (source) send({ ...CommonActions.setParams(params), source });
    }),
    remove: whenReady((isGone: (route: OpenRoute) => boolean) => {
      const kept = rootStack().routes.filter(route => !isGone(route));
      if (kept.length > 0) resetTo(kept);
    }),
  };
}

/** For actions, which belong to no screen. */
export const navigation = navigationFrom();
