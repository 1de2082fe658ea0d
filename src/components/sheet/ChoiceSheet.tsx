import type { ReactElement, ReactNode } from 'react';
import { FlatList } from 'react-native-gesture-handler';
import { windowSize } from '../../platform/windowSize';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Heading } from '../page/Heading';
import { Touch } from '../Touch';
import { SlideUpSheet } from './SlideUpSheet';

interface ChoiceSheetProps<Row> {
  isVisible: boolean;
  title: string;
  rows: readonly Row[];
  label: (row: Row) => string;
  isPicked: (row: Row) => boolean;
  onPick: (row: Row) => void;
  onClose: () => void;
  /** Stands before a row's label. */
  picture?: (row: Row) => ReactElement;
  /** Between the title and the rows. */
  children?: ReactNode;
  /** Takes the whole height whatever it holds, so that it keeps its place while the donor searches. */
  isTall?: boolean;
}

const TALLEST = windowSize.height - 120;

/** A list from which the donor picks one. */
export const ChoiceSheet = <Row,>({
  isVisible,
  title,
  rows,
  label,
  isPicked,
  onPick,
  onClose,
  picture,
  children,
  isTall = false,
}: ChoiceSheetProps<Row>) => {
  const pick = (row: Row) => {
    onClose();
    onPick(row);
  };
  return (
    <SlideUpSheet isVisible={isVisible} onClose={onClose}>
      <Box paddingTop="l" style={isTall ? { height: TALLEST } : { maxHeight: TALLEST }}>
        <Heading marginHorizontal="l" marginBottom="s">
          {title}
        </Heading>
        {children}
        <FlatList
          data={rows}
          keyExtractor={label}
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
    </SlideUpSheet>
  );
};
