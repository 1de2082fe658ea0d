import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { IconName } from '../../assets/icons';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { textStart } from '../../platform/textStart';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { IconButton } from '../IconButton';
import { BarTitle, TopBar } from './TopBar';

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
  title,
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
  const { goBack } = useNavigation();
  const { close, back } = appStrings.kit;
  const leave = () => {
    onPressClose?.();
    goBack();
  };
  return (
    <TopBar
      side={0}
      backgroundColor={sponsrship ? 'PrimaryLight' : 'White'}
      start={<IconButton icon={isCampaign ? 'close' : 'arrowBack'} label={isCampaign ? close : back} onPress={leave} />}
      end={
        <>
          {rightIcon1 && <IconButton icon={rightIcon1} label={rightIcon1Label} onPress={rightIcon1Pressed} />}
          {rightIcon && <IconButton icon={rightIcon} label={rightIconLabel} onPress={rightIconOnPress} />}
        </>
      }
    >
      <Box flexDirection="row" alignItems="center" gap="s">
        {image && <Image source={image} contentFit="cover" transition={150} style={styles.photo} aria-hidden />}
        <BarTitle variant="title_3_Meduim" textAlign={textStart} flex={1} style={titleStyle}>
          {title}
        </BarTitle>
      </Box>
    </TopBar>
  );
}

const styles = StyleSheet.create({
  photo: { width: 32, height: 32, borderRadius: 16, backgroundColor: Colors.Gray_3 },
});
