import type { ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import { Picture } from './Picture';

interface SvgSupportedImageProps {
  /** Address of the picture, drawn or photographed. */
  source?: string;
  style?: StyleProp<ImageStyle>;
  /** Draws all of it in one colour. */
  tint?: string;
}

/** A picture of the service, whole within its box; one that can't be loaded leaves the box empty. */
export const SvgSupportedImage = ({ source, style, tint }: SvgSupportedImageProps) => (
  <Picture source={source} style={style} tintColor={tint} contentFit="contain" />
);
