import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type Figure, knownFigures } from '../../domain/common/figure';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Block } from '../page/Block';

const FigureColumn = ({ icon, title, number, unit }: Figure) => (
  <Box accessible accessibilityLabel={`${title}: ${number} ${unit}`}>
    <Icon name={icon} size={28} />
    <Text variant="Caption_1_Regular" marginTop="s">
      {title}
    </Text>
    <Text variant="title_3_Meduim" marginTop="ss">
      {number}
      {unit !== '' && <Text variant="Caption_1_Regular" color="Muted">{`  ${unit}`}</Text>}
    </Text>
  </Box>
);

/** The figures that tell most, side by side. Nothing when none is known. */
export function KeyFigures({ figures }: { figures: readonly Figure[] }) {
  const known = knownFigures(figures);
  if (known.length === 0) return null;
  return (
    <Block isWide>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {known.map((figure, index) => (
          <Fragment key={figure.title}>
            {index > 0 && <Box width={1} height={84} backgroundColor="LightStrock" />}
            <FigureColumn {...figure} />
          </Fragment>
        ))}
      </ScrollView>
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 24, gap: 24 },
});
