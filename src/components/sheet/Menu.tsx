import { Fragment } from 'react';
import type { IconName } from '../../assets/icons';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { Divider } from '../page/Divider';
import type { BarButton } from '../page/Header';
import { Heading } from '../page/Heading';
import { Sheet, useSheet } from './Sheet';
import { SheetRow } from './SheetRow';

export interface MenuEntry {
  icon: IconName;
  text: string;
  onPress: () => void;
  /** Stands out, with a mark that it wants attention. */
  isUrgent?: boolean;
  /** How much waits behind it; 0 is not told. */
  count?: number;
}

interface MenuProps {
  isOpen: boolean;
  onClose: () => void;
  /** What it is about, where the page has several such menus. */
  title?: string;
  entries: readonly MenuEntry[];
  /** Leads home, below the others. */
  home?: () => void;
}

/** The sheet leaves first. */
const HEAD_START = 200;

/** What can be done with a page, or with one entry of a list. */
export function Menu({ isOpen, onClose, title, entries, home }: MenuProps) {
  function choose(onPress: () => void) {
    onClose();
    setTimeout(onPress, HEAD_START);
  }
  return (
    <Sheet label={title ?? appStrings.kit.menu} isPartOfPage isOpen={isOpen} onClose={onClose}>
      <Box accessibilityRole="menu" paddingVertical="l">
        {title && (
          <Heading marginHorizontal="l" marginBottom="s">
            {title}
          </Heading>
        )}
        {entries.map(({ onPress, ...entry }) => (
          <Fragment key={entry.text}>
            <SheetRow accessibilityRole="menuitem" {...entry} onPress={() => choose(onPress)} />
            {entry.isUrgent && <Divider />}
          </Fragment>
        ))}
        {home && (
          <>
            <Divider marginHorizontal="l" marginVertical="s" />
            <SheetRow
              accessibilityRole="menuitem"
              icon="home"
              text={appStrings.componentsStrings.goToHomePage}
              onPress={home}
            />
          </>
        )}
      </Box>
    </Sheet>
  );
}

/** The three dots of a page: their `button` for its header, and the `menu` that they open. */
export function usePageMenu(entries: readonly MenuEntry[], pageName?: string) {
  const { navigate } = useNavigation();
  const sheet = useSheet();
  const log = (event: string, properties?: object) => {
    if (pageName) sessionRecording.logEvent(event, { pageName, ...properties });
  };
  const button: BarButton = {
    icon: 'more',
    label: appStrings.kit.menu,
    onPress() {
      log('three_dots_menu');
      sheet.open();
    },
  };
  function goHome() {
    log('three_dots_menu_item_click', { itemName: appStrings.componentsStrings.goToHomePage });
    navigate('Main');
  }
  return { button, menu: <Menu {...sheet.props} entries={entries} home={goHome} /> };
}
