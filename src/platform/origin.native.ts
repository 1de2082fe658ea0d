import { NativeModules } from 'react-native';

const STAND_IN_PORT = 4600;
const bundleAddress: string = NativeModules.SourceCode?.getConstants?.().scriptURL ?? '';
const host = /^https?:\/\/([^/:]+)/.exec(bundleAddress)?.[1] ?? 'localhost';

/** The machine that served the bundle runs the stand-in service too. */
export const origin = `http://${host}:${STAND_IN_PORT}`;
