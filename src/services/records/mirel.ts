/**
 * Describes projects given in somebody's name at two depths, a short record and a detailed one,
 * both with a required `ProjectId`. In the detailed one that id is the only required field, so its
 * readers must cope with absent amounts, phases and texts.
 */
export interface MirelCampaignRecord {
  ProjectId: number;
  Name: string;
  InNameOf: string;
  ProjectDefaultImageURLValue?: string;
}

export interface MirelCampaignDetails {
  ProjectId: number;
  TemplateId?: number;
  DefaultAccountImage?: string;
  InNameOfType?: string;
  InNameOf?: string;
  Description?: string;
  Goals?: string;
  MirelProjectsList?: { InNameOf?: string; ProjectDescription?: string }[];
  ProjectDefaultImageURL?: string;
  ProjectName?: string;
  AccountNameLevel1?: string;
  ProjectTypeArName?: string;
  Paid?: number;
  Remaining?: number;
  Cost?: number;
  ProjectStatusId?: number;
  PhasesCount?: number;
  CurrentPhase?: number;
  CurrentPhaseName?: string;
  CurrentPhaseOrdinalAr?: string;
  CurrentPhaseOrdinalEn?: string;
  NoOfBeneficiary?: number;
  CountryId?: number;
  CountryArName?: string;
  /**
   * Text only, whereas positions in the catalogue and commitment records may also be numbers.
   */
  Latitude?: string;
  Longitude?: string;
  AccountTypeId1?: number;
  AccountTypeId3?: number;
  ShareLink?: string;
  ShareLinkAr?: string;
  ShareLinkEn?: string;
}
