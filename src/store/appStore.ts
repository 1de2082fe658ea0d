import { analytics } from '../platform/analytics';
import { attribution } from '../platform/attribution';
import { device } from '../platform/device';
import { facebook } from '../platform/facebook';
import { google } from '../platform/google';
import { marketing } from '../platform/marketing';
import { showNativeToast } from '../platform/nativeToast';
import { pushService } from '../platform/pushService';
import { restart } from '../platform/restart';
import { sessionRecording } from '../platform/sessionRecording';
import { storage } from '../platform/storage';
import { wait } from '../platform/wait';
import { webCookies } from '../platform/webCookies';
import { connectSession, decryptWithCTR, encryptWithCTR } from '../services/client';
import { createStore, type StoreParts } from './store';

/** The app's one store, over the device and the charity's web service. */
export const createAppStore = (shell: Pick<StoreParts, 'navigation' | 'showToast' | 'problemInSight' | 'endSession'>) =>
  createStore({
    ...shell,
    connect: connectSession,
    ciphers: { encryptWithCTR, decryptWithCTR },
    storage,
    showNativeToast,
    analytics,
    attribution,
    marketing,
    sessionRecording,
    device,
    pushService,
    facebook,
    google,
    webCookies,
    restart,
    wait,
  });
