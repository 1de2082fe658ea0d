import type { ImageLoadEventData, ImageStyle } from 'expo-image';
import { useState } from 'react';
import type { StyleProp } from 'react-native';
import { useWindowDimensions } from 'react-native';
import { Picture } from '../../../components/Picture';
import { Skeleton } from '../../../components/page/Skeleton';

/** Of most banners; each takes its own once it is known. */
const USUAL_RATIO = 2.14;

interface ImageResizerProps {
  source?: string;
  /** Free space at each side. */
  imageHorizontalPadding: number;
  imageStyle?: StyleProp<ImageStyle>;
}

/** A picture as wide as the window allows, and as high as it then needs to be. Without an address it takes no room. */
export function ImageResizer({ source, imageHorizontalPadding, imageStyle }: ImageResizerProps) {
  const [ratio, setRatio] = useState<number>();
  const width = useWindowDimensions().width - 2 * imageHorizontalPadding;
  const height = width / (ratio ?? USUAL_RATIO);
  const measure = ({ source: size }: ImageLoadEventData) => size.height > 0 && setRatio(size.width / size.height);
  if (!source) return null;
  return (
    <>
      {!ratio && <Skeleton position="absolute" width={width} height={height} radius={16} />}
      <Picture source={source} onLoad={measure} style={[{ width, height }, imageStyle]} />
    </>
  );
}
