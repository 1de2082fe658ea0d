/*
 * Shows a programme read from a campaign item, followed by its episodes. The item is turned into a
 * programme first, and the head, the texts and the share button are drawn from that without
 * waiting. The episodes are loaded by the programme's id and have their own placeholders, failure
 * and empty notice inside their block. Each one becomes a row that can be pressed if it has a
 * link.
 */
import { StyleSheet } from 'react-native';
import type { IconName } from '../../assets/icons';
import { Icon } from '../../components/Icon';
import { EmptyResults } from '../../components/list/EmptyResults';
import { Picture } from '../../components/Picture';
import { Block } from '../../components/page/Block';
import { DetailPage } from '../../components/page/DetailPage';
import { Heading } from '../../components/page/Heading';
import { Skeleton } from '../../components/page/Skeleton';
import { useShownEnd } from '../../components/page/useScroll';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { SvgSupportedImage } from '../../components/SvgSupportedImage';
import { Touch } from '../../components/Touch';
import { loadCampaignEntries } from '../../domain/catalogue/campaigns';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { DonationIcon } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { programmeOf } from './campaignTile';
import { useShortLink } from './useCampaignShare';

interface TaraweehProps {
  item: DonationIcon;
}

/** The evening programme of Ramadan, and its episodes. */
export default function Taraweeh({ item }: TaraweehProps) {
  // From here on the page uses the programme and not the item, so a new detail taken from the item
  // belongs in programmeOf.
  const programme = programmeOf(item);
  const dispatch = useAppDispatch();
  const episodes = useLoaded(() => dispatch(loadCampaignEntries(programme.id)), { ages: 'slowly' });
  // Three hooks are called within the props below. That holds only while nothing returns before
  // this point and no condition surrounds them, since React needs the same order on every render.
  return (
    <DetailPage
      head="donation"
      picture={programme.picture}
      title={programme.name}
      onBack={useBack('Taraweeh')}
      buttons={[useShortLink(programme, 'traweehapp')]}
      scroll={useShownEnd(programme.isProduct)}
    >
      <Box paddingHorizontal="l" gap="m">
        <Heading variant="title_2_Meduim">{programme.name}</Heading>
        <Text variant="bodyRegular">{programme.about}</Text>
        <Line icon="clock" text={programme.time} />
        <Line icon="radio" text={programme.title} />
      </Box>
      <Block title={appStrings.seasonCampaigns.episodes}>
        <Box gap="m">
          <WhenLoaded page={episodes} waiting={<EpisodeSkeletons />} failure={{ isPart: true }}>
            {rows =>
              rows.length > 0 ? (
                rows.map(episode => <Episode key={episode.CategoryId} episode={episode} />)
              ) : (
                <EmptyResults isPart title={appStrings.seasonCampaigns.noEpisodes} />
              )
            }
          </WhenLoaded>
        </Box>
      </Block>
    </DetailPage>
  );
}

/**
 * The text takes the width that the icon leaves, so a long one wraps instead of running past the
 * edge.
 */
const Line = ({ icon, text }: { icon: IconName; text?: string }) => (
  <Box flexDirection="row" alignItems="center" gap="s">
    <Icon name={icon} size={26} color="Primary" />
    <Text variant="bodyRegular" flex={1}>
      {text}
    </Text>
  </Box>
);

/** One that leads nowhere is only told. */
function Episode({ episode }: { episode: DonationIcon }) {
  const { openLink } = useNavigation();
  // As a constant, link stays narrowed to a present value inside the press handler after the check
  // below.
  const { NavigateURL: link } = episode;
  // Built once for both forms of the row, so that episodes with and without a link differ only in
  // the chevron and the press.
  const content = (
    <>
      <Picture source={episode.ImagePath} contentFit="cover" transition={150} style={styles.picture} />
      <Box flex={1} gap="ss">
        <Box flexDirection="row" alignItems="center" gap="s">
          <Text variant="title_3_Meduim" flexShrink={1}>
            {pick(episode, 'CategoryName')}
          </Text>
          {episode.Icon ? <SvgSupportedImage source={episode.Icon} style={styles.icon} /> : null}
        </Box>
        <Text variant="Caption_1_Regular" color="Muted">
          {episode.Description}
        </Text>
      </Box>
    </>
  );
  // Without the const assertion, row and center would widen to string and no longer fit the
  // literal types that layout props take.
  const row = { flexDirection: 'row', alignItems: 'center', gap: 'm' } as const;
  // An episode without a link gets a plain box rather than a disabled touch, so nothing about it
  // suggests that it could be pressed.
  if (!link) return <Box {...row}>{content}</Box>;
  return (
    <Touch {...row} onPress={() => openLink(link)}>
      {content}
      <Icon name="chevronForward" />
    </Touch>
  );
}

/**
 * The square has the size and corners of styles.picture, and the gap is that of a real row, so the
 * pictures land where their placeholders were.
 */
const EpisodeSkeletons = () =>
  [0, 1, 2].map(row => (
    <Box key={row} flexDirection="row" alignItems="center" gap="m">
      <Skeleton width={66} height={66} radius={12} />
      <Box gap="s">
        <Skeleton width={170} height={18} />
        <Skeleton width={120} height={14} />
      </Box>
    </Box>
  ));

/**
 * A change to the picture's size has to be made in EpisodeSkeletons too. The grey ground fills the
 * square as long as no picture covers it.
 */
const styles = StyleSheet.create({
  picture: { width: 66, height: 66, borderRadius: 12, backgroundColor: Colors.Gray_3 },
  icon: { width: 22, height: 22 },
});
