/*
 * Lays out one payment as a card, the amount on top and the labelled details below. The payment
 * comes in whole as a prop and nothing is fetched here, so the page shows just what its caller
 * passed. The details are gathered as pairs first and then drawn in that order, each with a
 * divider above it.
 */
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { Money } from '../../components/Money';
import { Card, CardLine } from '../../components/page/Card';
import { Divider } from '../../components/page/Divider';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { DonorPayment } from '../../services/records/profile';
import { Box, Text } from '../../theme/kit';

/** One payment in full, as the list has brought it. */
export default function Payment({ item }: { item: DonorPayment }) {
  const { goBack } = useNavigation();
  const texts = legacyStrings;
  // Pairs of label and value: a further detail needs one more pair here and no change to the
  // markup. The label is also the React key of its line, so two labels must not have the same text
  // in any language.
  const rows = [
    [texts.donationDate, item.DateCreated],
    [texts.paymentMethod, item.PaymentTypeName],
    [texts.theFieldOfDonation, item.AppearAsLevel],
    [texts.country, item.CountryName],
    [appStrings.donorPages.receiptNumber, item.ReceiptNo],
  ] as const;
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={texts.paymentDetails} backgroundColor="White" />
      <ScrollView contentContainerStyle={{ padding: 24 }}>
        <Card>
          <Box alignItems="center" paddingTop="s" paddingBottom="l" gap="ss">
            <Text variant="bodyRegular" color="Muted">
              {texts.donationAmount}
            </Text>
            <Money amount={item.AmountQR} variant="large_2_SemiBold" small="title_3_Regular" color="Primary" />
          </Box>
          {rows.map(([label, value]) => (
            <Fragment key={label}>
              <Divider />
              <CardLine title={label} value={value} minHeight={60} />
            </Fragment>
          ))}
        </Card>
      </ScrollView>
    </LightPage>
  );
}
