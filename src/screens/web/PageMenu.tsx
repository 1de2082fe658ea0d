/*
 * Lays a small menu over the whole screen: the history buttons on top, then one row for each
 * entry. The open state belongs to the parent, so a press outside the menu, a close request from
 * the layer and a chosen entry all go through `onClose`. What the rows do comes from the page's
 * actions.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pause } from '../../components/motion/Pause';
import { AppLayer } from '../../components/sheet/AppLayer';
import { Touch } from '../../components/Touch';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { HistoryButtons } from './HistoryButtons';
import type { PageActions } from './usePage';

interface PageMenuProps {
  isOpen: boolean;
  onClose(): void;
  actions: PageActions;
}

/** Android's menu of the page in front. Its first row acts and leaves the menu open. */
export function PageMenu({ isOpen, onClose, actions }: PageMenuProps) {
  const { top } = useSafeAreaInsets();
  // `as const` keeps each pair a tuple, so `text` and `act` have their own types below. The text
  // is also the row's key, so no two entries may read the same.
  const entries = [
    [legacyStrings.refresh, actions.refresh],
    [legacyStrings.openInchrome, actions.openOutside],
    [legacyStrings.copyLink, actions.copyLink],
    [legacyStrings.share, actions.share],
  ] as const;
  // The full-size Pressable comes before the menu's box, so the box lies above it and a press on
  // the menu doesn't count as one outside.
  return (
    <AppLayer aria-label={appStrings.kit.menu} visible={isOpen} animationType="fade" onRequestClose={onClose}>
      <Box flex={1}>
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onClose}
          accessibilityRole="button"
          accessibilityLabel={appStrings.kit.close}
        />
        <Box
          position="absolute"
          end={12}
          minWidth={150}
          borderRadius="card"
          backgroundColor="White"
          style={{ top: top + 48, boxShadow: shadows.raised }}
        >
          <HistoryButtons actions={actions} />
          {entries.map(([text, act]) => (
            <Touch
              key={text}
              accessibilityRole="menuitem"
              onPress={() => {
                // Closing comes first, so the menu goes away even if the action throws, and isn't
                // left open under the share sheet.
                onClose();
                act();
              }}
              minHeight={44}
              justifyContent="center"
              paddingHorizontal="m"
              borderTopWidth={1}
              borderColor="LightStrock"
            >
              <Text variant="bodyRegular">{text}</Text>
            </Touch>
          ))}
        </Box>
        <Pause />
      </Box>
    </AppLayer>
  );
}
