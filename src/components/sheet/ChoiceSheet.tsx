import { type ReactElement, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { ListSearch } from '../form/ListSearch';
import { Icon } from '../Icon';
import { Heading } from '../page/Heading';
import { PictureMessage } from '../page/PictureMessage';
import { Touch } from '../Touch';
import { Sheet } from './Sheet';

interface ChoicesProps<Row> {
  /** All of them, unless `find` knows them. */
  rows?: readonly Row[];
  label: (row: Row) => string;
  isPicked: (row: Row) => boolean;
  onPick: (row: Row) => void;
  /** Stands before a row's label. */
  picture?: (row: Row) => ReactElement;
  /** The rows that fit what the donor looks for; without it there is no search. */
  find?: (text: string) => readonly Row[];
  /** Stands in the place of rows that aren't there yet. */
  missing?: ReactElement | false;
}

interface ChoiceSheetProps<Row> extends ChoicesProps<Row> {
  isOpen: boolean;
  title: string;
  onClose: () => void;
}

/** A list from which the donor picks one. */
export function ChoiceSheet<Row>({ isOpen, title, onClose, onPick, ...choices }: ChoiceSheetProps<Row>) {
  const tallest = useWindowDimensions().height - 120;
  return (
    <Sheet label={title} isOpen={isOpen} onClose={onClose}>
      {/* Keeps its place while the donor searches, however little is found. */}
      <Box paddingTop="l" style={choices.find ? { height: tallest } : { maxHeight: tallest }}>
        <Heading marginHorizontal="l" marginBottom="s">
          {title}
        </Heading>
        <Choices
          onPick={row => {
            onClose();
            onPick(row);
          }}
          {...choices}
        />
      </Box>
    </Sheet>
  );
}

/** A component of its own: nothing is sorted or found for a sheet that is closed. */
function Choices<Row>({ rows, label, isPicked, onPick, picture, find, missing }: ChoicesProps<Row>) {
  const [text, setText] = useState('');
  return (
    <>
      {find && <ListSearch text={text} onChangeText={setText} />}
      <FlatList
        data={find ? find(text) : rows}
        // Two choices may read alike.
        keyExtractor={(_row, place) => String(place)}
        ListEmptyComponent={
          missing || <PictureMessage drawing="noResults" title={appStrings.componentsStrings.noResultTitle} />
        }
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingBottom: 40 }}
        renderItem={({ item }) => (
          <Touch
            accessibilityRole="radio"
            aria-checked={isPicked(item)}
            label={label(item)}
            onPress={() => onPick(item)}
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
    </>
  );
}
