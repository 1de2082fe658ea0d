import type { Device } from './device';
import { isDialog, SIZE } from './layout';
import type { Answers } from './modules';
import type { Motion } from './motion';
import type { Questions } from './questions';
import type { Screen } from './screen';
import type { View } from './view';

export interface Tools {
  device: Device;
  questions: Questions;
  screen: Screen;
  motion: Motion;
  later(run: () => void, delay?: number): number;
  /** Has the native side tell the app about something. */
  tell(event: string, data?: unknown): void;
  /** Notes a fault of the code that is running. */
  blame(fault: string): void;
}

interface Dialog {
  buttonNegative?: string;
  buttonNeutral?: string;
}

/** Arabic phones run from right to left, where the app allows it. */
export const isRTL = ({ layout, language }: Device) => layout.forcesRTL || (layout.allowsRTL && language === 'ar');

/** What React Native itself needs to run. */
export function reactNative({ device, questions, screen, motion, blame }: Tools): Answers {
  const { width, height } = SIZE;
  const window = { width, height, scale: 3, fontScale: 1 };
  const pixels = { ...window, width: width * 3, height: height * 3, densityDpi: 480 };
  const say = (text: string) => void device.said.push(text);

  return {
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 88, patch: 1 },
        ...(device.os === 'ios'
          ? { osVersion: '18.5', interfaceIdiom: 'phone' }
          : { Version: 35, Release: '15', uiMode: 'normal' }),
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions:
          device.os === 'ios'
            ? { window, screen: window }
            : { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      }),
    },
    // Of what a dialog offers, the donor takes the first.
    DialogManagerAndroid: {
      getConstants: () => ({ buttonClicked: 'clicked', buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }),
      showAlert: (dialog: Dialog, _fail: unknown, hear: (action: string, button: number) => void) =>
        hear('clicked', dialog.buttonNeutral ? -3 : dialog.buttonNegative ? -2 : -1),
    },
    AlertManager: { alertWithArgs: (_dialog: object, hear: (button: number, text: string) => void) => hear(0, '') },
    // An iPhone closes what lies over a dialog in place of the dialog, which then stays there unseen.
    ActionSheetManager: {
      showShareActionSheetWithOptions(_what: object, _fail: unknown, hear: (isShared: boolean) => void) {
        if (isDialog(screen.front())) blame('The share sheet opens over a dialog');
        hear(true);
      },
    },
    PermissionsAndroid: {
      requestPermission: async () => ((await questions.ask('PermissionsAndroid')) ? 'granted' : 'denied'),
    },
    AccessibilityManager: { announceForAccessibilityWithOptions: say },
    AccessibilityInfo: { announceForAccessibility: say },
    ToastAndroid: { showWithGravity: say },
    I18nManager: {
      getConstants: () => ({ isRTL: isRTL(device), doLeftAndRightSwapInRTL: true }),
      forceRTL(forcesRTL: boolean) {
        device.layout.forcesRTL = forcesRTL;
      },
      allowRTL(allowsRTL: boolean) {
        device.layout.allowsRTL = allowsRTL;
      },
    },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (hear: (state: object) => void) => hear({ app_state: 'active' }),
    },
    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run) },
    NativePerformanceCxx: { now: () => performance.now() },
    NativeAnimatedModule: motion.module,
    NativeAnimatedTurboModule: motion.module,
    NativeDOMCxx: {
      // What happens to a view goes on to those around it.
      getParentNode: (view: View) => screen.outerOf(view)?.handle,
      measure(view: View, hear: (...numbers: number[]) => void) {
        const { x, y, width, height } = screen.measure(view);
        hear(0, 0, width, height, x, y);
      },
      measureInWindow: (view: View, hear: (...numbers: number[]) => void) =>
        hear(...Object.values(screen.measure(view))),
      measureLayout(view: View, other: View, _fail: unknown, hear: (...numbers: number[]) => void) {
        const [own, from] = [screen.frameOf(view), screen.frameOf(other)];
        hear(own.x - from.x, own.y - from.y, own.width, own.height);
      },
    },
  };
}
