/*
 * Shows one of the donor's campaigns: the person it honours, the project, its phases, its money,
 * its texts and its site on the map. The outer component fetches the record by id and hands it on
 * once loaded, so the parts below work from a complete object and fetch nothing themselves.
 * Helpers from `campaign` derive the phases, place, message and shared item, and a part whose data
 * is missing is left out. The bar at the foot offers a donation or says that the campaign is
 * completed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AboutText } from '../../components/cause/AboutText';
import { Country } from '../../components/cause/Country';
import { CompletedLine } from '../../components/cause/GiveLine';
import { KeyFigures } from '../../components/cause/KeyFigures';
import { PaidAndRemaining } from '../../components/cause/PaidAndRemaining';
import { PhaseBar } from '../../components/cause/PhaseBar';
import { DonateButton } from '../../components/DonateButton';
import { Icon } from '../../components/Icon';
import { Money } from '../../components/Money';
import { ProjectSite } from '../../components/map/ProjectSite';
import { Picture } from '../../components/Picture';
import { Block } from '../../components/page/Block';
import { DetailPage } from '../../components/page/DetailPage';
import { FootBar } from '../../components/page/FootBar';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { useShareButton } from '../../components/share/useShare';
import { Touch } from '../../components/Touch';
import { donationTypes, isClosed } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { MirelCampaignDetails } from '../../services/records/mirel';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { messageOf, phasesOf, placeOf, shareOf } from './campaign';
import { useCampaign } from './useCampaign';

interface CampaignProps {
  campaign: MirelCampaignDetails;
}

/** What has become of one of the donor's campaigns. */
export default function CampaignDetails({ projectId }: { projectId: Id; title?: string }) {
  const { goBack } = useNavigation();
  const campaign = useCampaign(projectId);
  useScreenVisit('MyMirelProjectDetails');
  // The loaded view is a component of its own and not markup in this callback, because it calls
  // hooks that need the loaded record.
  return (
    <WhenLoaded page={campaign} onBack={goBack}>
      {loaded => <Campaign campaign={loaded} />}
    </WhenLoaded>
  );
}

function Campaign({ campaign }: CampaignProps) {
  const { goBack } = useNavigation();
  // Undefined when there are no phases to show, for instance with a `PhasesCount` of 0, and the
  // whole block is then left out.
  const phases = phasesOf(campaign);
  // Undefined unless both coordinates are usable: an empty longitude or a latitude of '0' gives no
  // place, and so no map.
  const place = placeOf(campaign);
  const { projectDetails, description, goals } = appStrings.ownProjects;
  // A count of 0 is shown as '--', just like a missing one. `as const` keeps the icon's name a
  // literal type, where a plain object would widen it to string.
  const beneficiaries = {
    icon: 'people',
    title: legacyStrings.numberOfBeneficiary,
    number: campaign.NoOfBeneficiary ? amountWithCama(campaign.NoOfBeneficiary) : '--',
    unit: '',
  } as const;
  // `useShareButton` is a hook although it's called within the markup, so it must run on every
  // render and can't be put behind a condition. Further down, `Remaining` is compared with
  // undefined and not tested for truth, so a campaign with 0 left still shows its paid and
  // remaining amounts.
  return (
    <DetailPage
      head="donation"
      picture={campaign.ProjectDefaultImageURL}
      title={projectDetails}
      onBack={goBack}
      buttons={[useShareButton(shareOf(campaign))]}
      foot={<GiveBar campaign={campaign} />}
    >
      <LovedOne campaign={campaign} />
      <Project campaign={campaign} />
      {phases && (
        <Block>
          <PhaseBar {...phases} />
        </Block>
      )}
      <Block
        title={legacyStrings.totalAmount}
        end={<Money amount={campaign.Cost} variant="title_2_SemiBold" color="Primary" />}
      >
        {campaign.Remaining !== undefined && <PaidAndRemaining paid={campaign.Paid} remaining={campaign.Remaining} />}
      </Block>
      <KeyFigures figures={[beneficiaries]} />
      {campaign.Description ? <AboutText title={description} text={campaign.Description} /> : null}
      {campaign.Goals ? <AboutText title={goals} text={campaign.Goals} /> : null}
      {place && (
        <ProjectSite
          id={campaign.ProjectId}
          name={campaign.ProjectName}
          country={campaign.CountryArName}
          place={place}
        />
      )}
    </DetailPage>
  );
}

/** For whom the campaign is; a press shows what the donor has written to others, and hides it again. */
function LovedOne({ campaign }: CampaignProps) {
  const [isOpen, setOpen] = useState(false);
  // Without a text there is nothing to unfold: the press is disabled, the chevron is hidden and no
  // expanded state is announced to screen readers.
  const { text } = messageOf(campaign);
  // The radius is half of this, so the picture stays a circle at both sizes, with 30 when folded
  // and 50 when open.
  const size = isOpen ? 100 : 60;
  return (
    <Touch
      marginHorizontal="l"
      padding="m"
      gap="m"
      borderRadius="card"
      backgroundColor="PrimaryLight"
      disabled={!text}
      onPress={() => setOpen(!isOpen)}
      aria-expanded={text ? isOpen : undefined}
    >
      <Box flexDirection="row" alignItems="center" gap="m">
        <Picture
          source={campaign.DefaultAccountImage}
          contentFit="cover"
          style={[styles.person, { width: size, height: size, borderRadius: size / 2 }]}
        />
        <Box flex={1} gap="ss">
          <Text variant="Caption_1_Regular" color="Muted">
            {campaign.InNameOfType}
          </Text>
          <Text variant="title_2_SemiBold">{campaign.InNameOf}</Text>
        </Box>
        {text ? <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={20} /> : null}
      </Box>
      {isOpen && (
        <Box gap="ss">
          <Text variant="bodyMeduim">{legacyStrings.campaignDetails}</Text>
          <Text variant="bodyRegular">{text}</Text>
        </Box>
      )}
    </Touch>
  );
}

/**
 * Empty parts are dropped before joining, so a campaign with only one of the two names shows it
 * without a stray dot.
 */
const Project = ({ campaign }: CampaignProps) => (
  <Box paddingHorizontal="l" gap="s">
    <Text variant="bodyMeduim" color="Primary">
      {legacyStrings.femirelMyprojectsDetails}
    </Text>
    <Text variant="title_1_SemiBold" accessibilityRole="header">
      {campaign.ProjectName}
    </Text>
    <Text variant="bodyRegular" color="Muted">
      {[campaign.AccountNameLevel1, campaign.ProjectTypeArName].filter(Boolean).join(' · ')}
    </Text>
    <Country id={campaign.CountryId} name={campaign.CountryArName} />
  </Box>
);

/**
 * What is left to give decides between the two: a closed campaign gets a line of text and no
 * button, so no donation can be started from here. Otherwise the whole record goes along to the
 * donation page, which spares it another fetch.
 */
function GiveBar({ campaign }: CampaignProps) {
  const { navigate } = useNavigation();
  return (
    <FootBar>
      {isClosed(donationTypes.contributionProject, campaign.Remaining) ? (
        <CompletedLine />
      ) : (
        <DonateButton
          text={{ title: legacyStrings.donateNow }}
          onPress={() => navigate('AddToBasketMirel', { campaign })}
        />
      )}
    </FootBar>
  );
}

/**
 * The grey fills the circle until a picture covers it.
 */
const styles = StyleSheet.create({ person: { backgroundColor: Colors.Gray_3 } });
