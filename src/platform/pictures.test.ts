import { expect, test, vi } from 'vitest';
import { pickPicture } from './pictures';

const launchCameraAsync = vi.fn();
vi.mock('expo-image-picker', () => ({
  launchCameraAsync: () => launchCameraAsync(),
  launchImageLibraryAsync: undefined,
  requestCameraPermissionsAsync: undefined,
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
vi.mock('expo-image-manipulator', () => ({}));

test('a camera that fails opens once more', async () => {
  const photo = { uri: 'file:///7.jpg' };
  launchCameraAsync.mockRejectedValueOnce(new Error('Busy')).mockResolvedValue({ assets: [photo] });
  expect(await pickPicture('camera')).toBe(photo);
});
