import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { IconTile } from '../../components/IconTile';
import { ListPage } from '../../components/list/ListPage';
import { Tabs } from '../../components/list/Tabs';
import { Money } from '../../components/Money';
import { Picture } from '../../components/Picture';
import { Divider } from '../../components/page/Divider';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Skeleton } from '../../components/page/Skeleton';
import { Touch } from '../../components/Touch';
import { fectchDonorGiftSummary, personIn, type Recipient } from '../../domain/giving/gifts';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { usePages } from '../../hooks/usePages';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { controlName } from '../../localization/controlName';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { GiftSummaryRecord } from '../../services/records/gifts';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { Person } from './Person';

const PICTURE = 72;

interface CardProps {
  gift: GiftSummaryRecord;
  /** The other side of the gift: the donor can send something there. */
  person: Recipient;
  hasAmount: boolean;
  onOpen: () => void;
  children: ReactNode;
}

/** A gift in its list: what it was, how much and when, and a way to give to that person again. */
function Card({ gift, person, hasAmount, onOpen, children }: CardProps) {
  const { navigate } = useNavigation();
  return (
    <Box marginHorizontal="l" marginTop="m" borderWidth={1} borderColor="Gray_2" borderRadius="card" overflow="hidden">
      <Touch onPress={onOpen} padding="m" gap="xs">
        {children}
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          {hasAmount ? <Money amount={gift.Amount} variant="title_3_SemiBold" color="Primary" /> : <Box />}
          <Text variant="Caption_1_Regular" color="Muted">
            {gift.GiftedDate}
          </Text>
        </Box>
      </Touch>
      <Touch
        label={controlName(legacyStrings.sendHimGift, person.RecieverName)}
        onPress={() => navigate('SendGiftLandingPage', { to: person })}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap="s"
        minHeight={48}
        backgroundColor="Primary_100"
      >
        <Icon name="gift" size={20} color="Primary" />
        <Text variant="bodyMeduim" color="Primary">
          {legacyStrings.sendHimGift}
        </Text>
      </Touch>
    </Box>
  );
}

function Received({ gift }: { gift: GiftSummaryRecord }) {
  const { navigate } = useNavigation();
  const sender = personIn(gift.SenderName, gift.SenderCountryCode, gift.SenderMobileNumber);
  return (
    <Card
      gift={gift}
      person={sender}
      hasAmount={!gift.HideAmount && Boolean(gift.Amount)}
      onOpen={() => navigate('GiftDetails', { giftId: gift.GiftId, openFromPopup: 0 })}
    >
      <Box flexDirection="row" gap="m">
        <IconTile icon="gift" size={PICTURE} />
        <Person title={legacyStrings.senderGiftdetails} person={sender} />
      </Box>
    </Card>
  );
}

function Sent({ gift }: { gift: GiftSummaryRecord }) {
  const { navigate } = useNavigation();
  const receiver = personIn(gift.RecieverName, gift.RecieverCountryCode, gift.RecieverMobileNumber);
  return (
    <Card
      gift={gift}
      person={receiver}
      hasAmount
      onOpen={() => navigate('GiftDetails', { giftId: gift.GiftId, openFromPopup: 0, receiver })}
    >
      <Box flexDirection="row" gap="m">
        <Picture source={gift.ImageUrl} contentFit="cover" style={styles.picture} />
        <Box flex={1} gap="ss">
          <Text variant="title_3_SemiBold">{gift.DonationName}</Text>
          <Text variant="bodyRegular">{gift.AccountName}</Text>
          {gift.LicenseNumber ? (
            <Text variant="Caption_1_Regular" color="Muted">
              {`${legacyStrings.Licenses.trim()}: ${gift.LicenseNumber}`}
            </Text>
          ) : null}
        </Box>
      </Box>
      <Divider />
      <Person title={legacyStrings.senderData} person={receiver} />
    </Card>
  );
}

const waiting = (
  <Box paddingHorizontal="l">
    {[1, 2, 3].map(place => (
      <Skeleton key={place} height={180} radius={16} marginTop="m" />
    ))}
  </Box>
);

interface GiftRow {
  gift: GiftSummaryRecord;
  side: 'received' | 'sent';
}

const sides = { received: Received, sent: Sent };

/** What came to the donor as a gift, and what went out. */
export default function MyGifts() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useNavigation();
  const [side, setSide] = useState<GiftRow['side']>('received');
  const gifts = usePages<GiftRow>(async () => {
    const summary = (await dispatch(fectchDonorGiftSummary()))?.data;
    if (!summary) return undefined;
    return [
      ...(summary.RecievedGifts ?? []).map(gift => ({ gift, side: 'received' as const })),
      ...(summary.SentGifts ?? []).map(gift => ({ gift, side: 'sent' as const })),
    ];
  });
  const { noneReceived, noneReceivedText, noneSent, noneSentText } = appStrings.myGifts;
  const none =
    side === 'received' ? { title: noneReceived, text: noneReceivedText } : { title: noneSent, text: noneSentText };
  useScreenVisit('My Gifts');
  useUnrecorded();
  return (
    <LightPage>
      <Header onBack={goBack} title={legacyStrings.myGift} />
      <Tabs
        tabs={[
          { id: 'received', title: legacyStrings.RecievedGifts },
          { id: 'sent', title: legacyStrings.SentGifts },
        ]}
        selected={side}
        onSelect={({ id }) => setSide(id)}
      />
      <Box flex={1}>
        <ListPage
          key={side}
          list={{ ...gifts, rows: gifts.rows.filter(row => row.side === side) }}
          typeOf={row => row.side}
          renderRow={row => {
            const Row = sides[row.side];
            return <Row gift={row.gift} />;
          }}
          skeleton={waiting}
          empty={
            <PictureMessage
              drawing={side === 'received' ? 'noGifts' : 'growingGift'}
              {...none}
              button={{ title: legacyStrings.sendGift, onPress: () => navigate('SendGiftLandingPage') }}
            />
          }
        />
      </Box>
    </LightPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 4, backgroundColor: Colors.Gray_3 },
});
