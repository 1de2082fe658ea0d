/*
 * Shows a list of entries in a bottom sheet, with an optional last one that leads home. The
 * sheet's height is worked out from the number of entries before it is drawn, and the content
 * scrolls if it needs more room. A press on a listed entry goes through `choose`, which dismisses
 * the sheet first and runs the entry's action a little later.
 */
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native-gesture-handler';
import type { IconName } from '../assets/icons';
import { useNavigation } from '../hooks/useNavigation';
import { appStrings } from '../localization/strings';
import { type RecordingProperties, sessionRecording } from '../platform/sessionRecording';
import { Box, Text } from '../theme/kit';
import { BottomModal } from './BottomModal';
import { Icon } from './Icon';
import { Touch } from './Touch';

/**
 * The title also serves as the React key, so titles within one menu have to differ.
 */
export interface MenuDetailsItem {
  menuIcon: IconName;
  menuTitle: string;
  onPress: () => void;
}

interface MenuInsideModalProps {
  /** What `useBottomModal` gives for the sheet, and its `dismiss`. */
  modalProps: Pick<ComponentProps<typeof BottomModal>, 'ref'>;
  dismiss: () => void;
  menuDetailsList?: readonly MenuDetailsItem[];
  /** Adds a last entry that leads home. */
  showGoHomeButton?: boolean;
  /** What the session recording hears about that entry. */
  uxCamTrackingParams?: RecordingProperties;
}

const ENTRY = 26;
const HEAD_START = 200;

/**
 * Has to follow the paddings, gaps and entry height used below. Three entries with home give 156 +
 * 78 + 48 = 282; a single one without home gives 82 + 26 = 108.
 */
const heightOf = (entries: number, hasHome: boolean) =>
  (hasHome ? 156 : 82) + ENTRY * entries + (entries > 1 ? 16 * entries : 0);

const Entry = ({ menuIcon, menuTitle, onPress }: MenuDetailsItem) => (
  <Touch
    accessibilityRole="menuitem"
    onPress={onPress}
    pressedOpacity={1}
    flexDirection="row"
    alignItems="center"
    height={ENTRY}
    hitSlop={10}
  >
    <Icon name={menuIcon} size={ENTRY} />
    <Text variant="bodyMeduim" marginStart="m" numberOfLines={1} flex={1}>
      {menuTitle}
    </Text>
  </Touch>
);

/** The three-dots menu of a screen. */
export function MenuInsideModal({
  modalProps,
  dismiss,
  menuDetailsList = [],
  showGoHomeButton = false,
  uxCamTrackingParams = {},
}: MenuInsideModalProps) {
  const navigation = useNavigation();

  // The action waits 200 ms after `dismiss`. The timer isn't cancelled, so the action runs even if
  // the menu has been unmounted by then.
  function choose(onPress: () => void) {
    dismiss();
    setTimeout(onPress, HEAD_START);
  }
  function goHome() {
    // With the default empty object nothing is logged, and only the navigation happens.
    if (Object.keys(uxCamTrackingParams).length > 0)
      sessionRecording.logEvent('three_dots_menu_item_click', uxCamTrackingParams);
    navigation.navigate('Main');
  }

  return (
    <BottomModal {...modalProps} height={heightOf(menuDetailsList.length, showGoHomeButton)}>
      <ScrollView style={{ alignSelf: 'stretch' }} bounces={false} showsVerticalScrollIndicator={false}>
        <Box accessibilityRole="menu" paddingTop="l" paddingHorizontal="l" gap="l">
          {menuDetailsList.map(({ onPress, ...item }) => (
            <Entry key={item.menuTitle} {...item} onPress={() => choose(onPress)} />
          ))}
        </Box>
        {showGoHomeButton && (
          <Box paddingHorizontal="l">
            <Box height={1} backgroundColor="LightStrock" marginTop="xm" marginBottom="xm" />
            <Entry menuIcon="home" menuTitle={appStrings.componentsStrings.goToHomePage} onPress={goHome} />
          </Box>
        )}
      </ScrollView>
    </BottomModal>
  );
}
