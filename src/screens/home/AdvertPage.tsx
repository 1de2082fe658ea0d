import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';

interface AdvertPageProps {
  picture?: string;
  onFollow: () => void;
  /** Without it the donor can't close the advert. */
  onClose?: () => void;
  /** Under the bar with the close button. */
  children?: ReactNode;
}

/** A picture over the whole screen; a tap follows its link. */
export function AdvertPage({ picture, onFollow, onClose, children }: AdvertPageProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor="Black">
      <FocusAwareStatusBar barStyle="light-content" />
      <Touch
        label={appStrings.campain.DonateNow}
        pressedOpacity={0.85}
        style={StyleSheet.absoluteFill}
        onPress={onFollow}
      >
        <Image
          source={picture}
          contentFit="cover"
          transition={200}
          style={StyleSheet.absoluteFill}
          accessible={false}
        />
      </Touch>
      <Box pointerEvents="box-none" style={{ paddingTop: top }}>
        <Box height={52} justifyContent="center" pointerEvents="box-none">
          {onClose && (
            <Touch
              label={appStrings.kit.close}
              width={64}
              height={44}
              alignItems="center"
              justifyContent="center"
              onPress={onClose}
            >
              <Icon name="close" size={20} color="White" />
            </Touch>
          )}
        </Box>
        {children}
      </Box>
    </Box>
  );
}
