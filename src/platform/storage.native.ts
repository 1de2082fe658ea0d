import AsyncStorage from '@react-native-async-storage/async-storage';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { type DeviceStorage, deviceStorage, withKeyChain } from './keyValueStore';

const ordinary = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
};

// A message may start the app while the phone is locked. No backup takes a session to another phone.
const onThisPhone = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const keyChain = {
  get: (key: string) => getItemAsync(key),
  set: (key: string, value: string) => setItemAsync(key, value, onThisPhone),
  remove: (key: string) => deleteItemAsync(key),
};

export const storage: DeviceStorage = deviceStorage(withKeyChain(ordinary, keyChain));
