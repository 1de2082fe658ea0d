/*
 * Hands the message to React Native's share sheet and drops the result it resolves with.
 */
import { Share } from 'react-native';
import type { share as ShareText } from './share';

export const share: typeof ShareText = async message => {
  await Share.share({ message });
};
