import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, beforeEach, inject } from 'vitest';
import { startService, type TestClient } from '../service/testClient';
import { type Language, setLanguage } from '../src/localization/texts';
import type { Device } from './device';
import { donorAt, reportFaults } from './donor';
import type { OS } from './native/side';
import { type Phone, startPhone } from './phone';
import type { Build } from './setup';

export function bundleOf(os: OS, build: Build = 'plain'): string {
  const folder = join('dist', build === 'plain' ? '' : build, os, '_expo', 'static', 'js', os);
  return join(folder, readdirSync(folder).find(name => name.endsWith('.js')) ?? '');
}

/** Phones with the built app, and a stand-in service of this test file's own. Every fault of the app fails its test. */
export function phones(build: Build = 'plain') {
  const sides = inject('sides')[build];
  let service: TestClient;
  let device: Device;
  let phone: Phone;

  beforeAll(async () => {
    service = await startService();
  });
  beforeEach(() => {
    service.control.reset();
    // The advert of the start would only take time.
    service.control.fail({ path: 'api/Donation/AdsPopUp', status: 404, times: 9 });
  });
  afterEach(() => {
    phone.close();
    reportFaults(device);
  });
  afterAll(() => {
    service.service.closeAllConnections();
    return service.close();
  });

  return {
    get control() {
      return service.control;
    },
    payments: () => service.control.state().payments,
    /** A new phone out of its box; the texts of the tests speak its language from here on. */
    open(os: OS, language: Language = 'en', isUnseen = false) {
      setLanguage(language);
      const bundle = bundleOf(os, build);
      const start = () => {
        phone = startPhone(device, bundle, sides[os]);
      };
      device = {
        os,
        language,
        layout: { forcesRTL: false, allowsRTL: true },
        isOnline: true,
        hasServices: build === 'services',
        accuracy: 20,
        isUnseen,
        service: service.address,
        changes: new Map(),
        stored: new Map(),
        keyChain: new Map(),
        allowed: new Set(),
        refused: new Set(),
        said: [],
        calls: [],
        faults: [],
        restart() {
          phone.close();
          start();
        },
      };
      start();
      return donorAt(device, () => phone);
    },
  };
}
