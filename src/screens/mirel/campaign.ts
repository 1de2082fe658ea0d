import type { Place } from '../../platform/map/place';
import type { MirelCampaignDetails } from '../../services/records/mirel';

/** What the donor has written to others, and for whom; a campaign may lack its entry. */
export const messageOf = ({ MirelProjectsList: [entry] = [], InNameOf }: MirelCampaignDetails) => ({
  person: entry?.InNameOf || InNameOf,
  text: entry?.ProjectDescription,
});

/** What a campaign is shared as: the name and the picture of the loved one. */
export function shareOf(campaign: MirelCampaignDetails) {
  const { DefaultAccountImage, AccountTypeId1 } = campaign;
  const { person } = messageOf(campaign);
  const shown = { ImageAR: DefaultAccountImage, ImageEN: DefaultAccountImage, ArName: person, EnName: person };
  return { item: { ...campaign, ...shown, DefaultAccountTypeId: AccountTypeId1 } };
}

/** Where the project is; nothing until its site is known. */
export function placeOf({ Latitude, Longitude }: MirelCampaignDetails): Place | undefined {
  const [latitude, longitude] = [Number(Latitude), Number(Longitude)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** Status of a project whose phases tell nothing. */
const WITHOUT_PHASES = 1;

/** The phases that the work goes through, where there are any to show. */
export function phasesOf(campaign: MirelCampaignDetails) {
  const { PhasesCount = 0, ProjectStatusId, CurrentPhase = 0 } = campaign;
  if (PhasesCount <= 0 || ProjectStatusId === WITHOUT_PHASES) return undefined;
  return {
    phasesCount: PhasesCount,
    currentPhase: CurrentPhase,
    currentPhaseName: campaign.CurrentPhaseName,
    currentPhaseOrdinalAr: campaign.CurrentPhaseOrdinalAr,
    currentPhaseOrdinalEn: campaign.CurrentPhaseOrdinalEn,
  };
}
