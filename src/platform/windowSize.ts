import { Dimensions } from 'react-native';

/** The window as it was when the app started, in points. */
export const windowSize = Dimensions.get('window');
