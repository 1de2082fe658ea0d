import { useRef, useState } from 'react';
import { DonateButton } from '../../components/DonateButton';
import { useForm } from '../../components/form/useForm';
import { RisingSheet } from '../../components/giving/RisingSheet';
import { TotalCard, TotalRow } from '../../components/giving/TotalCard';
import { LocateButton } from '../../components/map/LocateButton';
import { PIN_HEIGHT, Pin } from '../../components/map/markers';
import { BusyCover } from '../../components/page/BusyCover';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { orderCollector } from '../../domain/checkout/collectors';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useAnnounced } from '../../hooks/useAnnounced';
import { useIsLate } from '../../hooks/useIsLate';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { appStrings } from '../../localization/strings';
import { addressAt } from '../../platform/map/addresses';
import { MapView } from '../../platform/map/MapView';
import type { Place, View } from '../../platform/map/place';
import type { Id } from '../../services/records/replies';
import { isSignedIn } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { AddressSearch } from './AddressSearch';
import { type CollectedAmounts, CollectedDetails } from './CollectedDetails';
import { useOwnPlace } from './useOwnPlace';

interface HomeCollectorProps extends CollectedAmounts {
  /** What is to be collected, or the least that a collector comes for. */
  amount?: number;
  /** There is a basket to tell about. */
  withDetails?: boolean;
  ids?: Id;
}

const start = { latitude: 25.2914363, longitude: 51.5270993, zoom: 13.3 };
/** Near enough to tap one's own street. */
const CLOSE = 14.5;
const SHEET_DELAY = 2000;

/** A donor who pays in cash or by cheque shows on the map where somebody is to come. */
export default function HomeCollector({ amount = 0, withDetails = false, ...amounts }: HomeCollectorProps) {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useNavigation();
  const isDonor = useAppSelector(isSignedIn);
  const [view, setView] = useState<View>(start);
  const { CartStrings, addToBasket, places } = appStrings;
  const form = useForm({
    initial: { place: undefined as Place | undefined },
    rules: { place: place => (place ? undefined : places.choosePlace) },
    async send({ place }) {
      if (!isDonor) navigate('LoginMainPage', { isSkip: false, navigateToCurrentScreenAfterAuthSuccess: true });
      else if (place) await dispatch(orderCollector('M', place.longitude, place.latitude));
    },
  });
  const { value: place, onChange: choose, fault } = form.field('place');
  const isReady = useIsLate(SHEET_DELAY);
  useScreenVisit('Home Collector');
  useUnrecorded();

  /** What was chosen when the donor last asked for their own place. */
  const before = useRef<Place>(undefined);
  const { here, locate } = useOwnPlace(({ place: own, isRough }, isAsked) => {
    // Late news of where the donor is must not undo a choice.
    if (place !== before.current) return;
    if (!isRough) choose(own);
    setView({ ...own, zoom: isAsked && !isRough ? CLOSE : 11.7 });
  });

  return (
    <LightPage>
      <MapView
        label={places.map}
        view={view}
        here={here}
        onPress={choose}
        markers={place && [{ id: 'home', place, label: CartStrings.myLocation, picture: <Pin />, height: PIN_HEIGHT }]}
      />
      <Header backgroundColor="White" onBack={goBack} title={CartStrings.setYourAddress} />
      <Box marginTop="m" gap="m" pointerEvents="box-none">
        <AddressSearch
          onPick={address => {
            choose(address.place);
            setView({ ...address.place, zoom: CLOSE });
          }}
        />
        <Box alignSelf="flex-end" marginHorizontal="m">
          <LocateButton
            onPress={() => {
              before.current = place;
              locate();
            }}
          />
        </Box>
      </Box>
      <RisingSheet
        isOpen={isReady && amount !== 0}
        panel={withDetails && <CollectedDetails amount={amount} {...amounts} />}
      >
        <TotalCard>
          <TotalRow title={withDetails ? addToBasket.totalDonation : addToBasket.minAmount} amount={amount} />
        </TotalCard>
        {place ? <Destination place={place} /> : <Hint text={places.choosePlace} isUrgent={Boolean(fault)} />}
        <Doubt />
        <DonateButton text={{ title: CartStrings.orderCollector }} onPress={form.send} />
      </RisingSheet>
      {form.isBusy && <BusyCover />}
    </LightPage>
  );
}

function Hint({ text, isUrgent }: { text: string; isUrgent: boolean }) {
  useAnnounced(isUrgent && text);
  return (
    <Text variant="bodyRegular" color={isUrgent ? 'ErrorText' : 'Muted'} role={isUrgent ? 'alert' : undefined}>
      {text}
    </Text>
  );
}

/** The chosen place as people call it. */
function Destination({ place }: { place: Place }) {
  const { collectorComesTo, chosenPlace } = appStrings.places;
  const address = useLoaded(() => addressAt(place), { identity: `${place.latitude} ${place.longitude}` });
  return (
    <Box aria-live="polite">
      <Text variant="Caption_1_Regular" color="Muted">
        {collectorComesTo}
      </Text>
      <Text variant="bodyMeduim" numberOfLines={2}>
        {address.state === 'waiting' ? '…' : (address.data ?? chosenPlace)}
      </Text>
    </Box>
  );
}

/** The last order got no answer: it may stand all the same. */
function Doubt() {
  const isUnsure = useAppSelector(({ collectors }) => collectors.isUnsure);
  useAnnounced(isUnsure && appStrings.places.unsureOrder);
  return isUnsure ? (
    <Box backgroundColor="Additional_4_Light" borderRadius="m" padding="s" role="alert">
      <Text variant="bodyRegular">{appStrings.places.unsureOrder}</Text>
    </Box>
  ) : null;
}
