import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CountryFlag } from '../../components/cause/CountryFlag';
import { DonateButton } from '../../components/DonateButton';
import { IconButton } from '../../components/IconButton';
import { Picture } from '../../components/Picture';
import { Skeleton } from '../../components/page/Skeleton';
import { SideScroll } from '../../components/SideScroll';
import { ShareSheet } from '../../components/share/ShareSheet';
import { TextButton } from '../../components/TextButton';
import { Surface, Touch } from '../../components/Touch';
import { loadCasesOf } from '../../domain/catalogue/cases';
import { donationTypes } from '../../domain/common/kinds';
import { useAppDispatch } from '../../hooks/store';
import { useAnnounced } from '../../hooks/useAnnounced';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { controlName } from '../../localization/controlName';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { AssistanceCase } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { amountsOf, flagOf, shared, titleOf } from './caseFacts';

const PICTURE = 80;

/** The people of one area who wait for help. */
export function CaseStrip({ area }: { area: Id }) {
  const dispatch = useAppDispatch();
  const [sharedCase, setSharedCase] = useState<AssistanceCase>();
  const [isSharing, setSharing] = useState(false);
  const cases = useLoaded(() => dispatch(loadCasesOf(area)), { identity: String(area) });
  const { allHelped, noCases } = appStrings.places;

  if (cases.state !== 'there')
    return cases.state === 'waiting' ? (
      <WaitingCard />
    ) : (
      <Message text={noCases}>
        <TextButton title={appStrings.kit.reload} icon="refresh" onPress={cases.again} />
      </Message>
    );
  if (cases.data.length === 0) return <Message text={allHelped} />;
  return (
    <>
      <SideScroll contentContainerStyle={styles.strip}>
        {cases.data.map((item, place) => (
          <CaseCard
            key={item.ItemId ?? place}
            item={item}
            onShare={() => {
              setSharedCase(item);
              setSharing(true);
            }}
          />
        ))}
      </SideScroll>
      <ShareSheet
        isOpen={isSharing}
        onClose={() => setSharing(false)}
        item={shared(sharedCase ?? {})}
        deeplinkRoute="assistanceCasesMap"
      />
    </>
  );
}

function CaseCard({ item, onShare }: { item: AssistanceCase; onShare: () => void }) {
  const { navigate } = useNavigation();
  // Lets the next card look in from the side.
  const width = useWindowDimensions().width - 56;
  const flag = flagOf(item);
  const title = titleOf(item);
  const open = () => navigate('DonationDetails', { item });
  return (
    <Surface onPress={open} style={[styles.card, { width }]}>
      <Box flexDirection="row" gap="s" flexGrow={1}>
        <Box flex={1} gap="ss">
          <Touch label={title} onPress={open}>
            <Text variant="bodyMeduim" numberOfLines={2}>
              {title}
            </Text>
          </Touch>
          <Text variant="Caption_1_Regular" color="Secondary" numberOfLines={1}>
            {item.CategoryNameEn}
          </Text>
          <Box flexDirection="row" alignItems="center" gap="s">
            {flag && <CountryFlag source={flag} width={20} />}
            <Text variant="Caption_1_Regular">{item.ContryNameEn}</Text>
          </Box>
          {amountsOf(item).map(({ label, amount }) => (
            <Text key={label} variant="Caption_1_Regular" color="Muted">
              {label}{' '}
              <Text variant="bodyMeduim" color="Primary">
                {amount}
              </Text>
            </Text>
          ))}
        </Box>
        <Picture source={item.Image} recyclingKey={item.Image} contentFit="cover" style={styles.picture} />
      </Box>
      <Box flexDirection="row" alignItems="center" gap="xs" marginTop="s">
        <IconButton icon="share" label={controlName(legacyStrings.share, title)} onPress={onShare} />
        <DonateButton
          text={{ title: legacyStrings.donateNow }}
          accessibilityLabel={controlName(legacyStrings.donateNow, title)}
          dimension={{ height: 44 }}
          style={{ flex: 1 }}
          onPress={() => navigate('AddToBasket', { DonationType: donationTypes.assistanceCase, item })}
        />
      </Box>
    </Surface>
  );
}

const WaitingCard = () => (
  <Box style={[styles.card, styles.alone]} accessibilityRole="progressbar" accessibilityLabel={appStrings.kit.loading}>
    <Box flexDirection="row" gap="s">
      <Box flex={1} gap="s">
        <Skeleton height={20} />
        <Skeleton width={120} height={16} />
        <Skeleton width={80} height={16} />
      </Box>
      <Skeleton width={PICTURE} height={PICTURE} radius={12} />
    </Box>
    <Box marginTop="s">
      <Skeleton height={44} radius={12} />
    </Box>
  </Box>
);

function Message({ text, children }: { text: string; children?: ReactNode }) {
  useAnnounced(text);
  return (
    <Box style={[styles.card, styles.alone]} alignItems="center" gap="s" role="status">
      <Text variant="bodyRegular" textAlign="center">
        {text}
      </Text>
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 16, paddingVertical: 12, gap: 12 },
  card: {
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.White,
    boxShadow: shadows.raised,
  },
  alone: { marginHorizontal: 16, marginVertical: 12 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 12, backgroundColor: Colors.Gray_3 },
});
