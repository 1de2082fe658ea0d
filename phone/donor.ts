import { setTimeout as wait } from 'node:timers/promises';
import { signInSteps } from '../e2e/signInSteps';
import { say } from '../service/language';
import { appStrings } from '../src/localization/strings';
import { connectionOf, servedAt } from './answers';
import type { Device } from './device';
import { INSETS, isDialog, SIZE, textOf } from './layout';
import { shownIn } from './nativeViews';
import { timeLeft } from './patience';
import type { Phone } from './phone';
import type { View } from './view';
import { type Ending, webPage } from './webPage';

/** A link as it stands elsewhere on the phone. */
const whole = (link: string) => (link.includes(':') ? link : `halvera://${link}`);

/** No person reads the answer to a touch sooner. */
const MOMENT = 100;

/** How long a donor waits for something to leave what they want to touch. */
const PATIENCE = 10_000;

interface Place {
  x: number;
  y: number;
}

type Name = string | RegExp;
/** What a control holds is told behind its name: "Cart: 2". */
const matches = (name: Name, text: string) =>
  typeof name === 'string' ? text === name || text.startsWith(`${name}: `) : name.test(text);

const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.visible === false ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants';

/** What a person can reach. */
const inReach = (view: View): View[] =>
  isHidden(view) ? [] : [view, ...(view.name === 'Text' ? [] : shownIn(view).flatMap(inReach))];

const isField = ({ name }: View) => /TextInput/.test(name);

const holds = (view: View, inner: View): boolean =>
  view.tag === inner.tag || view.children.some(child => holds(child, inner));

const textsIn = (views: View[]) => views.filter(({ name }) => name === 'Text').map(textOf);

/** The name that a screen reader says. */
function nameOf(view: View): string {
  const { accessibilityLabel, accessible, placeholder } = view.props;
  return accessibilityLabel ?? placeholder ?? (accessible ? textsIn(inReach(view)).join(' ') : '');
}

export function reportFaults({ faults }: Device): void {
  const text = faults.splice(0).join('\n');
  if (text) throw new Error(text);
}

