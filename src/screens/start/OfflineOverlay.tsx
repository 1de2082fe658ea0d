/*
 * Follows the connection and lays a full-screen message over the app while it is anything but
 * connected. It navigates nowhere, so nothing has to be restored afterwards.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PictureMessage } from '../../components/page/PictureMessage';
import { appStrings } from '../../localization/strings';
import { hideLaunchScreen } from '../../platform/launchScreen';
import { type Connection, subscribeConnection } from '../../platform/network';
import { Box } from '../../theme/kit';

function useConnection(): Connection {
  // Assumes a connection until the first report, so that the message doesn't flash at the start.
  const [connection, setConnection] = useState<Connection>('connected');
  useEffect(() => subscribeConnection(setConnection), []);
  // The launch screen may still be up when the connection fails, and would hide the message.
  useEffect(() => {
    if (connection !== 'connected') hideLaunchScreen();
  }, [connection]);
  return connection;
}

/** Covers the app until the device is connected again; the screens beneath stay as they were. */
export function OfflineOverlay() {
  if (useConnection() === 'connected') return null;
  return (
    <Box aria-modal backgroundColor="White" style={[StyleSheet.absoluteFill, { zIndex: 1000 }]}>
      <PictureMessage drawing="offline" title={appStrings.start.offline} text={appStrings.start.offlineDesc} isNews />
    </Box>
  );
}
