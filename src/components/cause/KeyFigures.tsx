/*
 * Shows those figures that `knownFigures` lets through, in a form that depends on how many remain.
 * None gives nothing, one gives a full line, and two or more give columns that scroll sideways
 * with a divider between neighbours. Both forms share `Value` for the number and `labelOf` for the
 * spoken text.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { type Figure, knownFigures } from '../../domain/common/figure';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Block } from '../page/Block';
import { SideScroll } from '../SideScroll';

/**
 * Screen readers get the whole figure as one phrase. Trimming removes the space left at the end
 * when the unit is empty.
 */
const labelOf = ({ title, number, unit }: Figure) => `${title}: ${number} ${unit}`.trim();

const Value = ({ number, unit }: Figure) => (
  <Text variant="title_3_Meduim">
    {number}
    {unit !== '' && <Text variant="Caption_1_Regular" color="Muted">{`  ${unit}`}</Text>}
  </Text>
);

const FigureColumn = (figure: Figure) => (
  <Box accessible accessibilityLabel={labelOf(figure)}>
    <Icon name={figure.icon} size={28} />
    <Text variant="Caption_1_Regular" marginTop="s" marginBottom="ss">
      {figure.title}
    </Text>
    <Value {...figure} />
  </Box>
);

const FigureLine = (figure: Figure) => (
  <Box accessible accessibilityLabel={labelOf(figure)} flexDirection="row" alignItems="center" gap="s">
    <Icon name={figure.icon} />
    <Text variant="bodyRegular" flex={1}>
      {figure.title}
    </Text>
    <Value {...figure} />
  </Box>
);

/** The figures that tell most, side by side; one alone has a line to itself. Nothing when none is known. */
export function KeyFigures({ figures }: { figures: readonly Figure[] }) {
  const known = knownFigures(figures);
  // The first two entries are enough to tell the three cases apart.
  const [first, second] = known;
  if (!first) return null;
  if (!second)
    return (
      <Block>
        <FigureLine {...first} />
      </Block>
    );
  // Titles serve as keys here, so two figures in one list must not share a title. `tabIndex` lets
  // a keyboard reach the row and scroll it.
  return (
    <Block isWide>
      <SideScroll tabIndex={0} contentContainerStyle={styles.row}>
        {known.map((figure, index) => (
          <Fragment key={figure.title}>
            {index > 0 && <Box width={1} height={84} backgroundColor="LightStrock" />}
            <FigureColumn {...figure} />
          </Fragment>
        ))}
      </SideScroll>
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 24, gap: 24 },
});
