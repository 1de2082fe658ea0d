/*
 * Shows a campaign's progress in one of three forms, chosen by its MarketingProgressBarTypeID: a
 * bar of units, a bar of money or a counter. hasProgress tells whether the type is one of them,
 * and CampaignBody asks it before it renders CampaignProgress.
 */
import { ProgressBarAmount } from '../../components/cause/ProgressBarAmount';
import { ProgressItemAmount } from '../../components/cause/ProgressItemAmount';
import type { CampaignInfo } from '../../services/records/catalogue';
import { CampaignCountOdometer } from './CampaignCountOdometer';

const forms = { units: 1, amount: 2, counter: 3 };

/**
 * A missing type becomes 0, which is none of the forms.
 */
export const hasProgress = ({ MarketingProgressBarTypeID }: CampaignInfo): boolean =>
  Object.values(forms).includes(MarketingProgressBarTypeID ?? 0);

const bar = { height: 8, overRideStyleSelected: true };

/** How far a campaign has come, in the form that the service asks for. */
export function CampaignProgress({ campaign }: { campaign: CampaignInfo }) {
  const { Collected_Count = 0, CampaignTargetTotalCount = 0, MarketingCardUnitsModel } = campaign;
  const { UnitNameAr, UnitNameEn, IconPath } = MarketingCardUnitsModel?.[0] ?? {};
  // Only the first unit model counts; without one, both names are undefined.
  const unit = { UnitNameAR: UnitNameAr, UnitNameEn };
  if (campaign.MarketingProgressBarTypeID === forms.counter)
    return <CampaignCountOdometer {...{ Collected_Count, CampaignTargetTotalCount }} {...unit} />;
  if (campaign.MarketingProgressBarTypeID === forms.units)
    return (
      <ProgressItemAmount
        paidAmount={Collected_Count}
        totalAmount={CampaignTargetTotalCount}
        DefaultAmount={1}
        UnitIconPath={IconPath}
        {...unit}
        {...bar}
      />
    );
  // Whatever is neither 1 nor 3 ends here as an amount, which is why hasProgress has to be asked
  // first.
  return (
    <ProgressBarAmount
      paidAmount={campaign.Collected_Amount ?? 0}
      totalAmount={campaign.CampaignTargetTotalAmount ?? 0}
      DonorsCount={campaign.Donors_Count}
      {...bar}
    />
  );
}
