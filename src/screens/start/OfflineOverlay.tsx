import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Drawing } from '../../components/Drawing';
import { appStrings } from '../../localization/strings';
import { hideLaunchScreen } from '../../platform/launchScreen';
import { type Connection, subscribeConnection } from '../../platform/network';
import { Box, Text } from '../../theme/kit';

function useConnection(): Connection {
  const [connection, setConnection] = useState<Connection>('connected');
  useEffect(() => subscribeConnection(setConnection), []);
  useEffect(() => {
    if (connection !== 'connected') hideLaunchScreen();
  }, [connection]);
  return connection;
}

/** Covers the app until the device is connected again; the screens beneath stay as they were. */
export function OfflineOverlay() {
  if (useConnection() === 'connected') return null;
  return (
    <Box
      role="alert"
      aria-modal
      backgroundColor="White"
      alignItems="center"
      justifyContent="center"
      padding="xl"
      style={[StyleSheet.absoluteFill, { zIndex: 1000 }]}
    >
      <Drawing name="failedToLoad" />
      <Text variant="title_2_SemiBold" textAlign="center" marginTop="l">
        {appStrings.start.offline}
      </Text>
      <Text variant="bodyRegular" textAlign="center" marginTop="s" style={{ color: '#525252' }}>
        {appStrings.start.offlineDesc}
      </Text>
    </Box>
  );
}
