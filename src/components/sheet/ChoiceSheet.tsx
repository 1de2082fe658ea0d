import { type ReactElement, useState } from 'react';
import { FlatList } from 'react-native-gesture-handler';
import { appStrings } from '../../localization/strings';
import { windowSize } from '../../platform/windowSize';
import { Box, Text } from '../../theme/kit';
import { ListSearch } from '../form/ListSearch';
import { Icon } from '../Icon';
import { Heading } from '../page/Heading';
import { PictureMessage } from '../page/PictureMessage';
import { Touch } from '../Touch';
import { Sheet } from './Sheet';

interface ChoiceSheetProps<Row> {
  isOpen: boolean;
  title: string;
  rows: readonly Row[];
  label: (row: Row) => string;
  isPicked: (row: Row) => boolean;
  onPick: (row: Row) => void;
  onClose: () => void;
  /** Stands before a row's label. */
  picture?: (row: Row) => ReactElement;
  /** The rows that fit what the donor looks for; without it there is no search. */
  find?: (text: string) => readonly Row[];
  /** Stands in the place of rows that aren't there yet. */
  missing?: ReactElement | false;
}

const TALLEST = windowSize.height - 120;

/** A list from which the donor picks one. */
export const ChoiceSheet = <Row,>({
  isOpen,
  title,
  rows,
  label,
  isPicked,
  onPick,
  onClose,
  picture,
  find,
  missing,
}: ChoiceSheetProps<Row>) => {
  const [text, setText] = useState('');
  const close = () => {
    onClose();
    setText('');
  };
  const pick = (row: Row) => {
    close();
    onPick(row);
  };
  return (
    <Sheet label={title} isOpen={isOpen} onClose={close}>
      {/* Keeps its place while the donor searches, however little is found. */}
      <Box paddingTop="l" style={find ? { height: TALLEST } : { maxHeight: TALLEST }}>
        <Heading marginHorizontal="l" marginBottom="s">
          {title}
        </Heading>
        {find && <ListSearch text={text} onChangeText={setText} />}
        <FlatList
          data={find ? find(text) : rows}
          keyExtractor={label}
          ListEmptyComponent={
            missing || <PictureMessage drawing="noResults" title={appStrings.componentsStrings.noResultTitle} />
          }
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: 40 }}
          renderItem={({ item }) => (
            <Touch
              accessibilityRole="radio"
              aria-checked={isPicked(item)}
              label={label(item)}
              onPress={() => pick(item)}
              flexDirection="row"
              alignItems="center"
              minHeight={52}
              paddingHorizontal="l"
              gap="xs"
            >
              {picture?.(item)}
              <Text variant={isPicked(item) ? 'title_3_Meduim' : 'title_3_Regular'} flex={1}>
                {label(item)}
              </Text>
              {isPicked(item) && <Icon name="check" size={22} color="Primary" />}
            </Touch>
          )}
        />
      </Box>
    </Sheet>
  );
};
