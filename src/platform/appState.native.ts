import { AppState } from 'react-native';
import type { subscribeAppState as Subscribe } from './appState';

export const subscribeAppState: typeof Subscribe = listener => {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active' || state === 'inactive' || state === 'background') listener(state);
  });
  return () => subscription.remove();
};
