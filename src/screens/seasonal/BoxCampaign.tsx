/*
 * Shows a seasonal campaign as a scene of boxes on a gradient sky, with one page serving both
 * seasons through a skin that sets colours, name, path and scene. The tile passed in is turned
 * into a campaign, whose id loads the boxes. A tapped box either follows its link or, if it isn't
 * open, is kept as the selected one and explained in a sheet. Until there are boxes to draw, a
 * layer over the page shows the spinner, the empty message or the failure with its retry.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { IconButton } from '../../components/IconButton';
import { EmptyResults } from '../../components/list/EmptyResults';
import { LoadingSpinner } from '../../components/motion/LoadingSpinner';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { useShownEnd } from '../../components/page/useScroll';
import { SvgSupportedImage } from '../../components/SvgSupportedImage';
import { useSheet } from '../../components/sheet/Sheet';
import { loadCampaignEntries } from '../../domain/catalogue/campaigns';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { DonationIcon } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { BoxNotice, isOpen } from './BoxNotice';
import { BoxScene } from './BoxScene';
import { type BoxSkin, boxSkins } from './boxSkins';
import { boxCampaignOf } from './campaignTile';
import { useShortLink } from './useCampaignShare';

interface BoxCampaignProps {
  item: DonationIcon;
}

/** The ten days before the feast of sacrifice. */
export const AdhaBoxes = ({ item }: BoxCampaignProps) => <Page item={item} skin={boxSkins.adha} />;

/** The last ten nights of Ramadan. */
export const RamadanBoxes = ({ item }: BoxCampaignProps) => <Page item={item} skin={boxSkins.ramadan} />;

interface PageProps extends BoxCampaignProps {
  skin: BoxSkin;
}

/** A campaign of ten days, each with a box that the charity opens when its day has come. */
function Page({ item, skin }: PageProps) {
  const campaign = boxCampaignOf(item);
  const dispatch = useAppDispatch();
  const { openLink } = useNavigation();
  const boxes = useLoaded(() => dispatch(loadCampaignEntries(campaign.id)), { ages: 'slowly' });
  // Set on a tap and never cleared, so the notice keeps its content after it has been closed. It
  // is undefined until a box that isn't open is tapped.
  const [selected, select] = useState<DonationIcon>();
  const notice = useSheet();
  // The skin decides, from whether the campaign is a product, if the scroll should start at its
  // end.
  const scroll = useShownEnd(skin.opensAtEnd(campaign.isProduct));
  useScreenVisits(skin.name);

  // Whether a box is open is asked of `BoxNotice`, which also words the explanation, so the two
  // can't disagree about a box.
  function open(box: DonationIcon) {
    if (isOpen(box)) return openLink(box.NavigateURL);
    // The box is selected in the same tap that opens the sheet, so the sheet appears with this
    // box's words and not those of the one tapped before.
    select(box);
    notice.open();
  }
  // The layer for missing boxes covers the header too; `box-none` lets touches through outside its
  // content, so the way back still works. It tells an empty list from a failure by `data`: `[]`
  // gives the empty message, undefined the retry. Waiting comes before both, and once there is at
  // least one box the layer is gone, whatever the state. The cast on the colours is needed because
  // `map` returns a plain array where the gradient wants a pair, so a skin's sky must name at
  // least two.
  return (
    <LinearGradient colors={skin.sky.map(name => Colors[name]) as [string, string]} style={styles.page}>
      <FocusAwareStatusBar barStyle="light-content" />
      <Bar campaign={campaign} skin={skin} />
      <ScrollView ref={scroll} showsVerticalScrollIndicator={false}>
        <Box alignItems="center" paddingHorizontal="l" gap="xs">
          <Box accessible accessibilityRole="header" accessibilityLabel={campaign.title}>
            <SvgSupportedImage source={campaign.emblem} style={styles.emblem} />
          </Box>
          <Text variant="bodyMeduim" color="White" textAlign="center">
            {campaign.about}
          </Text>
        </Box>
        <BoxScene skin={skin} boxes={boxes.data ?? []} onPress={open} />
      </ScrollView>
      {!boxes.data?.length && (
        <Box pointerEvents="box-none" alignItems="center" justifyContent="center" style={StyleSheet.absoluteFill}>
          {boxes.state === 'waiting' ? (
            <LoadingSpinner color="White" size={72} />
          ) : (
            <Box backgroundColor="White" borderRadius="card" marginHorizontal="l">
              {boxes.data ? <EmptyResults isPart /> : <FailedToLoad onRetry={boxes.again} isPart />}
            </Box>
          )}
        </Box>
      )}
      <BoxNotice box={selected} {...notice.props} />
    </LinearGradient>
  );
}

/**
 * The share button gets all its props but the colour from `useShortLink`, which is given the
 * campaign and the skin's path.
 */
function Bar({ campaign, skin }: { campaign: ReturnType<typeof boxCampaignOf>; skin: BoxSkin }) {
  const share = useShortLink(campaign, skin.path);
  return (
    <Header
      start={<IconButton icon="arrowBack" label={appStrings.kit.back} onPress={useBack(skin.name)} color="White" />}
      end={<IconButton {...share} color="White" />}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  emblem: { width: 133, height: 128 },
});
