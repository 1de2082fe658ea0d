import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { IconButton } from '../IconButton';
import { type BarButton, Header } from '../page/Header';
import { Touch } from '../Touch';

interface ListHeaderProps {
  title: string;
  onBack: () => void;
  txtSearch?: string;
  onOpenSearch: () => void;
  /** Leaves the search. */
  onClearSearch?: () => void;
  buttons?: readonly BarButton[];
}

/** The bar over a list: its title, or what the donor searches for in it. */
export function ListHeader({ title, onBack, txtSearch, onOpenSearch, onClearSearch, buttons }: ListHeaderProps) {
  return (
    <Header
      backgroundColor="White"
      zIndex={1}
      side={txtSearch ? 44 : 88}
      onBack={onBack}
      start={!txtSearch && <IconButton icon="search" label={appStrings.projects.search} onPress={onOpenSearch} />}
      title={txtSearch ? undefined : title}
      buttons={buttons}
    >
      {txtSearch && <ActiveSearch text={txtSearch} onOpen={onOpenSearch} onClear={onClearSearch} />}
    </Header>
  );
}

const ActiveSearch = ({ text, onOpen, onClear }: { text: string; onOpen: () => void; onClear?: () => void }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    borderWidth={1}
    borderColor="Natural_200"
    backgroundColor="Natural_50"
    borderRadius="m"
  >
    <Touch
      label={text}
      onPress={onOpen}
      flex={1}
      minHeight={44}
      flexDirection="row"
      alignItems="center"
      paddingStart="xs"
    >
      <Icon name="search" size={16} />
      <Text variant="bodyRegular" numberOfLines={1} flex={1} marginStart="s">
        {text}
      </Text>
    </Touch>
    <IconButton icon="close" size={16} label={appStrings.kit.clear} onPress={onClear} />
  </Box>
);
