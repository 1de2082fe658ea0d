import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { FilePart } from './http';

export type PictureSource = 'library' | 'camera';

const launch = { library: launchImageLibraryAsync, camera: launchCameraAsync };

/** Asks the donor, unless they have answered before. */
export const mayUseCamera = async (): Promise<boolean> => (await requestCameraPermissionsAsync()).granted;

/** Of the longer side, in pixels: more than any page shows, and no more than a phone can draw. */
const LARGEST = 4096;

/** The picture as forms send it, without what its file tells of the donor, such as the place where it was taken. */
export async function drawAnew({ uri, mimeType, fileName }: ImagePickerAsset, largest = LARGEST): Promise<FilePart> {
  // Only a PNG may have see-through parts.
  const format = mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const drawing = ImageManipulator.manipulate(uri, { maxWidth: largest, maxHeight: largest });
  const image = await drawing.renderAsync();
  const file = await image.saveAsync({ format, compress: 0.9 });
  drawing.release();
  image.release();
  const filename = (fileName || 'filename').replace(/\.(?!jpe?g$|png$)\w+$/i, '.jpg');
  return { name: 'File', filename, data: file.uri, type: `image/${format}` };
}

/** The picture that the donor picks; nothing when they think better of it. */
export async function pickPicture(from: PictureSource): Promise<ImagePickerAsset | undefined> {
  const open = () =>
    launch[from]({
      mediaTypes: ['images'],
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    });
  // A camera that fails at first may open at the second try; there is no third.
  const { assets } = await (from === 'camera' ? open().catch(open) : open());
  return assets?.[0];
}
