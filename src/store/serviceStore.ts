import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll } from 'vitest';
import { createService } from '../../service/service';
import { createCiphers } from '../services/ciphers';
import type { ServiceSession } from '../services/session';
import { createSigner } from '../services/signer';
import { createWebServices, type WebServices } from '../services/webServices';
import { settings } from '../settings';
import { createTestStore, type TestParts } from './testStore';

/** A stand-in service for one test file, and the app's own client and store against it. */
export function connectedApp() {
  const service = createService();
  beforeAll(() => new Promise<void>(done => void service.listen(0, '127.0.0.1', done)));
  afterAll(() => new Promise<void>(done => void service.close(() => done())));

  async function startApp(more: Pick<TestParts, 'stack'> = {}) {
    const serviceUrl = `http://127.0.0.1:${(service.address() as AddressInfo).port}/`;
    const ciphers = createCiphers(settings);
    const device = {
      os: 'android',
      version: '1.0.0',
      model: 'Test',
      isRTL: false,
      getUniqueId: async () => 'd1',
    } as const;
    let shakeHands = async () => {};
    const store = createTestStore({
      ...more,
      ciphers,
      connect(session: ServiceSession): WebServices {
        const parts = {
          http: fetch,
          device,
          session,
          settings: { ...settings, serviceUrl },
          ciphers,
          clock: Date.now,
          random: Math.random,
        };
        const api = createWebServices(parts);
        const signer = createSigner(parts);
        shakeHands = async () => {
          const answer = await api.GetAppSecurityInfo(signer.createHandshakeDigest());
          signer._segmentPassKey(answer?.Data ?? '');
        };
        return api;
      },
    });
    await shakeHands();
    return store;
  }
  return { service, startApp };
}
