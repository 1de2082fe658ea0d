/*
 * Draws a pressable row of icon, title and forward arrow, filled or bordered by one flag.
 */
import type { IconName } from '../../assets/icons';
import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { Box, Text } from '../../theme/kit';

interface ButtonWithIconTextArrowProps {
  icon: IconName;
  title: string;
  /** White with a border, instead of filled. */
  withBorder?: boolean;
  onPress(): void;
}

/** A way into an account. */
export function ButtonWithIconTextArrow({ icon, title, withBorder = false, onPress }: ButtonWithIconTextArrowProps) {
  // Icon, title and arrow share this colour, which is the reverse of the background: Primary on
  // White with withBorder, White on Primary without. The border is drawn in both cases, so the two
  // kinds keep the same size.
  const ink = withBorder ? 'Primary' : 'White';
  return (
    <Touch
      flexDirection="row"
      alignItems="center"
      minHeight={56}
      padding="s"
      borderWidth={1}
      borderColor="Primary"
      backgroundColor={withBorder ? 'White' : 'Primary'}
      onPress={onPress}
      borderRadius="m"
    >
      <Box width={40} height={40} alignItems="center" justifyContent="center">
        <Icon name={icon} color={ink} />
      </Box>
      <Text variant="bodyMeduim" color={ink} flex={1} marginHorizontal="s">
        {title}
      </Text>
      <Box marginEnd="s">
        <Icon name="chevronForward" size={18} color={ink} />
      </Box>
    </Touch>
  );
}
