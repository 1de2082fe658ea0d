import { browserStore } from './browserStore';
import { deviceStorage } from './keyValueStore';

/** What the device keeps for the app between its runs. */
export const storage = deviceStorage({
  get: async key => browserStore().getItem(key),
  set: async (key, value) => browserStore().setItem(key, value),
  remove: async key => browserStore().removeItem(key),
});
