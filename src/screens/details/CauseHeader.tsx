import type { Animated } from 'react-native';
import { PersonPicture } from '../../components/cause/PersonPicture';
import { CollapsingBar } from '../../components/page/CollapsingBar';
import { StretchingPicture } from '../../components/page/StretchingPicture';
import { headerShapes } from '../../components/page/scrollHeader';
import { useShare } from '../../components/share/useShare';
import { donationTypes } from '../../domain/common/kinds';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { pictureOf } from './cause';
import type { CauseOnPage } from './sections';

const shape = headerShapes.cause;
const isPerson = ({ kind }: CauseOnPage) => kind === donationTypes.sponsorship;

/** A drawing in place of the photograph of a sponsored person. */
const Portrait = ({ record, item }: CauseOnPage) => {
  const { person, background } = pictureOf(record, item.GenderShortForm);
  return (
    <Box flex={1} backgroundColor={background} alignItems="center" justifyContent="flex-end" paddingBottom="l">
      <PersonPicture name={person} size={210} />
    </Box>
  );
};

interface HeaderProps {
  cause: CauseOnPage;
  y: Animated.Value;
}

export const CausePicture = ({ cause, y }: HeaderProps) =>
  isPerson(cause) ? (
    <StretchingPicture y={y} shape={shape}>
      <Portrait {...cause} />
    </StretchingPicture>
  ) : (
    <StretchingPicture y={y} shape={shape} image={cause.record.ImageGallery?.[0]} />
  );

interface CauseBarProps extends HeaderProps {
  pageName: string;
  onOpenMenu: () => void;
}

/** Back, share, basket and menu over the picture. */
export function CauseBar({ cause, y, pageName, onOpenMenu }: CauseBarProps) {
  const { goBack, navigate } = useNavigation();
  const { share } = useShare();
  const number = useAppSelector(({ cart }) => cart.cartNumber);
  const told = (event: string, act: () => void) => () => {
    sessionRecording.logEvent(event, { pageName });
    act();
  };
  return (
    <CollapsingBar
      y={y}
      shape={shape}
      ink={isPerson(cause) ? 'Black' : 'White'}
      onBack={told('backbutton', goBack)}
      buttons={[
        { icon: 'share', label: appStrings.projects.share, onPress: () => void share({ item: cause.record }) },
        {
          icon: 'basket',
          label: appStrings.bottomTabBar.Cart,
          number,
          onPress: told('cart_icon_click', () => navigate('CartPage1')),
        },
        { icon: 'more', label: appStrings.kit.menu, onPress: told('three_dots_menu', onOpenMenu) },
      ]}
    />
  );
}
