import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DonateButton } from '../../components/DonateButton';
import { Drawing } from '../../components/Drawing';
import { Money } from '../../components/Money';
import { DetailPage } from '../../components/page/DetailPage';
import { Divider } from '../../components/page/Divider';
import { FootBar } from '../../components/page/FootBar';
import { Heading } from '../../components/page/Heading';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { fetchGiftDetails, personIn, type Recipient } from '../../domain/giving/gifts';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { GiftDetailsRecord } from '../../services/records/gifts';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { Person } from './Person';

const Wrapping = () => (
  <LinearGradient
    colors={[Colors.Primary_200, Colors.Additional_4_Light]}
    style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 32 }]}
  >
    <Drawing name="noGifts" width={220} />
  </LinearGradient>
);

const Fact = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box padding="m" gap="ss">
    <Text variant="bodyRegular" color="Muted">
      {title}
    </Text>
    {children}
  </Box>
);

interface EarlierGiftProps {
  giftId: Id;
  openFromPopup?: number;
  /** Of a gift that the donor has sent. Any other has come to the donor. */
  receiver?: Recipient;
}

interface GiftProps extends Pick<EarlierGiftProps, 'receiver'> {
  gift: GiftDetailsRecord;
}

function Gift({ gift, receiver }: GiftProps) {
  const { goBack, navigate } = useNavigation();
  const sender = personIn(gift.DonorName, gift.DonorCountryCode, gift.DonorMobileNumber);
  const to = receiver ? { ...receiver, Message: gift.Message } : sender;
  return (
    <DetailPage
      head="donation"
      drawing={<Wrapping />}
      title={appStrings.addToBasket.giftDetails}
      onBack={goBack}
      foot={
        <FootBar>
          <DonateButton
            text={{ title: legacyStrings.sendHimGift }}
            onPress={() => navigate('Gift', { isResendGift: true, to })}
          />
        </FootBar>
      }
    >
      <Box paddingHorizontal="l" gap="l">
        <Box gap="ss">
          <Person title={legacyStrings.senderGiftdetails} person={sender} />
          <Text variant="Caption_1_Regular" color="Muted">
            {gift.GiftedDate}
          </Text>
        </Box>
        {receiver && <Person title={legacyStrings.senderData} person={receiver} />}
        {gift.Message ? (
          <Box gap="s">
            <Heading>{legacyStrings.senderMessage}</Heading>
            <Text variant="title_3_Regular">{gift.Message}</Text>
          </Box>
        ) : null}
        <Divider />
        <Box gap="s">
          <Heading>{legacyStrings.paymentDetails}</Heading>
          {!receiver && <Text variant="bodyRegular">{legacyStrings.donationGiftDetails}</Text>}
        </Box>
        <Box borderWidth={1} borderColor="Gray_2" borderRadius="card">
          {!gift.HideAmount && (
            <>
              <Fact title={legacyStrings.giftAmount}>
                <Money amount={gift.Amount} variant="title_2_SemiBold" color="Primary" />
              </Fact>
              <Divider />
            </>
          )}
          <Fact title={legacyStrings.theFieldOfDonation}>
            <Text variant="title_3_SemiBold" color="Primary">
              {gift.DonationName}
            </Text>
          </Fact>
        </Box>
      </Box>
    </DetailPage>
  );
}

/** One gift in full, received or sent, with the way to give to the other side of it. */
export default function EarlierGift({ giftId, openFromPopup = 0, receiver }: EarlierGiftProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const gift = useLoaded(async () => (await dispatch(fetchGiftDetails(giftId, openFromPopup)))?.data.Data);
  useScreenVisit('MyGiftDetails');
  useUnrecorded();
  return (
    <WhenLoaded page={gift} onBack={goBack}>
      {found => <Gift gift={found} receiver={receiver} />}
    </WhenLoaded>
  );
}
