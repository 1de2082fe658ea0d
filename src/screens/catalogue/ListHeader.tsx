import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from '../../assets/icons';

import { Icon } from '../../components/Icon';
import { IconWithBadge } from '../../components/IconWithBadge';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

interface ListHeaderProps {
  title: string;
  onBack: () => void;
  txtSearch?: string;
  onOpenSearch: () => void;
  /** Leaves the search. */
  onClearSearch: () => void;
  /** The buttons at the end, once there are countries to choose from. */
  tools?: { isCards: boolean; onToggleDesign: () => void; isFiltered: boolean; onOpenFilter: () => void };
}

/** The bar over a list: its title, or what the donor searches for in it. */
export function ListHeader({ title, onBack, txtSearch, onOpenSearch, onClearSearch, tools }: ListHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { kit } = appStrings;
  return (
    <Box backgroundColor="White" zIndex={1} style={{ paddingTop: top }}>
      <Box flexDirection="row" alignItems="center" height={50} paddingHorizontal="s">
        <Button icon="arrowBack" label={kit.back} onPress={onBack} />
        {txtSearch ? (
          <SearchChip text={txtSearch} onOpen={onOpenSearch} onClear={onClearSearch} />
        ) : (
          <>
            <Button icon="search" label={appStrings.projects.search} onPress={onOpenSearch} />
            <Text variant="title_2_Meduim" textAlign="center" numberOfLines={1} flex={1} accessibilityRole="header">
              {title}
            </Text>
          </>
        )}
        {tools ? (
          <>
            <Button
              icon={tools.isCards ? 'list' : 'cards'}
              label={tools.isCards ? kit.showAsList : kit.showAsCards}
              onPress={tools.onToggleDesign}
            />
            <Button
              icon="sliders"
              label={appStrings.componentsStrings.Filter}
              onPress={tools.onOpenFilter}
              isMarked={tools.isFiltered}
            />
          </>
        ) : (
          <Box width={80} />
        )}
      </Box>
    </Box>
  );
}

interface ButtonProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  isMarked?: boolean;
}

const Button = ({ icon, label, onPress, isMarked = false }: ButtonProps) => (
  <Touch label={label} onPress={onPress} width={40} height={40} alignItems="center" justifyContent="center">
    <IconWithBadge icon={icon} isNotificationHeader showActivityIndicator={isMarked} />
  </Touch>
);

const SearchChip = ({ text, onOpen, onClear }: { text: string; onOpen: () => void; onClear: () => void }) => (
  <Box
    flex={1}
    flexDirection="row"
    alignItems="center"
    height={38}
    marginHorizontal="ss"
    borderWidth={1}
    borderColor="Natural_200"
    backgroundColor="Natural_50"
    borderRadius="m"
  >
    <Touch label={text} onPress={onOpen} flex={1} height={38} flexDirection="row" alignItems="center" paddingStart="xs">
      <Icon name="search" size={16} />
      <Text variant="bodyRegular" numberOfLines={1} flex={1} marginStart="s">
        {text}
      </Text>
    </Touch>
    <Touch
      label={appStrings.kit.clear}
      onPress={onClear}
      width={38}
      height={38}
      alignItems="center"
      justifyContent="center"
    >
      <Icon name="close" size={16} />
    </Touch>
  </Box>
);
