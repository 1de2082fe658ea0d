/*
 * Tests the two layers of storage over stores in memory, whose values show directly where a key
 * has ended up. The key 'installed' in the ordinary store sets the course: with it the key chain
 * is used as it stands, without it the first use of a secret key moves or clears what is there.
 */
import { describe, expect, it } from 'vitest';
import { deviceStorage, type KeyValueStore, withKeyChain } from './keyValueStore';

/**
 * Writes into the object it is given, so a test can look at it later. An absent key reads as null,
 * as the interface asks.
 */
function memory(values: Record<string, string>): KeyValueStore & { values: Record<string, string> } {
  return {
    values,
    get: async key => values[key] ?? null,
    set: async (key, value) => {
      values[key] = value;
    },
    remove: async key => {
      delete values[key];
    },
  };
}

describe('storage with a key chain', () => {
  it('keeps the session in the key chain and the rest in the ordinary store', async () => {
    const [ordinary, keyChain] = [memory({ installed: 'true' }), memory({})];
    const storage = deviceStorage(withKeyChain(ordinary, keyChain));

    await storage.setMany({ token: 'secret', language: 'ar', idToken: 'copy' });

    expect(keyChain.values).toEqual({ token: 'secret', idToken: 'copy' });
    expect(ordinary.values).toEqual({ installed: 'true', language: 'ar' });
    expect(await storage.getMany(['token', 'language', 'donorId'])).toEqual({
      token: 'secret',
      language: 'ar',
      donorId: null,
    });

    await storage.removeMany(['token', 'language']);
    expect([await storage.has('token'), await storage.has('language'), await storage.has('idToken')]).toEqual([
      false,
      false,
      true,
    ]);
  });

  it('forgets the session of an earlier installation, once', async () => {
    const [ordinary, keyChain] = [memory({}), memory({ token: 'left behind' })];
    const storage = withKeyChain(ordinary, keyChain);

    // 'installed' is absent, so this read first removes the token from the key chain.
    expect(await storage.get('token')).toBeNull();
    await storage.set('token', 'new');
    // A new wrapper remembers nothing, as after a restart; it finds 'installed' set and leaves the
    // token alone.
    expect(await withKeyChain(ordinary, keyChain).get('token')).toBe('new');
  });

  it('moves the session that an earlier version kept in the ordinary store', async () => {
    const [ordinary, keyChain] = [memory({ token: 'kept', language: 'ar' }), memory({ donorId: 'left behind' })];

    // The token is copied to the key chain and then removed from the ordinary store. Only the key
    // chain holds donorId, so that is cleared.
    expect(await withKeyChain(ordinary, keyChain).get('token')).toBe('kept');
    expect(keyChain.values).toEqual({ token: 'kept' });
    expect(ordinary.values).toEqual({ installed: 'true', language: 'ar' });
  });

  it('reports a failed read, and reads again when it is asked again', async () => {
    const locked = { ...memory({ installed: 'true' }) };
    const working = locked.get;
    // The read of 'installed' fails, and the promise of settling in is dropped with it; if it were
    // kept, the later read would fail too.
    locked.get = () => Promise.reject(new Error('locked'));
    const storage = deviceStorage(withKeyChain(locked, memory({ token: 'kept' })));

    await expect(storage.has('token')).rejects.toThrow('locked');
    locked.get = working;
    expect(await storage.get('token')).toBe('kept');
  });
});
