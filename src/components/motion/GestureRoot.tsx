/** Gestures are felt inside it. A browser feels them anywhere, and starts without their code. */
export { View as GestureRoot } from 'react-native';