/** A donor who reads the phone's screen and touches it. Texts of the app come from its own tables, as in a browser. */
export function donorAt(device: Device, phone: () => Phone) {
  const views = () => inReach(phone().screen.front());
  let lastTouched = 'nothing yet';
  /** Web views without a process of their own load nothing any more. */
  const ended = new Set<number>();

  async function waitFor<Found>(what: string, look: (views: View[]) => Found | undefined | false): Promise<Found> {
    for (const end = Date.now() + timeLeft(); Date.now() < end; await wait(20)) {
      reportFaults(device);
      const found = look(views());
      if (found) return found;
    }
    const offers = views()
      .filter(({ name }) => name !== 'Text')
      .map(nameOf)
      .filter(Boolean);
    throw new Error(
      `No ${what}. The screen reads: ${textsIn(views()).join(' | ')}
It offers: ${offers.join(' | ')}
The last touch met: ${lastTouched}`,
    );
  }

  const find = (what: string, isIt: (view: View) => boolean) => waitFor(what, shown => shown.find(isIt));
  const findNative = (component: string) => find(component, ({ name }) => name === component);
  const findButton = (name: Name) =>
    find(`button ${name}`, view => {
      const { accessible, accessibilityRole, accessibilityState } = view.props;
      // To an iPhone all texts are accessible, also those of buttons that are off.
      const isText = view.name === 'Text' && accessibilityRole !== 'link';
      const canBePressed = !isText && accessible !== false && !accessibilityState?.disabled;
      return canBePressed && matches(name, nameOf(view));
    });

  const sees = (text: Name) => find(`text ${text}`, view => view.name === 'Text' && matches(text, textOf(view)));

  /** The name of a view, or of what it is part of. */
  function nameWithin(view: View): string {
    const outer = phone().screen.outerOf(view);
    return nameOf(view) || (outer ? nameWithin(outer) : '');
  }

  /** Puts a finger on a place, and lifts it: whatever is there feels it. */
  function touch({ x, y }: Place) {
    const { screen } = phone();
    const view = screen.under(x, y);
    lastTouched = view ? `${view.name} ${nameWithin(view)}` : 'the keyboard';
    if (!view) return;
    const own = screen.placeOf(view);
    const place = { locationX: x - own.x, locationY: y - own.y, pageX: x, pageY: y };
    const finger = { identifier: 0, target: view.tag, timestamp: Date.now(), ...place };
    screen.send(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
    screen.send(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
    if (isField(view) && view.props.editable !== false) screen.keyboard.obey(view, 'focus');
  }

  /** Scrolls to what the donor wants to touch, and waits a moment until it stands still and nothing lies over it. */
  async function reach(find: () => Promise<View>): Promise<Place> {
    const end = Date.now() + Math.min(PATIENCE, timeLeft() / 2);
    let hasScrolled = false;
    let last: Place | undefined;
    while (true) {
      const view = await find();
      const { screen } = phone();
      const { x, y, width, height } = screen.placeOf(view);
      const place = { x: x + width / 2, y: y + height / 2 };
      const isStill = place.x === last?.x && place.y === last.y;
      const under = screen.under(place.x, place.y);
      if ((isStill && under && holds(view, under)) || Date.now() > end) return place;
      if (isStill && !hasScrolled) hasScrolled = screen.bringNear(view);
      last = place;
      await wait(20);
    }
  }

  async function press(name: Name, times = 1) {
    const place = await reach(() => findButton(name));
    for (let time = 0; time < times; time++) {
      touch(place);
      await wait(MOMENT);
    }
  }

  function isAboveKeyboard(view: View): boolean {
    const { placeOf, keyboard } = phone().screen;
    const { y, height } = placeOf(view);
    return y + height <= keyboard.top();
  }

  /** Writes into a field, whose keyboard stays. */
  async function fill(label: Name, text: string) {
    const { keyboard } = phone().screen;
    const isMeant = (view: View) => isField(view) && matches(label, nameOf(view));
    touch(await reach(() => find(`field ${label}`, isMeant)));
    await find(`keyboard below ${label}`, view => isMeant(view) && keyboard.isIn(view) && isAboveKeyboard(view));
    keyboard.type(text);
    await wait(MOMENT);
  }

  async function chooseLanguage() {
    await press(say(['العربية', 'English'], device.language));
    if (device.os === 'ios' && device.hasServices) await press(appStrings.CustomizedATTPermissionStrings.next);
  }

  /** Something happens in a native view: a page is loaded, a film ends, a camera reads a code. */
  const happen = async (component: string, event: string, data: object) =>
    phone().screen.send(await findNative(component), event, data);

  /** Opens the address of the web page in front, with this ending. */
  async function browse(ending?: Ending) {
    const view = await find('web page', ({ name, tag }) => name === 'RNCWebView' && !ended.has(tag));
    const { y, height } = phone().screen.placeOf(view);
    if (y + height > SIZE.height - INSETS.bottom) throw new Error("The web page ends under the system's bar");
    const page = webPage(device, phone(), view);
    const address: string = view.props.newSource.uri;
    await page.ask(address);
    await page.end(address, ending);
    if (ending === 'end') ended.add(view.tag);
    return { ...page, address };
  }

  /** Writes into the web page in front. An iPhone's makes room for the keyboard by itself. */
  async function writeInPage() {
    const { keyboard } = phone().screen;
    keyboard.open();
    const { placeOf } = phone().screen;
    const endOf = (view: View) => placeOf(view).y + placeOf(view).height;
    const isRight = (view: View) => device.os === 'ios' || endOf(view) === keyboard.top();
    await find('web page right above the keyboard', view => view.name === 'RNCWebView' && isRight(view));
    keyboard.close();
  }

  /** Fills in the charity's card page and sends it off, by its button or a link; `answer` is the bank's. */
  async function sendCard(ending?: Ending, link?: string) {
    const page = await browse(ending);
    await writeInPage();
    const address = servedAt(device, page.address);
    const form = await (await fetch(address)).text();
    const [, action = ''] = /action="([^"]+)"/.exec(form) ?? [];
    const [, checkout = ''] = /name="checkout" value="([^"]+)"/.exec(form) ?? [];
    const number = '4242 4242 4242 4242';
    const card = new URLSearchParams({ checkout, number, expiry: '12/30', secret: '123', name: 'Amal' });
    const bank = String(new URL(action, address));
    await page.ask(bank, 'formsubmit', link);
    const answer = fetch(bank, { method: 'POST', body: card }).then(
      ({ url }) => page.end(url),
      () => page.end(bank, 'failure'),
    );
    return { answer };
  }

  return {
    /** Every call that the app has made to the phone, as "Module.method". */
    calls: device.calls,
    /** How often the app has made this call. */
    count: (call: string) => device.calls.filter(made => made === call).length,
    press,
    /** Touches the same place again before anybody could read what is there by then. */
    pressTwice: (name: Name) => press(name, 2),
    /** Presses the keyboard's key that ends a line. */
    async enter() {
      phone().screen.keyboard.enter();
      await wait(MOMENT);
    },
    fill,
    sees,
    /** The app has the screen reader say this by itself. */
    hears: (text: string) => waitFor(`word of ${text}`, () => device.said.some(said => said.includes(text))),
    happen,
    ...signInSteps({ press, fill }),
    /** Waits until the screen no longer reads so. */
    missing: (text: Name) => waitFor(`end of ${text}`, shown => !textsIn(shown).some(read => matches(text, read))),
    /** Waits until nothing says any more that it is loading. */
    settles: () =>
      waitFor('end of loading', shown => !shown.some(({ props }) => props.accessibilityRole === 'progressbar')),
    /** Where a button stands. */
    placeOf: async (name: Name) => phone().screen.placeOf(await findButton(name)),
    /** Between a button and the keyboard, or the phone's own bar at the lower edge. */
    async roomUnder(name: Name) {
      await reach(() => findButton(name));
      const { placeOf, keyboard } = phone().screen;
      const { y, height } = placeOf(await findButton(name));
      return Math.min(SIZE.height - INSETS.bottom, keyboard.top()) - y - height;
    },

    chooseLanguage,
    /** Chooses the phone's own language on a new phone, and comes to the home page. */
    async start() {
      await chooseLanguage();
      await findButton(appStrings.bottomTabBar.AllSections);
    },
    /** From the home page to the question who is giving. */
    async giveToWell(amount: string) {
      await press(say(['بئر', 'A well'], device.language));
      await press(new RegExp(`^${appStrings.projects.donate}: `));
      await fill(appStrings.addToBasket.otherAmount, amount);
      await press(appStrings.addToBasket.donate);
    },
    browse,
    sendCard,
    payByCard: async () => (await sendCard()).answer,
    seesReceipt: () => sees(appStrings.CartStrings.donationReceipt),

    /** Changes the answers from addresses with this part; what is outside of the charity sends nothing but that. */
    intercept: (part: string, change: (text: string) => string | Promise<string>) => device.changes.set(part, change),
    /** Loses the connection, or has it again. */
    connect(isOnline: boolean) {
      device.isOnline = isOnline;
      phone().emit('netInfo.networkStatusDidChange', connectionOf(device));
    },
    /** Presses Android's own key, which the keyboard hears first, then a dialog. */
    goBack() {
      const { keyboard, front, send } = phone().screen;
      if (keyboard.close()) return;
      if (isDialog(front())) send(front(), 'topRequestClose');
      else phone().emit('hardwareBackPress');
    },
    /**
     * Swipes over the page on an iPhone. Of the stacks that hold it, the innermost whose front page allows it goes back;
     * where the finger begins in the middle, that page must allow this, too, which it does when nothing is said.
     */
    swipe(from: 'edge' | 'middle' = 'edge') {
      const fronts = views().filter(({ name, children }) => name === 'RNSScreenStack' && children.length > 1);
      const page = fronts
        .map(({ children }) => children.at(-1))
        .findLast(
          front =>
            front?.props.gestureEnabled !== false &&
            (from === 'edge' || front?.props.fullScreenSwipeEnabled !== 'false'),
        );
      if (page) phone().screen.send(page, 'topDismissed', { dismissCount: 1 });
    },
    /** Doesn't let the app use what this module is for. */
    refuse: (module: string) => device.refused.add(module),
    /** Does, after all. */
    allow: (module: string) => device.refused.delete(module),
    /** Has the phone know its position so many metres off, or switches location off. */
    locate(accuracy?: number) {
      device.accuracy = accuracy;
    },
    /** Has the phone learn the donor's finger and face. */
    enrol: () => device.allowed.add('ExpoLocalAuthentication'),
    /** Opens the app again on a phone that no longer gives out its secrets. */
    loseSecrets() {
      device.keyChain.get = () => {
        throw new Error('The key chain is locked');
      };
      device.restart();
    },
    /** Opens the app as if this version had just taken the place of one without key chain and package for languages. */
    update() {
      for (const [key, value] of device.keyChain) device.stored.set(key, value);
      device.stored.delete('installed');
      device.hasSettledLayout = false;
      device.restart();
    },
    /** Looks at something else, such as the system's own question, and comes back. */
    lookAway() {
      for (const app_state of ['inactive', 'active']) phone().emit('appStateDidChange', { app_state });
    },
    /** Taps a link elsewhere on the phone, while the app is open. */
    follow(link: string) {
      const url = whole(link);
      if (device.os === 'android') device.link = url;
      phone().emit('url', { url });
    },
    /** Closes the app, and opens it by a link. */
    openAppBy(link: string) {
      device.link = whole(link);
      device.restart();
    },
    /** Opens the app again after Android has ended its window, or has started it without one. */
    openWindowBy(link: string) {
      Object.assign(device, { link: whole(link), isUnseen: false });
      phone().openWindow();
    },
    /** Taps a notification, of which its service tells the app by this event. */
    tap: (event: string, notification: object) => phone().emit(event, notification),
  };
}
