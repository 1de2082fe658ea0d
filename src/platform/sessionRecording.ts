import { noting, report } from './preview';

export type RecordingProperties = Record<string, string | number | boolean | null | undefined>;

/** UXCam. */
export interface SessionRecording {
  start(): void;
  logEvent(name: string, properties?: RecordingProperties): void;
  tagScreen(name: string): void;
  setUser(id: string): void;
  setUserProperty(name: string, value: string): void;
  pause(): void;
  resume(): void;
  /** Goes on with the same recording after a stay in another app of up to so many milliseconds; false withdraws it. */
  allowShortBreak(milliseconds: number | false): void;
}

const tell = (name: string) => noting('sessionRecording', name);

export const sessionRecording: SessionRecording = {
  start: tell('start'),
  logEvent: (name, properties) => report('sessionRecording', name, properties),
  tagScreen: tell('tagScreen'),
  setUser: tell('setUser'),
  setUserProperty: tell('setUserProperty'),
  pause: tell('pause'),
  resume: tell('resume'),
  allowShortBreak: tell('allowShortBreak'),
};
