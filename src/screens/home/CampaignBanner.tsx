/*
 * Shows the store's campaigns as a row of slides that scrolls sideways. The banner chooses between
 * nothing, placeholders and slides, and at first draws only the slides that fit the screen. Each
 * slide lays its words over the picture on two dark gradients, and a tap leads to the campaign's
 * page or, where it has no id, to its link.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Snowfall } from '../../components/motion/Snowfall';
import { Picture } from '../../components/Picture';
import { Heading } from '../../components/page/Heading';
import { Skeleton } from '../../components/page/Skeleton';
import { SideScroll } from '../../components/SideScroll';
import { Touch } from '../../components/Touch';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useSecondDrawing } from '../../hooks/useSecondDrawing';
import { pickImage } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { sessionRecording } from '../../platform/sessionRecording';
import type { CampaignInfo } from '../../services/records/catalogue';
import { alpha, Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

/**
 * The colours and styles are declared further down. That works because they are read when a slide
 * is drawn, after the whole module has run.
 */
const Head = ({ name, slogan }: { name?: string; slogan?: string }) => (
  <LinearGradient colors={fromTop} locations={[0, 0.6, 1]} style={styles.head}>
    <Text variant="title_1_SemiBold" color="White" numberOfLines={2}>
      {name}
    </Text>
    <Text variant="bodyRegular" color="White" numberOfLines={2}>
      {slogan}
    </Text>
  </LinearGradient>
);

/**
 * Without a licence the text is empty but still there: as the first of two children it keeps the
 * badge at the far end of the row.
 */
const Foot = ({ Campaignlicense, isNew }: CampaignInfo) => (
  <LinearGradient colors={fromBottom} style={styles.foot}>
    <Text variant="Caption_2_Regular" color="White">
      {Campaignlicense ? `${appStrings.home.license} : ${Campaignlicense}` : ''}
    </Text>
    {isNew && (
      <Box style={styles.new}>
        <Text variant="Caption_2_Meduim" color="White">
          {appStrings.home.new}
        </Text>
      </Box>
    )}
  </LinearGradient>
);

function Slide({ campaign }: { campaign: CampaignInfo }) {
  const { navigate, openLink } = useNavigation();
  const name = isRTL ? campaign.ArName : campaign.EnName;
  function open() {
    sessionRecording.logEvent('campaigns', { campaignsName: name });
    // An id that is missing or 0 leads to the link instead.
    if (campaign.CampaignId) navigate('Campaigns', { item: campaign });
    else openLink(campaign.LinkUrl);
  }
  // The order is the layering: picture, snow, then the words. The slide clips the picture to its
  // round corners and shows its own background colour until there is a picture.
  return (
    <Touch style={styles.slide} pressedOpacity={0.85} onPress={open}>
      <Picture
        source={pickImage(campaign, 'ImageBannerUrl')}
        style={StyleSheet.absoluteFill}
        contentFit="cover"
        transition={200}
      />
      {campaign.EnableTheme && <Snowfall />}
      <Head name={name} slogan={isRTL ? campaign.SloganAr : campaign.SloganEn} />
      <Foot {...campaign} />
    </Touch>
  );
}

/**
 * As large as the slides, 260 by 300, so the page below doesn't jump when the campaigns arrive.
 */
const Placeholders = () => (
  <Box flexDirection="row" paddingStart="l" gap="xm">
    {[0, 1].map(place => (
      <Skeleton key={place} width={260} height={300} radius={16} />
    ))}
  </Box>
);

/**
 * Both the styles and the count of first slides use these two, so they must stay in step with what
 * is drawn. On a screen 390 wide, 390 / (260 + 16) is 1.41, rounded up to 2 slides.
 */
const SLIDE = 260;
const GAP = 16;

/** The campaigns that run now. */
export const CampaignBanner = memo(() => {
  const campaigns = useAppSelector(({ main }) => main.campaignsList);
  const isWhole = useSecondDrawing();
  /** As many as the screen shows before somebody turns to the next. */
  const first = Math.ceil(useWindowDimensions().width / (SLIDE + GAP));
  const isKnown = useAppSelector(({ globalData }) => globalData.isKnown);
  // An empty list means two things: before isKnown the campaigns may still come, so placeholders
  // stand in the row; afterwards there are none, and the heading goes too. This return must stay
  // below the hooks, which React needs in the same order at every drawing.
  if (isKnown && campaigns.length === 0) return null;
  return (
    <Box>
      <Heading variant="title_1_SemiBold" paddingHorizontal="l" marginBottom="m">
        {appStrings.home.currentCampaigns}
      </Heading>
      {campaigns.length > 0 ? (
        <SideScroll contentContainerStyle={styles.row}>
          {(isWhole ? campaigns : campaigns.slice(0, first)).map(campaign => (
            <Slide key={campaign.$id ?? campaign.CampaignId} campaign={campaign} />
          ))}
        </SideScroll>
      ) : (
        <Placeholders />
      )}
    </Box>
  );
});

/** Dark behind the words, however many there are; the rest of the picture stays clear. */
const fromTop = [alpha(Colors.Black, 0.6), alpha(Colors.Black, 0.4), alpha(Colors.Black, 0)] as const;
/**
 * Runs the other way: clear at its top and darkest at the slide's lower edge, behind the licence
 * and the badge.
 */
const fromBottom = [alpha(Colors.Black, 0), alpha(Colors.Black, 0.6)] as const;

/**
 * The deep padding under the head and above the foot gives each gradient room to fade out beyond
 * its words.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 24, gap: GAP },
  slide: {
    width: SLIDE,
    height: 300,
    borderRadius: 16,
    overflow: 'hidden',
    justifyContent: 'space-between',
    backgroundColor: Colors.Secondary,
  },
  head: { padding: 16, paddingBottom: 44, gap: 4 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 66,
    padding: 16,
    paddingTop: 32,
  },
  new: {
    minWidth: 34,
    minHeight: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 9,
    borderColor: Colors.White,
    backgroundColor: Colors.Primary,
  },
});
