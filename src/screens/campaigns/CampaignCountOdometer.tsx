/*
 * Draws a collected count as a row of black digit boxes, opposite the wanted count and its unit.
 * counterGroups splits the number into groups of digits; each digit gets a box, and a comma goes
 * before every group but the first.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { unitNameOf } from '../../domain/common/item';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { Colors } from '../../theme/colors';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { counterGroups } from './counter';

const Digit = ({ digit }: { digit: string }) => (
  <Box style={styles.box}>
    <Text variant="title_1_Meduim" color="White">
      {digit}
    </Text>
  </Box>
);

/**
 * The box is accessible as a whole, so a screen reader hears one number and not single digits. A
 * count of 1234 comes as the groups 001 and 234 and shows 001,234.
 */
const Counter = ({ count }: { count?: number }) => (
  <Box accessible accessibilityLabel={String(amountWithCama(count))} style={styles.counter}>
    {counterGroups(count).map((group, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place
      <Fragment key={place}>
        {place > 0 && <Text variant="title_1_Meduim">,</Text>}
        {group.map((digit, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place
          <Digit key={index} digit={digit} />
        ))}
      </Fragment>
    ))}
  </Box>
);

/**
 * Whatever is not a count is gathered in unit and goes to unitNameOf, so the two name fields must
 * keep the spelling that it takes.
 */
interface CampaignCountOdometerProps {
  Collected_Count?: number;
  CampaignTargetTotalCount?: number;
  UnitNameAR?: string;
  UnitNameEn?: string;
}

/** What has been collected as a counter, beside what is wanted. */
export const CampaignCountOdometer = ({
  Collected_Count,
  CampaignTargetTotalCount,
  ...unit
}: CampaignCountOdometerProps) => (
  <Box>
    <Text variant="Caption_1_Meduim" marginBottom="ss">
      {appStrings.campain.target}
    </Text>
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
      <Box>
        <Text variant="title_2_Meduim">{amountWithCama(CampaignTargetTotalCount)}</Text>
        <Text variant="Caption_2_Regular" color="Muted">
          {unitNameOf(unit)}
        </Text>
      </Box>
      <Counter count={Collected_Count} />
    </Box>
  </Box>
);

/**
 * In a right-to-left layout a plain row begins at the right; reversing it puts the first digit
 * back at the left. flexShrink lets the boxes of a long count become narrower than 30 points.
 */
const styles = StyleSheet.create({
  // Numbers read from left to right in Arabic, too.
  counter: { flexShrink: 1, flexDirection: isRTL ? 'row-reverse' : 'row', alignItems: 'flex-end', gap: 2 },
  box: {
    flexShrink: 1,
    width: 30,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.Black,
  },
});
