import NetInfo from '@react-native-community/netinfo';
import type { Connection, subscribeConnection as Subscribe } from './network';

// An iPhone would ask a server of Google's every minute what lies behind the connection, which nobody here wants to know.
NetInfo.configure({ reachabilityShouldRun: () => false });

const connection = (isConnected: boolean | null): Connection => {
  if (isConnected === null) return 'unknown';
  return isConnected ? 'connected' : 'disconnected';
};

export const subscribeConnection: typeof Subscribe = listener =>
  NetInfo.addEventListener(({ type, isConnected }) => {
    // Android answers so until it has looked: that is no word about the connection.
    if (type !== 'unknown') listener(connection(isConnected));
  });
