/** The window as it is now, in points: a phone can be unfolded, and a browser's window drawn wider. */
export { useWindowDimensions as useWindowSize } from 'react-native';
