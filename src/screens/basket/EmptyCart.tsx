import { ScrollView } from 'react-native';
import { PictureMessage } from '../../components/PictureMessage';
import { TrendBar } from '../../components/TrendBar';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { DashedLine } from './DashedLine';

/** An empty basket, and where to begin to fill it. */
export function EmptyCart() {
  const { navigate } = useNavigation();
  const { CartStrings } = appStrings;
  useScreenVisits('EmptyCart');
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: 24 }} showsVerticalScrollIndicator={false}>
      <PictureMessage
        drawing="emptyBasket"
        title={CartStrings.cartEmpty}
        text={CartStrings.ChooseDonation}
        button={{ title: CartStrings.MoreDonation, onPress: () => navigate('Main') }}
      />
      <DashedLine />
      <Box paddingTop="l" gap="m">
        <Text variant="title_2_SemiBold" marginHorizontal="l" accessibilityRole="header">
          {CartStrings.SuggestedDonations}
        </Text>
        <TrendBar />
      </Box>
    </ScrollView>
  );
}
