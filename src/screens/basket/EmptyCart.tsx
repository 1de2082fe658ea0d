import { ScrollView } from 'react-native';
import { Heading } from '../../components/page/Heading';
import { PictureMessage } from '../../components/page/PictureMessage';
import { TrendBar } from '../../components/page/TrendBar';
import { useFoot } from '../../components/page/useFoot';
import { HOME_PATIENCE } from '../../domain/session/homeRequest';
import { useAppSelector } from '../../hooks/store';
import { useIsLate } from '../../hooks/useIsLate';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { shortcutsOf } from '../../store/selectors';
import { Box } from '../../theme/kit';
import { DashedLine } from './DashedLine';

/** An empty basket, and where to begin to fill it. */
export function EmptyCart() {
  const { navigate } = useNavigation();
  const { CartStrings } = appStrings;
  const paddingBottom = useFoot(24);
  const shortcuts = useAppSelector(shortcutsOf);
  // Until it is late, places are kept for shortcuts that may still come.
  const isLate = useIsLate(HOME_PATIENCE);
  const hasShortcuts = shortcuts ? shortcuts.length > 0 : !isLate;
  useScreenVisits('EmptyCart');
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom }} showsVerticalScrollIndicator={false}>
      <PictureMessage
        drawing="emptyBasket"
        title={CartStrings.cartEmpty}
        text={CartStrings.ChooseDonation}
        button={{ title: CartStrings.MoreDonation, onPress: () => navigate('Main') }}
      />
      {hasShortcuts && (
        <>
          <DashedLine />
          <Box paddingTop="l" gap="m">
            <Heading marginHorizontal="l">{CartStrings.SuggestedDonations}</Heading>
            <TrendBar />
          </Box>
        </>
      )}
    </ScrollView>
  );
}
