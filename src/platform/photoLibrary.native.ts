import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import type * as Browser from './photoLibrary';

export const saveToLibrary: typeof Browser.saveToLibrary = async (address, ending) => {
  // Only to add something; newer Android phones ask nobody for that.
  const { granted } = await requestPermissionsAsync(true, []);
  if (!granted) throw new Error('The donor keeps the library closed');
  const copy = new File(Paths.cache, `halvera-${Date.now()}.${ending}`);
  try {
    await File.downloadFileAsync(address, copy);
    await Asset.create(copy.uri);
  } finally {
    if (copy.exists) copy.delete();
  }
};
