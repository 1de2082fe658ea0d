import type { KeyValueStore } from '../platform/keyValueStore';
import { observable } from '../store/observable';

export const designStyleCard = 'cardStyleDesign';
export const designStyleList = 'listStyleDesign';
export type Design = typeof designStyleCard | typeof designStyleList;

const KEY = 'designPreference';

/** How lists draw their items: the donor's choice, which the device keeps, unless a screen asks for cards. */
export function createDesignChoice(storage: Pick<KeyValueStore, 'get' | 'set'>) {
  const state = observable<{ design: Design }>({ design: designStyleCard });
  let writing: Promise<unknown> = Promise.resolve();
  let turn = 0;

  function change(next: Design) {
    turn += 1;
    state.set({ design: next });
  }

  return {
    getDesign: () => state.get().design,
    subscribe: state.subscribe,
    /** Changes from cards to rows, or back, for good. */
    toggleDesign() {
      const other = state.get().design === designStyleCard ? designStyleList : designStyleCard;
      change(other);
      writing = storage.set(KEY, other).catch(() => undefined);
    },
    /** Cards for now; the donor's choice stays kept. */
    oneTimeCardStyleDesignSetter: () => change(designStyleCard),
    /** Returns to the donor's choice, unless something newer has been asked for meanwhile. */
    async userSelectedStyleGetter() {
      const mine = turn;
      await writing;
      const kept = await storage.get(KEY).catch(() => null);
      if (kept && turn === mine) change(kept as Design);
    },
  };
}
