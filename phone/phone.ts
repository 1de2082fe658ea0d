import { readFileSync } from 'node:fs';
import { answersOf, hasView, permission, settleLayout } from './answers';
import type { Device } from './device';
import { createEngine, type Run } from './engine';
import { createFaults } from './faults';
import { createModules } from './modules';
import { createMotion } from './motion';
import type { NativeSide } from './native/side';
import { createQuestions } from './questions';
import { isRTL } from './reactNative';
import { createScreen } from './screen';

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
