import { StyleSheet } from 'react-native';
import { ReadMore } from '../../../components/cause/ReadMore';
import { DonateButton } from '../../../components/DonateButton';
import { IconTile } from '../../../components/IconTile';
import { Picture } from '../../../components/Picture';
import { Heading } from '../../../components/page/Heading';
import { Skeleton } from '../../../components/page/Skeleton';
import { TextButton } from '../../../components/TextButton';
import { Touch } from '../../../components/Touch';
import { plainText } from '../../../domain/common/plainText';
import { useNavigation } from '../../../hooks/useNavigation';
import { controlName } from '../../../localization/controlName';
import { legacyStrings } from '../../../localization/legacyStrings';
import { pick, pickImage } from '../../../localization/pick';
import { appStrings } from '../../../localization/strings';
import { device } from '../../../platform/device';
import { isRTL } from '../../../platform/layoutDirection';
import { marketing } from '../../../platform/marketing';
import type { GoodnessFeedStory } from '../../../services/records/startUp';
import { Colors } from '../../../theme/colors';
import { Box } from '../../../theme/kit';
import { shadows } from '../../../theme/shadows';

interface StoryCardProps {
  story: GoodnessFeedStory;
  onShare: () => void;
}

const nameOf = ({ ArName, EnName }: GoodnessFeedStory) => (isRTL ? ArName : EnName);

/** The story's picture, behind which there may be a film; or its name, where it has none. */
function Banner({ story }: { story: GoodnessFeedStory }) {
  const { navigate } = useNavigation();
  const { ImageBannerUrlAr, VideoUrl } = story;
  const name = nameOf(story);
  if (!ImageBannerUrlAr)
    return (
      <Box height={HEIGHT} alignItems="center" justifyContent="center" padding="l" backgroundColor="Secondary">
        <Heading variant="large_3_SemiBold" color="White" textAlign="center">
          {name}
        </Heading>
      </Box>
    );
  return (
    <Touch
      label={controlName(appStrings.stories.watch, name)}
      disabled={!VideoUrl}
      aria-hidden={!VideoUrl}
      onPress={() => navigate('WebView', { title: name, url: VideoUrl })}
      height={HEIGHT}
      alignItems="center"
      justifyContent="center"
    >
      <Picture source={pickImage(story, 'ImageBannerUrl')} contentFit="cover" transition={150} style={styles.picture} />
      {VideoUrl ? <IconTile icon="play" size={60} isRound filled backgroundColor="White" /> : null}
    </Touch>
  );
}

/** Whom a donation has reached, and how to give to others like them. */
export function StoryCard({ story, onShare }: StoryCardProps) {
  const { openLink } = useNavigation();
  const { StoryId, ImageBannerUrlAr, VideoUrl, LinkUrl, ButtonText } = story;
  function followLink() {
    marketing.logEvent('article_content_view', {
      content_id: StoryId,
      type: VideoUrl ? 'Video' : 'Blog',
      device_type: device.os,
      date: new Date(),
    });
    openLink(LinkUrl);
  }
  return (
    <Box marginHorizontal="l" marginVertical="s" borderRadius="card" backgroundColor="White" style={styles.card}>
      <Box borderTopStartRadius="card" borderTopEndRadius="card" overflow="hidden">
        <Banner story={story} />
      </Box>
      <Box padding="m" gap="s">
        {ImageBannerUrlAr ? <Heading>{nameOf(story)}</Heading> : null}
        <ReadMore text={plainText(pick(story, 'Description'))} lines={2} />
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m" marginTop="s">
          <TextButton icon="share" title={legacyStrings.share} onPress={onShare} />
          {LinkUrl ? (
            <DonateButton
              withBorder
              dimension={{ height: 44 }}
              text={{ title: ButtonText || appStrings.kit.others }}
              onPress={followLink}
              style={{ minWidth: 110, flexShrink: 1 }}
            />
          ) : null}
        </Box>
      </Box>
    </Box>
  );
}

const HEIGHT = 185;

export const StorySkeletons = () => (
  <Box paddingHorizontal="l" gap="m">
    {['1', '2'].map(place => (
      <Box key={place} gap="m" paddingBottom="l">
        <Skeleton height={HEIGHT} radius={16} />
        <Skeleton width={220} height={22} />
        <Skeleton height={34} />
      </Box>
    ))}
  </Box>
);

const styles = StyleSheet.create({
  card: { boxShadow: shadows.card },
  picture: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Gray_3 },
});
