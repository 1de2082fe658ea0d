import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll } from 'vitest';
import { createService } from '../../service/service';
import { appClient } from '../../service/testClient';
import { wait } from '../platform/wait';
import { createCiphers } from '../services/ciphers';
import { settings } from '../settings';
import { createTestStore, type TestParts } from './testStore';

/** A stand-in service for one test file, and the app's own client and store against it. */
export function connectedApp() {
  const service = createService();
  beforeAll(() => new Promise<void>(done => void service.listen(0, '127.0.0.1', done)));
  afterAll(() => new Promise<void>(done => void service.close(() => done())));

  async function startApp(more: Pick<TestParts, 'stack' | 'kept' | 'endSession'> = {}) {
    const serviceUrl = `http://127.0.0.1:${(service.address() as AddressInfo).port}/`;
    let shakeHands = async () => false;
    const store = createTestStore({
      wait,
      ...more,
      ciphers: createCiphers(settings),
      connect(session) {
        const client = appClient(serviceUrl, session);
        shakeHands = client.shakeHands;
        return client.api;
      },
    });
    await shakeHands();
    return store;
  }
  return { service, startApp };
}
