import { useEffect, useState } from 'react';
import { Keyboard, ScrollView } from 'react-native';
import { Icon } from '../../components/Icon';
import { IconButton } from '../../components/IconButton';
import { LoadingSpinner } from '../../components/motion/LoadingSpinner';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { Touch } from '../../components/Touch';
import { useAnnounced } from '../../hooks/useAnnounced';
import { useLoaded } from '../../hooks/useLoaded';
import { appStrings } from '../../localization/strings';
import { type Address, findAddresses } from '../../platform/map/addresses';
import { Box, Text, TextInput } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** A phone's maker answers only so many questions: it is asked once the donor pauses. */
const PAUSE = 400;

/** Finds a place on the map by its name. */
export function AddressSearch({ onPick }: { onPick: (address: Address) => void }) {
  const [text, setText] = useState('');
  const [wanted, setWanted] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setWanted(text.trim()), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);
  const { searchAddress } = appStrings.places;

  return (
    <Box marginHorizontal="m" backgroundColor="White" borderRadius="card" style={{ boxShadow: shadows.raised }}>
      <Box flexDirection="row" alignItems="center" height={48} paddingStart="s">
        <Icon name="search" size={20} />
        <TextInput
          role="searchbox"
          accessibilityLabel={searchAddress}
          placeholder={searchAddress}
          value={text}
          onChangeText={setText}
          returnKeyType="search"
          style={{ flex: 1, alignSelf: 'stretch', marginHorizontal: 8 }}
        />
        {text !== '' && <IconButton icon="close" size={18} label={appStrings.kit.clear} onPress={() => setText('')} />}
      </Box>
      {wanted !== '' && text !== '' && (
        <Found
          text={wanted}
          onPick={address => {
            // It would hide the rest of the page.
            Keyboard.dismiss();
            setText('');
            onPick(address);
          }}
        />
      )}
    </Box>
  );
}

function Found({ text, onPick }: { text: string; onPick: (address: Address) => void }) {
  const addresses = useLoaded(() => findAddresses(text), { identity: text });
  useAnnounced(addresses.data?.length === 0 && appStrings.places.noSuchAddress);
  if (addresses.state === 'waiting')
    return (
      <Box padding="m">
        <LoadingSpinner />
      </Box>
    );
  if (!addresses.data) return <FailedToLoad isPart text={appStrings.places.noAddresses} onRetry={addresses.again} />;
  if (addresses.data.length === 0)
    return (
      <Text variant="bodyRegular" color="Muted" padding="m" role="status">
        {appStrings.places.noSuchAddress}
      </Text>
    );
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={{ maxHeight: 264 }}>
      {addresses.data.map(address => (
        <Touch
          key={`${address.place.latitude} ${address.place.longitude}`}
          onPress={() => onPick(address)}
          flexDirection="row"
          alignItems="center"
          gap="s"
          minHeight={48}
          paddingHorizontal="s"
        >
          <Icon name="pin" size={20} color="Primary" />
          <Text variant="bodyRegular" numberOfLines={1} flex={1}>
            {address.text}
          </Text>
        </Touch>
      ))}
    </ScrollView>
  );
}
