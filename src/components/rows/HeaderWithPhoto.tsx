import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from '../../assets/icons';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Touch } from '../Touch';

interface HeaderWithPhotoProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Address of the item's picture. */
  image?: string | null;
  /** On the colour of sponsorships. */
  sponsrship?: boolean;
  /** Shows a cross in place of the arrow. */
  isCampaign?: boolean;
  /** Runs before the screen closes. */
  onPressClose?: () => void;
  rightIcon?: IconName;
  rightIconLabel?: string;
  rightIconOnPress?: () => void;
  /** Stands before `rightIcon`. */
  rightIcon1?: IconName;
  rightIcon1Label?: string;
  rightIcon1Pressed?: () => void;
}

/** The bar of the donation screens: the way back, and what the donation is for. */
export function HeaderWithPhoto({
  title = '',
  titleStyle,
  image,
  sponsrship = false,
  isCampaign = false,
  onPressClose,
  rightIcon,
  rightIconLabel,
  rightIconOnPress,
  rightIcon1,
  rightIcon1Label,
  rightIcon1Pressed,
}: HeaderWithPhotoProps) {
  const { top } = useSafeAreaInsets();
  const { goBack } = useNavigation();
  const leave = () => {
    onPressClose?.();
    goBack();
  };
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="m"
      backgroundColor={sponsrship ? 'PrimaryLight' : 'White'}
      style={{ height: 50 + top, paddingTop: top }}
    >
      <Touch label={isCampaign ? appStrings.kit.close : appStrings.kit.back} onPress={leave} {...target}>
        <Icon name={isCampaign ? 'close' : 'chevronBack'} size={22} />
      </Touch>
      {image ? <Image source={image} contentFit="cover" transition={150} style={styles.photo} aria-hidden /> : null}
      <Text
        variant="title_3_Meduim"
        flex={1}
        marginHorizontal="s"
        numberOfLines={1}
        accessibilityRole="header"
        style={titleStyle}
      >
        {title}
      </Text>
      {rightIcon1 && (
        <Touch label={rightIcon1Label} onPress={rightIcon1Pressed} {...target}>
          <Icon name={rightIcon1} />
        </Touch>
      )}
      {rightIcon && (
        <Touch label={rightIconLabel} onPress={rightIconOnPress} {...target}>
          <Icon name={rightIcon} />
        </Touch>
      )}
    </Box>
  );
}

const target = { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  photo: { width: 33, height: 33, borderRadius: 16.5, backgroundColor: Colors.Gray_3 },
});
