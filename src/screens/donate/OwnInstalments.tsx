/*
 * Lets the donor set the first payment and the number of months, and shows what that makes of the
 * plan. Both choices live in the donation, not in this component: the fields write to it, and each
 * render computes the rows under the total anew from its current values. The project's amount is
 * fixed and feeds the card, the donation and the figures alike.
 */
import { AmountField } from '../../components/form/AmountField';
import { SelectField } from '../../components/form/SelectField';
import AmountCard from '../../components/giving/AmountCard';
import { DonationPage } from '../../components/giving/DonationPage';
import { useDonation } from '../../components/giving/useDonation';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { Heading } from '../../components/page/Heading';
import { donationTypes } from '../../domain/common/kinds';
import { planFigures } from '../../domain/giving/instalments';
import type { ListedItem, LoadedItem } from '../../domain/giving/ways/cause';
import { ownPlan, periods } from '../../domain/giving/ways/instalmentDonation';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { planRows, projectOf } from './instalmentProject';

/**
 * The project comes as a row of a list or as a loaded project, and projectOf takes either.
 */
interface OwnInstalmentsProps {
  /**
   * Holds the list's row in spite of its name, so it is renamed to item at once and used as such
   * below.
   */
  fromDonateNow?: ListedItem;
  /**
   * May be null as well as absent, unlike the project on the page with the ready offers.
   */
  project?: LoadedItem | null;
}

/** A plan that the donor shapes: a first payment, and the months for the rest. */
export default function OwnInstalments({ fromDonateNow: item, project }: OwnInstalmentsProps) {
  const { goBack } = useNavigation();
  // The one place where the amount is read. Title, limits and figures must come from the same
  // project, so don't take the amount from elsewhere.
  const { title, image, amount } = projectOf({ item, project });
  const donation = useDonation(ownPlan(amount, { item, project }));
  // The months are kept as text, in the same form as the periods of the select field, and are
  // turned into a number only for planFigures. Choosing "6" stores "6" and computes with 6.
  const { deposit, months } = donation.choices;
  // The hint below the deposit field takes its sum from planFigures without options, so it shows
  // the lowest advance for this amount whatever the donor has typed.
  const texts = appStrings.InstallemntStrings;
  useScreenVisits('Custom_Installement');
  return (
    <DonationPage
      donation={donation}
      header={<HeaderWithPhoto title={title} image={image} onBack={goBack} />}
      total={{
        caption: texts.AdvancePayment,
        details: planRows(planFigures(amount, { deposit, months: Number(months) })),
        leadsOn: true,
      }}
    >
      <AmountCard amount={amount} type={donationTypes.privateProject} />
      <Box gap="m">
        <Heading>{texts.FillInstallement}</Heading>
        <Box gap="s">
          <AmountField {...donation.field('deposit')} label={texts.downPayementLabel} />
          <Text variant="Caption_1_Regular">
            {texts.lowestAdvanceNotification} {money(planFigures(amount).deposit)}
          </Text>
        </Box>
        <Box gap="s">
          <SelectField
            label={texts.selectMonth}
            value={months}
            choices={periods}
            nameOf={period => period}
            onChange={period => donation.choose({ months: period })}
          />
          <Text variant="Caption_1_Regular">{texts.DescriptionDeduction}</Text>
        </Box>
      </Box>
    </DonationPage>
  );
}
