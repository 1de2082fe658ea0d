import { Image, type ImageProps } from 'expo-image';

/** A picture that goes with words: screen readers take those, and pass it over. */
export const Picture = (image: ImageProps) => <Image accessible={false} accessibilityLabel="" {...image} />;
