import { Modal, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touch } from '../../components/Touch';
import { appStrings, legacyStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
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
  const entries = [
    [legacyStrings.refresh, actions.refresh],
    [legacyStrings.openInchrome, actions.openOutside],
    [legacyStrings.copyLink, actions.copyLink],
    [legacyStrings.share, actions.share],
  ] as const;
  return (
    <Modal visible={isOpen} transparent animationType="fade" onRequestClose={onClose}>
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
          borderRadius="m"
          backgroundColor="White"
          style={[styles.panel, { top: top + 48 }]}
        >
          <HistoryButtons actions={actions} />
          {entries.map(([text, act]) => (
            <Touch
              key={text}
              accessibilityRole="menuitem"
              onPress={() => {
                onClose();
                act();
              }}
              minHeight={44}
              justifyContent="center"
              paddingHorizontal="m"
              borderTopWidth={1}
              borderColor="Natural_300"
            >
              <Text variant="bodyRegular">{text}</Text>
            </Touch>
          ))}
        </Box>
      </Box>
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: { boxShadow: '0 4px 20px rgba(0, 0, 0, 0.18)' },
});
