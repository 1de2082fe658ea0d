/*
 * Lists the payments of a period with their total, narrowed by a tab. useReceipts holds the period
 * in force, the list and the total, and its load moves them to another period. The screen itself
 * keeps the chosen tab and a draft of the period, which follows each day picked in the sheet but
 * reaches the list only when the sheet is done. A pressed row hands its record to the details
 * page, which therefore has nothing to fetch.
 */
import { useState } from 'react';
import { Icon } from '../../components/Icon';
import { IconButton } from '../../components/IconButton';
import { CardRow, CardRowSkeletons } from '../../components/list/CardRow';
import { ListPage } from '../../components/list/ListPage';
import { Tabs } from '../../components/list/Tabs';
import { Money } from '../../components/Money';
import { Header } from '../../components/page/Header';
import { Heading } from '../../components/page/Heading';
import { LightPage } from '../../components/page/LightPage';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Skeleton } from '../../components/page/Skeleton';
import { useSheet } from '../../components/sheet/Sheet';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { DonorPayment } from '../../services/records/profile';
import { Box, Text } from '../../theme/kit';
import { type Period, writeDay } from './days';
import { PeriodSheet } from './PeriodSheet';
import { type ReceiptKind, useReceipts } from './useReceipts';

/**
 * Gives each kind the donorPages key of its empty message. The kinds double as the ids of the tabs
 * and as donorPages keys for their titles, and the order here is the order of the tabs. Thanks to
 * satisfies, the compiler asks for an entry for every ReceiptKind and still knows the exact keys.
 */
const kinds = {
  all: 'noneAtAll',
  sponsorships: 'noneForSponsored',
  projects: 'noneForProjects',
  contributions: 'noneForContributions',
} as const satisfies Record<ReceiptKind, keyof typeof appStrings.donorPages>;

/** Every payment of a period, and what it comes to. */
export default function Receipts() {
  const { goBack, navigate } = useNavigation();
  const [kind, setKind] = useState<ReceiptKind>('all');
  // The kind is an argument of the one hook, so a new tab changes what this call returns rather
  // than starting a second set of receipts.
  const { period, load, list, total } = useReceipts(kind);
  // The draft starts from the period in force at the first render and then goes its own way. With
  // 1 to 31 March loaded, picking 10 March as the start changes the sheet alone; the summary still
  // says 1 March until done is pressed. Closing the sheet doesn't reset the draft, so it opens
  // again on the days last picked.
  const [picked, setPicked] = useState(period);
  const sheet = useSheet();
  useScreenVisit('Donation History');

  const texts = appStrings.donorPages;
  // Object.keys is typed as plain strings, hence the cast. It keeps the order of writing, so "all"
  // comes first.
  const tabs = (Object.keys(kinds) as ReceiptKind[]).map(id => ({ id, title: texts[id] }));
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={texts.receipts} backgroundColor="White" />
      <ListPage
        list={list}
        header={<Summary period={period} total={total} isLoading={list.isLoading} onChoose={sheet.open} />}
        pinned={
          <Box backgroundColor="White">
            <Tabs tabs={tabs} selected={kind} onSelect={({ id }) => setKind(id)} />
          </Box>
        }
        skeleton={<CardRowSkeletons height={78} />}
        empty={<PictureMessage drawing="emptyList" title={texts[kinds[kind]]} />}
        renderRow={payment => (
          <PaymentRow payment={payment} onPress={() => navigate('DonorPaymentDetailsPage', { item: payment })} />
        )}
      />
      <PeriodSheet
        {...sheet.props}
        period={picked}
        onChange={setPicked}
        onDone={() => {
          // Closed before the load starts, which isn't awaited, so the sheet never stands in the
          // way while the receipts are fetched.
          sheet.close();
          void load(picked);
        }}
      />
    </LightPage>
  );
}

interface SummaryProps {
  period: Period;
  /** Nothing until it is known. */
  total?: number;
  /**
   * Matters only while there is no total; a known total stays on show during a load.
   */
  isLoading: boolean;
  onChoose(): void;
}

/**
 * The amount has three forms. An unknown total shows a skeleton while loading and an empty box of
 * the same height, 36, otherwise, so the caption below keeps its place. Any number is shown as
 * money: the test is against undefined, so a period that comes to 0 reads as 0 and not as unknown.
 */
const Summary = ({ period, total, isLoading, onChoose }: SummaryProps) => (
  <Box backgroundColor="White" paddingHorizontal="l" paddingVertical="s" gap="m">
    <Box flexDirection="row" alignItems="center">
      <Box flex={1} gap="ss">
        <Heading>{legacyStrings.detailsOfDonationForPeriod}</Heading>
        {/* Three texts: a line of digits alone would read from left to right in Arabic too. */}
        <Box flexDirection="row" gap="s">
          <PartOfPeriod text={writeDay(period.from, 'DD-MM-YYYY')} />
          <PartOfPeriod text="-" />
          <PartOfPeriod text={writeDay(period.to, 'DD-MM-YYYY')} />
        </Box>
      </Box>
      <IconButton
        icon="calendar"
        color="Primary"
        label={appStrings.donorPages.choosePeriod}
        onPress={onChoose}
        borderRadius="m"
        backgroundColor="Primary_100"
      />
    </Box>
    <Box
      flexDirection="row"
      alignItems="center"
      padding="xm"
      minHeight={110}
      borderRadius="card"
      backgroundColor="Primary"
    >
      <Box flex={1} gap="ss">
        {total === undefined ? (
          <Box height={36}>{isLoading && <Skeleton width={120} height={36} opacity={0.3} />}</Box>
        ) : (
          <Money amount={total} variant="large_2_SemiBold" color="White" small="title_3_Regular" />
        )}
        <Text variant="bodyRegular" color="White">
          {appStrings.donorPages.totalForPeriod}
        </Text>
      </Box>
      <Icon name="giveHand" size={48} color="Additional_1_Meduim" />
    </Box>
    <Heading>{appStrings.donorPages.receipts}</Heading>
  </Box>
);

const PartOfPeriod = ({ text }: { text: string }) => (
  <Text variant="bodyRegular" color="Muted">
    {text}
  </Text>
);

/**
 * Joins the date and the level with a dash and first drops whichever is empty, so no dash is left
 * hanging: a level of "Wells" reads as the date, " - " and "Wells", and without a level the date
 * stands alone.
 */
const PaymentRow = ({ payment, onPress }: { payment: DonorPayment; onPress(): void }) => (
  <CardRow onPress={onPress} marginHorizontal="l" marginTop="xs" padding="m">
    <Box flex={1} gap="ss">
      <Money amount={payment.AmountQR} variant="title_2_SemiBold" color="Primary" />
      <Text variant="bodyRegular" numberOfLines={2}>
        {[writeDay(payment.DonationDate, 'DD/MM/YYYY'), payment.AppearAsLevel].filter(Boolean).join(' - ')}
      </Text>
    </Box>
  </CardRow>
);
