import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type Figure, knownFigures } from '../../donations/figure';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';

const FigureColumn = ({ icon, title, number, unit }: Figure) => (
  <Box accessible accessibilityLabel={`${title}: ${number} ${unit}`}>
    <Icon name={icon} size={28} />
    <Text variant="Caption_1_Regular" marginTop="s">
      {title}
    </Text>
    <Text variant="title_3_Meduim" marginTop="ss">
      {number}
      {unit !== '' && <Text variant="Caption_1_Regular" opacity={0.5}>{`  ${unit}`}</Text>}
    </Text>
  </Box>
);

/** The figures that tell most, side by side. Nothing when none is known. */
export function KeyFigures({ figures }: { figures: readonly Figure[] }) {
  const known = knownFigures(figures);
  if (known.length === 0) return null;
  return (
    <Box marginHorizontal="l" paddingVertical="l" borderTopWidth={1} borderBottomWidth={1} borderColor="LightStrock">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {known.map((figure, index) => (
          <Fragment key={figure.title}>
            {index > 0 && <Box width={1} height={84} backgroundColor="LightStrock" />}
            <FigureColumn {...figure} />
          </Fragment>
        ))}
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({
  // Figures leave the screen at its edge, not at the margin.
  strip: { marginHorizontal: -24 },
  row: { paddingHorizontal: 24, gap: 24 },
});
