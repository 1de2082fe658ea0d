import type { Figure } from '../../domain/common/figure';
import { appStrings } from '../../localization/strings';
import type { CampaignInfo } from '../../services/records/catalogue';
import { amountWithCama } from '../../theme/format';

/** The figures that tell most about a campaign. */
export function factsOf(campaign: CampaignInfo): Figure[] {
  const { RemainingDay, Benefeciaries, RequiredAmount, Day, Person, Qar } = appStrings.campain;
  return [
    { icon: 'calendar', title: RemainingDay, number: campaign.RemainingDays || '--', unit: Day },
    {
      icon: 'people',
      title: Benefeciaries,
      number: amountWithCama(campaign.CampaignBeneficiariesTotal) || '--',
      unit: Person,
    },
    {
      icon: 'cash',
      title: RequiredAmount,
      number: amountWithCama(campaign.CampaignTargetTotalAmount) || '--',
      unit: Qar,
    },
  ];
}
