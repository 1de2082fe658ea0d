/*
 * Passes every call of the session recording interface on to UXCam through `withRecorder`, the one
 * gate that is built from the key and the loader. The import above the code brings in types alone,
 * so the package itself comes only from the `require` in that loader.
 */
import type UXCam from 'react-native-ux-cam';
import { settings } from '../settings';
import { outsideService } from './outsideService';
import type { SessionRecording } from './sessionRecording';

const withRecorder = outsideService(
  'Session recording',
  settings.uxCamKey,
  (): typeof UXCam => require('react-native-ux-cam').default,
);

export const sessionRecording: SessionRecording = {
  start: () =>
    withRecorder(recorder => {
      recorder.optIntoSchematicRecordings();
      // With automatic names off, a screen is known by what `tagScreen` gives it.
      recorder.startWithConfiguration({
        userAppKey: settings.uxCamKey ?? '',
        enableAutomaticScreenNameTagging: false,
      });
      // Keeps what the donor types into text fields out of the recording.
      recorder.occludeAllTextFields(true);
      // Where the app begins anew, nobody is there any more who would end the pause of its last page.
      recorder.resumeScreenRecording();
    }),
  logEvent: (name, properties = {}) => withRecorder(recorder => recorder.logEvent(name, properties)),
  tagScreen: name => withRecorder(recorder => recorder.tagScreenName(name)),
  setUser: id => withRecorder(recorder => recorder.setUserIdentity(id)),
  setUserProperty: (name, value) => withRecorder(recorder => recorder.setUserProperty(name, value)),
  pause: () => withRecorder(recorder => recorder.pauseScreenRecording()),
  resume: () => withRecorder(recorder => recorder.resumeScreenRecording()),
  allowShortBreak: milliseconds => withRecorder(recorder => recorder.allowShortBreakForAnotherApp(milliseconds)),
};
