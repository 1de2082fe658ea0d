/*
 * Draws one wide button in several layouts, chosen from its flags on each render; it holds no
 * state and runs no timer. The title is centred between two equal spacers, unless a chevron or a
 * countdown needs the end of the row, in which case it moves to the start. Colours follow from
 * `withBorder`, `disabled` and the caller's own ground.
 */
import type { DimensionValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { textStart } from '../platform/textStart';
import { wholeWords } from '../platform/wholeWords';
import { Colors } from '../theme/colors';
import { Box, Text } from '../theme/kit';
import type { TextVariant } from '../theme/theme';
import { Icon } from './Icon';
import { LoadingSpinner } from './motion/LoadingSpinner';
import { Touch } from './Touch';

interface DonateButtonProps {
  onPress?: () => void;
  /** The height is the least: texts may be enlarged. */
  dimension?: { height: DimensionValue; width?: DimensionValue };
  text?: { title?: string; textVariant?: TextVariant; textStyle?: StyleProp<TextStyle> };
  /** White with a border, instead of filled. */
  withBorder?: boolean;
  iconForward?: boolean;
  /**
   * Replaces the ground of both the filled and the bordered look, but not the gray of a disabled
   * button.
   */
  backgroundStyleColor?: string;
  /**
   * Comes after the button's own size and ground and can override them. The disabled gray comes
   * later still, so it always shows.
   */
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** For a moment, without showing it. */
  takesNoPress?: boolean;
  /** Work runs: the button keeps its colour and takes no press. */
  loading?: boolean;
  /** While disabled, shows the seconds until a new code may be asked for. */
  showActivationCodeTimer?: boolean;
  /**
   * Drawn as it is given: the parent has to pass a new value for every tick.
   */
  activationCodeTimer?: number | string;
  /**
   * Falls back to the title. That works because parameter defaults are evaluated from left to
   * right, and `text` is taken apart earlier.
   */
  accessibilityLabel?: string;
}

/** Of every button that leads on. */
export const BUTTON_HEIGHT = 48;

/** The main button: donate, go on, sign in. */
export function DonateButton({
  onPress,
  dimension: { height, width } = { height: BUTTON_HEIGHT },
  text: { title, textVariant = 'bodyMeduim', textStyle } = {},
  withBorder = false,
  iconForward = false,
  backgroundStyleColor,
  style,
  disabled = false,
  takesNoPress = false,
  loading = false,
  showActivationCodeTimer = false,
  activationCodeTimer,
  accessibilityLabel = title,
}: DonateButtonProps) {
  // An enabled button hides the timer even when `showActivationCodeTimer` is set.
  const countsDown = showActivationCodeTimer && disabled;
  // Decides the spacers, the margins and the text alignment together. While loading, the spinner
  // sits inside the end spacer, so a centred title doesn't shift.
  const isCentred = !countsDown && !iconForward;
  // A disabled bordered button has a gray ground, so it needs white ink like a filled one.
  const ink = withBorder && !disabled ? 'Primary' : 'White';
  const face = backgroundStyleColor ?? (withBorder ? Colors.White : Colors.Primary);
  return (
    <Touch
      label={accessibilityLabel}
      onPress={onPress}
      disabled={disabled || takesNoPress || loading}
      aria-busy={loading || undefined}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      borderRadius="m"
      borderColor={disabled ? 'Gray_1' : 'Primary'}
      borderWidth={withBorder ? 1 : 0}
      style={[
        wholeWords,
        { minHeight: height, width, backgroundColor: face },
        style,
        disabled && { backgroundColor: Colors.Gray_1 },
      ]}
    >
      {isCentred && <Box flex={1} />}
      <Box
        flexDirection="row"
        alignItems="center"
        flexShrink={1}
        flexGrow={iconForward ? 1 : 0}
        marginHorizontal={isCentred ? 's' : 'xm'}
      >
        <Text
          variant={textVariant}
          color={ink}
          textAlign={isCentred ? 'center' : textStart}
          numberOfLines={2}
          adjustsFontSizeToFit
          flexShrink={1}
          style={textStyle}
        >
          {title}
        </Text>
        {iconForward && (
          <Box flexGrow={1} alignItems="flex-end">
            <Icon name="chevronForward" size={18} color={ink} />
          </Box>
        )}
      </Box>
      {loading ? (
        <Box flex={isCentred ? 1 : undefined} alignItems="flex-end">
          <LoadingSpinner color={ink} />
        </Box>
      ) : (
        isCentred && <Box flex={1} />
      )}
      {countsDown && (
        <Text variant="bodyRegular" color="White" marginHorizontal="xm">
          {activationCodeTimer}
        </Text>
      )}
    </Touch>
  );
}
