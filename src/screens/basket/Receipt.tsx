import { ScrollView } from 'react-native';
import { DonateButton } from '../../components/DonateButton';
import { Drawing } from '../../components/Drawing';
import { Icon } from '../../components/Icon';
import { Header } from '../../components/page/Header';
import { Heading } from '../../components/page/Heading';
import { LightPage } from '../../components/page/LightPage';
import { useFoot } from '../../components/page/useFoot';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { usePageMenu } from '../../components/sheet/Menu';
import { useToast } from '../../components/toast/toastContext';
import { WayCard } from '../../components/WayCard';
import { type InvoiceParams, totalOfReceipt } from '../../domain/checkout/receipt';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { InvoiceLine } from '../../services/records/payment';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { DashedLine } from './DashedLine';
import { InvoiceList } from './InvoiceList';
import { useReceipt } from './useReceipt';

const Thanks = ({ line }: { line: InvoiceLine | undefined }) => (
  <Box alignItems="center" paddingHorizontal="l">
    <Drawing name="given" width={150} />
    <Text variant="large_3_SemiBold" textAlign="center" marginTop="m">
      {line?.ThanksMessage1}
    </Text>
    <Text variant="title_3_Regular" textAlign="center" marginTop="s">
      {line?.ThanksMessage2}
    </Text>
  </Box>
);

function Lines({ lines }: { lines: readonly InvoiceLine[] }) {
  const { CartStrings, checkout } = appStrings;
  return (
    <Box gap="m" paddingHorizontal="l">
      <Box>
        <Heading>{CartStrings.donationReceipt}</Heading>
        <Text variant="bodyRegular" marginTop="ss" selectable>
          {CartStrings.receiptNo} : {lines[0]?.ReceiptNo}
        </Text>
      </Box>
      {lines.map((line, place) => (
        <InvoiceList
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a receipt never change
          key={place}
          amount={line.TotalAmount}
          paymentType={line.PaymentType}
          description={line.Description}
        />
      ))}
      {lines.length > 1 && (
        <Box flexDirection="row" justifyContent="space-between" alignItems="center">
          <Text variant="title_3_Meduim">{checkout.total}</Text>
          <Text variant="title_1_SemiBold">
            {amountWithCama(totalOfReceipt(lines))} <Text variant="bodyRegular">{CartStrings.qr}</Text>
          </Text>
        </Box>
      )}
    </Box>
  );
}

/** What has been given, in the charity's words. Every payment that went through ends here. */
export default function Receipt(params: InvoiceParams) {
  const receipt = useReceipt(params);
  const { navigate } = useNavigation();
  const { showToast } = useToast();
  useScreenVisit('Invoice');
  const paddingBottom = useFoot(24);
  const { CartStrings, Recommendation, checkout } = appStrings;

  const download = () => showToast({ type: 'info', message: CartStrings.downloadReceipt });
  const { button, menu } = usePageMenu([
    { icon: 'download', text: CartStrings.downloadInvoice, onPress: download },
    { icon: 'profile', text: CartStrings.goToProfilePage, onPress: () => navigate('profile') },
  ]);

  return (
    <LightPage>
      <Header title={CartStrings.invoice} buttons={[button]} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ flexGrow: 1, paddingBottom, gap: 24 }}>
        <WhenLoaded
          page={receipt}
          failure={{ title: checkout.noReceipt, text: checkout.noReceiptText, drawing: 'receiptPending' }}
        >
          {lines => (
            <>
              <Thanks line={lines[0]} />
              <DashedLine />
              <Lines lines={lines} />
            </>
          )}
        </WhenLoaded>
        {receipt.state === 'there' && (
          <Box paddingHorizontal="l">
            <WayCard
              icon="heart"
              title={Recommendation.donationsMayLike.trim()}
              onPress={() => navigate('Recommandation')}
            >
              <Icon name="chevronForward" size={20} />
            </WayCard>
          </Box>
        )}
        {/* Whoever doesn't want to wait for the receipt can go on all the same. */}
        <Box flexGrow={1} justifyContent="flex-end" paddingHorizontal="l">
          <DonateButton withBorder text={{ title: CartStrings.homePage }} onPress={() => navigate('Main')} />
        </Box>
      </ScrollView>
      {menu}
    </LightPage>
  );
}
