/*
 * Draws a full-screen picture that is one large button, with an optional close button and the
 * caller's own content on top. It keeps no state and leaves both actions to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../components/IconButton';
import { Picture } from '../../components/Picture';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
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
  // Later children lie over earlier ones, so the header covers part of the picture. With
  // "box-none" the bar itself takes no touches: a tap beside the close button still reaches the
  // picture, while the button keeps its own.
  return (
    <Box flex={1} backgroundColor="Black">
      <FocusAwareStatusBar barStyle="light-content" />
      <Touch
        label={appStrings.campain.DonateNow}
        pressedOpacity={0.85}
        style={StyleSheet.absoluteFill}
        onPress={onFollow}
      >
        <Picture source={picture} contentFit="cover" transition={200} style={StyleSheet.absoluteFill} />
      </Touch>
      <Header
        pointerEvents="box-none"
        start={onClose && <IconButton icon="close" color="White" label={appStrings.kit.close} onPress={onClose} />}
      />
      {children}
    </Box>
  );
}
