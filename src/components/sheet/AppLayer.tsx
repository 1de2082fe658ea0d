import { useIsFocused } from '@react-navigation/native';
import { Modal, type ModalProps } from 'react-native';

/** Lies over the whole app, but not over another page that comes to the front. */
export const AppLayer = ({ visible, ...layer }: ModalProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent {...layer} visible={useIsFocused() && visible} />
);
