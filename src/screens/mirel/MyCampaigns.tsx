/*
 * Lists the campaigns that the donor has started, with a skeleton while loading and an invitation
 * when there are none. Pressing a row opens its details, while its "more" button opens a menu to
 * edit it or see its details. There is one menu for the whole list, so the row has to be
 * remembered in `chosen` before the menu can name it or act on it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../components/IconButton';
import { CardRowSkeletons } from '../../components/list/CardRow';
import { ListPage } from '../../components/list/ListPage';
import { Picture } from '../../components/Picture';
import { Card } from '../../components/page/Card';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Menu } from '../../components/sheet/Menu';
import { useSheet } from '../../components/sheet/Sheet';
import { Touch } from '../../components/Touch';
import { fetchDonorMirel } from '../../domain/mirel/ownCampaigns';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { usePages } from '../../hooks/usePages';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { controlName } from '../../localization/controlName';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { MirelCampaignRecord } from '../../services/records/mirel';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

/**
 * In points, for both sides of the picture; the corner radius is a quarter of it, which makes 18.
 */
const PICTURE = 72;

interface CampaignRowProps {
  campaign: MirelCampaignRecord;
  onOpen: () => void;
  onMore: () => void;
}

/**
 * The "more" button sits beside the pressable area and not inside it, so pressing it doesn't open
 * the campaign as well. Its label includes the campaign's name, which lets a screen reader tell
 * the buttons of different rows apart.
 */
const CampaignRow = ({ campaign, onOpen, onMore }: CampaignRowProps) => (
  <Card flexDirection="row" alignItems="center" marginHorizontal="l" marginTop="xs" padding="xs">
    <Touch flex={1} flexDirection="row" alignItems="center" gap="xs" onPress={onOpen}>
      <Picture source={campaign.ProjectDefaultImageURLValue} contentFit="cover" style={styles.picture} />
      <Box flex={1} gap="ss">
        <Text variant="Caption_1_Meduim" color="Primary" numberOfLines={1}>
          {campaign.InNameOf}
        </Text>
        <Text variant="title_3_SemiBold" numberOfLines={2}>
          {campaign.Name}
        </Text>
      </Box>
    </Touch>
    <IconButton icon="more" label={controlName(appStrings.kit.menu, campaign.Name)} onPress={onMore} />
  </Card>
);

/**
 * Leads to the choice of a project type and not straight to the form, because `CreateCampaign`
 * needs a chosen project to start from.
 */
function NoCampaigns() {
  const { navigate } = useNavigation();
  return (
    <PictureMessage
      drawing="sapling"
      title={legacyStrings.youDontHaveCampaignsInFeMirelCreateACampaignNowInNameOfWhoYouLove}
      button={{ title: appStrings.CreateMirelStrings.createMirel, onPress: () => navigate('ChooseProjectTypeScreen') }}
    />
  );
}

/** The campaigns that the donor has started in somebody's honour. */
export default function MyCampaigns() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useNavigation();
  // The optional chaining lets a dispatch that yields no reply pass on undefined instead of
  // throwing.
  const campaigns = usePages(async () => (await dispatch(fetchDonorMirel()))?.Data, { ages: true });
  // Undefined until the first "more" press, and until then the menu has no title and no entries.
  // Nothing clears it afterwards, so the menu keeps its contents while it closes, and the next
  // press replaces them.
  const [chosen, setChosen] = useState<MirelCampaignRecord>();
  const menu = useSheet();
  useScreenVisit('My Mirel Projects');

  // Used by the row and by the menu's second entry, so both open the details with the same id and
  // title.
  const open = ({ ProjectId, Name }: MirelCampaignRecord) =>
    navigate('MyFeMirelProjectDetails', { projectId: ProjectId, title: Name });
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={appStrings.CreateMirelStrings.myCampaigns} backgroundColor="White" />
      <ListPage
        list={campaigns}
        skeleton={<CardRowSkeletons height={96} />}
        empty={<NoCampaigns />}
        renderRow={campaign => (
          <CampaignRow
            campaign={campaign}
            onOpen={() => open(campaign)}
            onMore={() => {
              // Set in the same press that opens the menu, so that the menu shows this row and not
              // the one chosen before.
              setChosen(campaign);
              menu.open();
            }}
          />
        )}
      />
      <Menu
        {...menu.props}
        title={chosen?.Name}
        entries={
          chosen
            ? [
                {
                  icon: 'edit',
                  text: legacyStrings.editCampaignDetails,
                  // Only the id goes along; the edit page loads the full record itself, since the
                  // list's record is of a different type.
                  onPress: () => navigate('FeMirelEditCampaign', { projectId: chosen.ProjectId }),
                },
                { icon: 'info', text: legacyStrings.campaignDetails, onPress: () => open(chosen) },
              ]
            : []
        }
      />
    </LightPage>
  );
}

/**
 * The grey shows as a placeholder wherever the picture hasn't been drawn yet.
 */
const styles = StyleSheet.create({
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 4, backgroundColor: Colors.Gray_3 },
});
