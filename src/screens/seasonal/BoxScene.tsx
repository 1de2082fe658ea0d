import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Shapes } from '../../components/Drawing';
import { Picture } from '../../components/Picture';
import { Touch } from '../../components/Touch';
import { pick } from '../../localization/pick';
import { isRTL } from '../../platform/layoutDirection';
import type { DonationIcon } from '../../services/records/catalogue';
import { byPlace } from '../../services/withoutNulls';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { spokenName } from './BoxNotice';
import type { BoxSkin } from './boxSkins';
import { ornaments } from './ornaments';
import { Textile } from './Textile';

/** The sky over the cloth, in which the tallest ornament stands. */
const SKY = 132;
const SCREEN = 375;

interface BoxSceneProps {
  skin: BoxSkin;
  /** One for each day; the place of a missing one stays empty. */
  boxes: readonly DonationIcon[];
  onPress: (box: DonationIcon) => void;
}

/** The season as a cloth on which its boxes stand, from the first day at the top to the last. */
export function BoxScene({ skin, boxes, onPress }: BoxSceneProps) {
  const { across, down } = skin;
  // `across` and `down` go by the window.
  useWindowDimensions();
  const size = across(skin.size);
  const end = down(skin.places.at(-1)?.top ?? 0) + size + 48;
  return (
    <Box height={end}>
      <View aria-hidden style={[StyleSheet.absoluteFill, !isRTL && styles.mirrored]}>
        <View style={{ marginTop: down(SKY) }}>
          <Textile bands={skin.cloth} height={end - down(SKY)} />
        </View>
        {skin.ornaments.map(({ name, top, width }) => (
          <View key={name} style={[styles.ornament, { top: down(top) }]}>
            <Shapes shapes={ornaments[name]} width={across(width)} />
          </View>
        ))}
      </View>
      <Box width={across(SCREEN)} alignSelf="center">
        {byPlace(boxes, skin.places).map(([box, { top, start }]) => (
          <Touch
            key={top}
            label={spokenName(box)}
            onPress={() => onPress(box)}
            style={[styles.box, { top: down(top), start: across(start), width: size, height: size }]}
          >
            <BoxFace key={box.ImagePath} box={box} />
          </Touch>
        ))}
      </Box>
    </Box>
  );
}

/** A plain box with its day, as in "21 Ramadan", until its own picture is there. */
function BoxFace({ box }: { box: DonationIcon }) {
  const [hasPicture, setHasPicture] = useState(false);
  return (
    <>
      {!hasPicture && (
        <Box style={styles.plain} alignItems="center" justifyContent="center" aria-hidden>
          <Text variant="large_1_SemiBold">{/\d+/.exec(pick(box, 'CategoryName') ?? '')?.[0]}</Text>
        </Box>
      )}
      <Picture
        source={box.ImagePath}
        contentFit="contain"
        onLoad={() => setHasPicture(true)}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  // The picture is drawn for Arabic, with its ornaments at the left. What is `left` there stands at the right on phones.
  ornament: { position: 'absolute', [isRTL ? 'end' : 'start']: 12 },
  box: { position: 'absolute' },
  plain: {
    flex: 1,
    margin: 12,
    borderRadius: 12,
    borderWidth: 4,
    borderColor: Colors.Tertiary04_300,
    backgroundColor: Colors.White,
  },
});
