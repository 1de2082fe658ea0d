import { readFileSync } from 'node:fs';
import type { Language } from '../src/localization/texts';
import { answersOf, hasView, permission, settleLayout } from './answers';
import { createEngine, type Run } from './engine';
import { createFaults } from './faults';
import { createModules } from './modules';
import { createMotion } from './motion';
import type { NativeSide, OS } from './native/side';
import { createQuestions } from './questions';
import { isRTL } from './reactNative';
import { createScreen } from './screen';

/** What a phone keeps when the app restarts. */
export interface Device {
  os: OS;
  language: Language;
  /** What decides the direction of the layout from the next start on. */
  layout: { forcesRTL: boolean; allowsRTL: boolean };
  /** An installed version had this one's package for languages. */
  hasSettledLayout?: boolean;
  isOnline: boolean;
  /** Its app has the keys of all outside services. */
  hasServices: boolean;
  /** The link that opened the app. */
  link?: string;
  /** It starts the app without a window, as Android does for a message. */
  isUnseen?: boolean;
  stored: Map<string, string>;
  keyChain: Map<string, string>;
  /** Modules that the donor lets the app use. */
  allowed: Set<string>;
  /** Those that they don't, whenever it asks. */
  refused: Set<string>;
  /** How many metres its position may be off; absent while location is switched off. */
  accuracy?: number;
  /** Where the stand-in service answers. */
  service: string;
  /** What becomes of answers on their way, by a part of their address. */
  changes: Map<string, (text: string) => string | Promise<string>>;
  /** What a screen reader has been given to say. */
  said: string[];
  /** Every call of the native side, as "Module.method". */
  calls: string[];
  /** All that went wrong, with the places in the source. */
  faults: string[];
  restart(): void;
}

const WARNING = 2;

/** Runs the app's bundle in a world that has only what a phone's native side puts there. */
export function startPhone(device: Device, bundle: string, side: NativeSide) {
  const { describe, isUsed } = createFaults(bundle);
  const fail = (error: unknown) => void device.faults.push(describe(error));
  const engine = createEngine(fail);
  const { world, give, later, expo } = engine;
  const blame = (fault: string) => fail(new world.Error(fault));

  const onCall = (call: string) => device.calls.push(call);
  settleLayout(device);
  const emit = (event: string, data?: unknown) => void later(() => tell(event, data));
  const motion = createMotion({ later, emit });
  const { os } = device;
  const questions = createQuestions(device);
  const screen = createScreen({ os, isRTL: isRTL(device), motion, later, emit, blame, onCommand: onCall });
  const {
    modules,
    expoModules,
    viewConfig,
    emit: tellModules,
  } = createModules({
    os,
    side,
    engine,
    answers: answersOf({ device, questions, screen, motion, later, tell, blame }),
    permission: (owner, method) => permission(device, questions, owner, method),
    onCall,
    blame,
    isUsed: name => isUsed(name, new world.Error()),
  });
  const callables = new Map<string, () => Record<string, Run>>();
  /** The native side tells the app about something; who listens hears it. */
  function tell(event: string, data?: unknown) {
    callables.get('RCTDeviceEventEmitter')?.().emit(event, give(data));
    tellModules(event, give(data));
  }

  Object.assign(world, {
    RN$Bridgeless: true,
    nativeModuleProxy: modules,
    nativeFabricUIManager: screen.manager,
    __nativeComponentRegistry__hasComponent: (name: string) => hasView(device, name),
    RN$LegacyInterop_UIManager_getConstants: () => give({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => give({}),
    RN$registerCallableModule: (name: string, load: () => Record<string, Run>) => callables.set(name, load),
    // Hears every error, whether thrown or only logged.
    RN$handleException(error: unknown) {
      fail(error);
      return true;
    },
    nativeLoggingHook(text: string, level: number) {
      if (level === WARNING) blame(text);
    },
    expo: { ...expo, modules: expoModules, getViewConfig: viewConfig },
  });

  let windows = 0;
  /** Opens the app's window, in place of the one that is there. */
  const openWindow = () => {
    const { RN$AppRegistry, RN$stopSurface } = world as unknown as {
      RN$AppRegistry?: { runApplication: Run };
      RN$stopSurface?: Run;
    };
    const tagOf = (window: number) => 10 * window + 1;
    if (windows > 0) RN$stopSurface?.(tagOf(windows));
    windows++;
    RN$AppRegistry?.runApplication('main', give({ rootTag: tagOf(windows), initialProps: {}, fabric: true }));
  };
  later(() => {
    engine.evaluate(readFileSync(bundle, 'utf8'), bundle);
    if (!device.isUnseen) openWindow();
  });

  return {
    screen,
    openWindow: () => later(openWindow),
    emit,
    /** The native side calls a module of the app's own. */
    call: (module: string, method: string, data: unknown) => later(() => callables.get(module)?.()[method](give(data))),
    close: engine.stop,
  };
}

export type Phone = ReturnType<typeof startPhone>;
