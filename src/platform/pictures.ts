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

async function shrink({ uri, width, height }: ImagePickerAsset, largest: number): Promise<string> {
  const smaller = ImageManipulator.manipulate(uri).resize(width > height ? { width: largest } : { height: largest });
  return (await (await smaller.renderAsync()).saveAsync({ format: SaveFormat.JPEG })).uri;
}

/** The picture that the donor picks, as forms send it; nothing when they think better of it. */
export async function pickPicture(from: PictureSource, largest = Infinity): Promise<FilePart | undefined> {
  const { assets } = await launch[from]({
    mediaTypes: ['images'],
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  const picture = assets?.[0];
  if (!picture) return undefined;
  const file = { name: 'File', filename: picture.fileName || 'filename' };
  return Math.max(picture.width, picture.height) > largest
    ? { ...file, type: 'image/jpeg', data: await shrink(picture, largest) }
    : { ...file, type: picture.mimeType || 'image/jpeg', data: picture.uri };
}
