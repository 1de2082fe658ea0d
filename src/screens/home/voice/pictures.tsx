/*
 * Draws the four pictures of the voice guide out of plain boxes and icons, each on the same small
 * phone with the assistant's orb at its foot. They are illustrations only: nothing in them handles
 * a press. Sizes are fixed, and `StepPage` scales the whole picture to fit its disc. `Asking`
 * alone depends on the assistant's language, and it strips the quotation marks from the phrase
 * that the page's text shows with them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '../../../assets/icons';
import { IconTile } from '../../../components/IconTile';
import { Money } from '../../../components/Money';
import { Looping } from '../../../components/motion/Looping';
import type { Loop } from '../../../components/motion/loop';
import { appStrings } from '../../../localization/strings';
import { type ColorName, Colors } from '../../../theme/colors';
import { Box, Text } from '../../../theme/kit';
import { shadows } from '../../../theme/shadows';
import { Orb } from './Orb';

/** A phone that listens, with what it shows meanwhile. */
const Phone = ({ children }: { children?: ReactNode }) => (
  <Box style={styles.phone}>
    <Box width={56} height={6} alignSelf="center" backgroundColor="Gray_2" style={{ borderRadius: 3 }} />
    <Box flex={1} justifyContent="center" gap="s">
      {children}
    </Box>
    <Box alignItems="center">
      <Orb size={52} />
    </Box>
  </Box>
);

/**
 * With the wave's width of 90 this runs from 63 to 135 across. It starts smaller than the heart's
 * tile of 72 and ends fully transparent, so the jump back to the start isn't seen.
 */
const growing: Loop = { at: [0, 1], scale: [0.7, 1.5], opacity: [0.35, 0] };

/**
 * The wave comes first so that the tile is painted over it. It's positioned absolutely, so it
 * takes no room and both are centred on the same point.
 */
export const Listening = () => (
  <Phone>
    <Box height={130} alignItems="center" justifyContent="center">
      <Looping loop={growing} duration={2400} style={styles.wave} />
      <IconTile icon="heart" size={72} isRound filled backgroundColor="Primary_200" />
    </Box>
  </Phone>
);

/** The words in the language that the assistant listens for. */
export const Asking = ({ isEnglish }: { isEnglish: boolean }) => (
  <Phone>
    <Box padding="xs" backgroundColor="Secondary" borderRadius="card" borderBottomEndRadius="s">
      <Text variant="title_3_Meduim" color="White" textAlign="center">
        {appStrings.SiriOnboarding[isEnglish ? 'fromEn' : 'fromAr'].replaceAll("'", '')}
      </Text>
    </Box>
    <Box width={90} height={26} backgroundColor="Gray_3" borderRadius="card" borderBottomStartRadius="s" />
  </Phone>
);

/**
 * The widths are those of the grey bars that stand in for category names; they differ so that the
 * rows look like real text. The icon is also the row's key, so no icon may appear twice.
 */
const categories: [icon: IconName, color: ColorName, width: number][] = [
  ['drop', 'Additional_2', 76],
  ['heart', 'Primary', 58],
  ['document', 'Secondary', 88],
];

/**
 * The first row is outlined in the primary colour, as the one that is chosen.
 */
export const Choosing = () => (
  <Phone>
    {categories.map(([icon, color, width], at) => (
      <Box
        key={icon}
        flexDirection="row"
        alignItems="center"
        gap="s"
        padding="s"
        borderWidth={1}
        borderColor={at === 0 ? 'Primary' : 'Gray_2'}
        borderRadius="m"
      >
        <IconTile icon={icon} size={32} color={color} />
        <Box width={width} height={8} backgroundColor="Gray_2" style={{ borderRadius: 4 }} />
      </Box>
    ))}
  </Phone>
);

/**
 * The amount is a fixed example, and the minus and plus tiles don't change it.
 */
export const SettingAmount = () => (
  <Phone>
    <Money variant="large_2_SemiBold" small="title_3_Regular" amount={100} textAlign="center" />
    <Box flexDirection="row" justifyContent="center" gap="l">
      <IconTile icon="minus" size={36} isRound />
      <IconTile icon="plus" size={36} isRound />
    </Box>
  </Phone>
);

/**
 * The phone's height of 320 just fits the disc of 327 for which the pictures are drawn. Border and
 * padding count towards the width, so 152 of the 190 remain for what is inside. A change of size
 * here has to be weighed against `LARGEST_DISC` in `StepPage`.
 */
const styles = StyleSheet.create({
  phone: {
    width: 190,
    height: 320,
    padding: 14,
    borderWidth: 5,
    borderRadius: 34,
    borderColor: Colors.Secondary_700,
    backgroundColor: Colors.White,
    boxShadow: shadows.raised,
  },
  wave: { position: 'absolute', width: 90, height: 90, borderRadius: 45, backgroundColor: Colors.Additional_1 },
});
