import type { ComponentProps } from 'react';
import type { IconName } from '../../assets/icons';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { type RecordingProperties, sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { Divider } from '../page/Divider';
import { BottomModal } from './BottomModal';
import { SheetRow } from './SheetRow';

interface MenuDetailsItem {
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

/** The sheet leaves first. */
const HEAD_START = 200;

const Entry = (row: ComponentProps<typeof SheetRow>) => <SheetRow accessibilityRole="menuitem" {...row} />;

/** The three-dots menu of a screen. */
export function MenuInsideModal({
  modalProps,
  dismiss,
  menuDetailsList = [],
  showGoHomeButton = false,
  uxCamTrackingParams = {},
}: MenuInsideModalProps) {
  const navigation = useNavigation();

  function choose(onPress: () => void) {
    dismiss();
    setTimeout(onPress, HEAD_START);
  }
  function goHome() {
    if (Object.keys(uxCamTrackingParams).length > 0)
      sessionRecording.logEvent('three_dots_menu_item_click', uxCamTrackingParams);
    navigation.navigate('Main');
  }

  return (
    <BottomModal {...modalProps}>
      <Box accessibilityRole="menu" paddingTop="l" paddingBottom="l">
        {menuDetailsList.map(({ menuIcon, menuTitle, onPress }) => (
          <Entry key={menuTitle} icon={menuIcon} text={menuTitle} onPress={() => choose(onPress)} />
        ))}
        {showGoHomeButton && (
          <>
            <Divider marginHorizontal="l" marginVertical="s" />
            <Entry icon="home" text={appStrings.componentsStrings.goToHomePage} onPress={goHome} />
          </>
        )}
      </Box>
    </BottomModal>
  );
}
