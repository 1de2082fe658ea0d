import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Money } from '../../components/Money';
import { Divider } from '../../components/page/Divider';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings, legacyStrings } from '../../localization/strings';
import type { DonorPayment } from '../../services/records/profile';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** One payment in full, as the list has brought it. */
export default function Payment({ item }: { item: DonorPayment }) {
  const { goBack } = useNavigation();
  const texts = legacyStrings;
  const rows = [
    [texts.donationDate, item.DateCreated],
    [texts.paymentMethod, item.PaymentTypeName],
    [texts.theFieldOfDonation, item.AppearAsLevel],
    [texts.country, item.CountryName],
    [appStrings.donorPages.receiptNumber, item.ReceiptNo],
  ] as const;
  return (
    <Box flex={1} backgroundColor="Background">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header onBack={goBack} title={texts.paymentDetails} backgroundColor="White" />
      <ScrollView contentContainerStyle={{ padding: 24 }}>
        <Box borderRadius="card" backgroundColor="White" paddingHorizontal="m" style={styles.card}>
          <Box alignItems="center" paddingVertical="l" gap="ss">
            <Text variant="bodyRegular" color="Muted">
              {texts.donationAmount}
            </Text>
            <Money amount={item.AmountQR} variant="large_2_SemiBold" small="title_3_Regular" color="Primary" />
          </Box>
          {rows.map(([label, value]) => (
            <Fragment key={label}>
              <Divider />
              <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" minHeight={60}>
                <Text variant="bodyRegular" color="Muted">
                  {label}
                </Text>
                <Text variant="bodyMeduim" flexShrink={1} paddingVertical="s">
                  {value}
                </Text>
              </Box>
            </Fragment>
          ))}
        </Box>
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({ card: { boxShadow: shadows.card } });
