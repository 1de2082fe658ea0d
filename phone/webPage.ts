import { setTimeout as wait } from 'node:timers/promises';
import { runInNewContext } from 'node:vm';
import type { Device } from './device';
import type { OS } from './native/side';
import { mayLoad } from './pageQuestions';
import type { Phone } from './phone';
import type { View } from './view';

/* A page in a web view, and what the view's package tells the app of it. */

/**
 * What can become of a load; of `half` a page the pictures are still to come, `untrusted` is its certificate, and `end` is
 * that of its process.
 */
export type Ending = 'page' | 'half' | 'failure' | 'untrusted' | 'file' | 'end';

type Events = [name: string, details?: object][];

const asked: Events[number] = ['LoadingProgress', { progress: 0.1 }];
const done: Events[number] = ['LoadingProgress', { progress: 1 }];
const whole: Events[number] = ['LoadingFinish', { loading: false }];
const failed: Events[number] = ['LoadingError', { loading: false, code: -2, description: 'The host was not found' }];

/**
 * Android tells of a load when its answer begins; after a failure mostly also of the page that says so, and of a file,
 * which it saves, only that it is through. An iPhone tells at once.
 */
const told: Record<OS, Record<'asked' | Ending, Events>> = {
  android: {
    asked: [asked],
    half: [['LoadingStart', { loading: true }]],
    page: [['LoadingStart', { loading: true }], whole, done],
    failure: [whole, failed, ['LoadingStart', { loading: false }], done],
    untrusted: [whole, failed, done],
    file: [done],
    end: [['RenderProcessGone', { didCrash: false }]],
  },
  ios: {
    asked: [['LoadingStart', { loading: false }], asked],
    half: [],
    page: [done, whole],
    failure: [failed],
    untrusted: [failed],
    file: [done, whole],
    end: [['ContentProcessDidTerminate']],
  },
};

/** A page may hold frames whose content stands in the page itself. */
const frames = ['about:srcdoc', 'data:text/html,', 'blob:https://example.org/1'];

const SCRIPT = /^RNCWebView\.injectJavaScript\((.*)\)$/s;

export function webPage(device: Device, { screen, call }: Phone, view: View) {
  const { messagingEnabled, messagingModuleName } = view.props;
  /** How many calls the app had made before the page came. */
  let earlier = device.calls.length;

  async function tell(what: 'asked' | Ending, url: string, more?: object) {
    for (const [name, details] of told[device.os][what]) screen.send(view, `top${name}`, { url, ...more, ...details });
    // No person is faster than the app.
    await wait(100);
  }

  /** The page runs the app's scripts, and is told that it is left: by a link, or by a form, which a link may have sent. */
  function leave(link?: string) {
    const postMessage = (data: string) =>
      call('RNCWebViewMessagingModule', 'onMessage', { messagingModuleName, nativeEvent: { data } });
    const window = {
      addEventListener: (event: string, hear: () => void) => event === 'beforeunload' && hear(),
      document: { activeElement: { protocol: link && new URL(link).protocol, blur() {} } },
      ReactNativeWebView: messagingEnabled && { postMessage },
    };
    for (const made of device.calls.slice(earlier)) {
      const [, script] = SCRIPT.exec(made) ?? [];
      if (script) runInNewContext(script, window);
    }
  }

  /** Whether the app lets the page load this address. */
  const isLoaded = (url: string, navigationType = 'other') =>
    mayLoad(lockIdentifier => {
      const nativeEvent = { url, navigationType, lockIdentifier };
      if (device.os === 'ios') screen.send(view, 'topShouldStartLoadWithRequest', nativeEvent);
      else call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', { messagingModuleName, nativeEvent });
    });

  /** Android asks about links alone, an iPhone about all that a page loads. */
  async function load(url: string, navigationType?: string) {
    if (device.os === 'ios' && !(await isLoaded(url, navigationType))) throw new Error(`The app doesn't load ${url}`);
  }

  return {
    /** Follows a link, and tells whether it leads to another page. */
    follow(link: string) {
      leave(link);
      return isLoaded(link, 'click');
    },
    /** Asks for another page: until that comes, this one stays. */
    async ask(url: string, navigationType = 'other', link?: string) {
      leave(link);
      await load(url, navigationType);
      await tell('asked', url, { navigationType });
    },
    async end(url: string, ending: Ending = 'page') {
      earlier = device.calls.length;
      if (ending === 'page') for (const frame of frames) await load(frame);
      await tell(ending, url);
    },
  };
}
