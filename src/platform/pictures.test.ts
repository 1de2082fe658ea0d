import { expect, test, vi } from 'vitest';
import { drawAnew, pickPicture } from './pictures';

const launchCameraAsync = vi.fn();
const renderAsync = vi.fn();
vi.mock('expo-image-picker', () => ({
  launchCameraAsync: () => launchCameraAsync(),
  launchImageLibraryAsync: undefined,
  requestCameraPermissionsAsync: undefined,
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
vi.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: () => ({ renderAsync }) },
  SaveFormat: {},
}));

test('a camera that fails opens once more, but not for a photo that can’t be drawn', async () => {
  launchCameraAsync.mockRejectedValueOnce(new Error('Busy')).mockResolvedValue({ assets: [{ uri: 'file:///7.jpg' }] });
  renderAsync.mockRejectedValue(new Error('Too little memory'));
  const draw = async () => drawAnew((await pickPicture('camera')) as never);
  await expect(draw()).rejects.toThrow('Too little memory');
  expect(launchCameraAsync).toHaveBeenCalledTimes(2);
});
