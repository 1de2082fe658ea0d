import type { StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '../../assets/icons';
import type { ColorName } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { Toggle } from '../form/Toggle';
import { Icon } from '../Icon';
import { IconTile } from '../IconTile';
import { Touch } from '../Touch';

interface SettingsItemProps {
  title: string;
  /** Titles show in capitals unless this is set. */
  caseSensitive?: boolean;
  subtitle?: string;
  /** Stands before the title, on a ground of its own. */
  icon?: IconName;
  ground?: ColorName;
  ink?: ColorName;
  action?: () => void;
  /** The row is a switch: a press anywhere on it calls `switchAction`. */
  showSwitch?: boolean;
  switchState?: boolean;
  switchAction?: () => void;
  /** Nothing stands at the end of the row. */
  noIcon?: boolean;
  showTag?: boolean;
  tagTitle?: string;
  tagAction?: () => void;
  /** Of the box around the arrow or the switch. */
  switchContainer?: StyleProp<ViewStyle>;
}

export function SettingsItem({
  title,
  caseSensitive = false,
  subtitle,
  icon,
  ground = 'Primary_100',
  ink,
  action,
  showSwitch = false,
  switchState = false,
  switchAction,
  noIcon = false,
  showTag = false,
  tagTitle,
  tagAction,
  switchContainer,
}: SettingsItemProps) {
  const heading = caseSensitive ? title : title.toUpperCase();
  const onPress = showSwitch ? switchAction : action;
  return (
    <Touch
      flexDirection="row"
      alignItems="center"
      minHeight={56}
      paddingVertical="s"
      onPress={onPress}
      {...(showSwitch && { accessibilityRole: 'switch', 'aria-checked': switchState })}
      // A row that only tells is no control.
      {...(!onPress && { accessibilityRole: 'text', tabIndex: -1, pressedOpacity: 1 })}
    >
      {icon && <IconTile icon={icon} size={40} color={ink} backgroundColor={ground} marginEnd="m" />}
      <Box flex={1} marginEnd="s">
        <Text variant="bodyMeduim">{heading}</Text>
        {subtitle ? (
          <Text variant="Caption_1_Regular" marginTop="ss" color="Muted">
            {subtitle}
          </Text>
        ) : null}
      </Box>
      {showTag && (
        <Touch
          onPress={tagAction}
          minWidth={55}
          height={30}
          paddingHorizontal="s"
          marginEnd="s"
          alignItems="center"
          justifyContent="center"
          backgroundColor="Primary"
          style={{ borderRadius: 8 }}
        >
          <Text variant="Caption_1_Meduim" color="White">
            {tagTitle}
          </Text>
        </Touch>
      )}
      {!noIcon && (
        <Box style={switchContainer}>
          {showSwitch ? <Toggle isOn={switchState} /> : <Icon name="chevronForward" size={18} />}
        </Box>
      )}
    </Touch>
  );
}
