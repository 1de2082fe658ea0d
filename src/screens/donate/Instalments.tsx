/*
 * Offers a project's payment by the month in three ways: a six-month plan, the plan with the
 * lowest figures, and one that the donor shapes. The project's amount is found first, and
 * planFigures turns it into the figures on the page. Taking an offer navigates on with the
 * finished plan; the third way passes on only the project and leaves the figures to the next page.
 */
import { Chip } from '../../components/cause/Chip';
import { DonateButton } from '../../components/DonateButton';
import { FormScroll } from '../../components/form/FormScroll';
import AmountCard from '../../components/giving/AmountCard';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { Heading } from '../../components/page/Heading';
import { LightPage } from '../../components/page/LightPage';
import { Surface } from '../../components/Touch';
import { donationTypes } from '../../domain/common/kinds';
import { type PlanFigures, planFigures } from '../../domain/giving/instalments';
import type { ListedItem, LoadedItem } from '../../domain/giving/ways/cause';
import { useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box, Text } from '../../theme/kit';
import { projectOf } from './instalmentProject';

/**
 * Names the page both for its visits and for the way back.
 */
const pageName = 'Installement';

/**
 * These names go to the reports and are fixed English, apart from the translated titles on the
 * cards.
 */
const report = (ButtonName: string) => sessionRecording.logEvent('Project Installment options', { ButtonName });

/**
 * The caption serves as the key, so no two rows of one list may share it. It is trimmed only for
 * display.
 */
const Figures = ({ rows }: { rows: readonly (readonly [caption: string, figure: string])[] }) => (
  <Box gap="xs">
    {rows.map(([caption, figure]) => (
      <Box key={caption} flexDirection="row" justifyContent="space-between" gap="m">
        <Text variant="bodyRegular" color="Muted" flexShrink={1}>
          {caption.trim()}
        </Text>
        <Text variant="bodyMeduim">{figure}</Text>
      </Box>
    ))}
  </Box>
);

/**
 * Says what an offer shows and does, but not how its figures come about: the page computes them
 * and gives the same object to the card and to its press handler, so what is shown is what is
 * taken.
 */
interface OfferProps {
  title: string;
  /**
   * Adds the chip and the coloured border. It doesn't change the plan.
   */
  isRecommended?: boolean;
  figures: PlanFigures;
  /**
   * Serves both the card and the button inside it, so either one takes the offer.
   */
  onPress: () => void;
}

/** A plan that can be taken as it is. */
function Offer({ title, isRecommended, figures: { deposit, monthly, months }, onPress }: OfferProps) {
  const { InstallemntStrings: texts, projects } = appStrings;
  return (
    <Surface
      onPress={onPress}
      padding="m"
      gap="m"
      borderWidth={1}
      borderColor={isRecommended ? 'Primary' : 'Gray_2'}
      borderRadius="card"
    >
      <Box flexDirection="row" alignItems="center" gap="s">
        <Heading variant="title_3_SemiBold" flex={1}>
          {title}
        </Heading>
        {isRecommended && <Chip text={projects.Recommended} backgroundColor="Tertiary03_100" color="Tertiary03_700" />}
      </Box>
      <Figures
        rows={[
          [texts.MonthlyAmount, money(monthly)],
          [texts.InstallmentMonthes, `${months} ${texts.Months}`],
          [texts.AdvancePayment, money(deposit)],
        ]}
      />
      <DonateButton
        text={{ title: projects.Select }}
        accessibilityLabel={`${projects.Select}: ${title}`}
        onPress={onPress}
      />
    </Surface>
  );
}

interface InstalmentsProps {
  /** The row of a list. Without it the project is the one whose page was loaded. */
  item?: ListedItem;
  /**
   * The project handed over by the page before. It comes ahead of the loaded one, but counts only
   * when there is no item.
   */
  project?: LoadedItem;
  listingItem?: object;
}

/** The ways to pay a project by the month. */
export default function Instalments({ item, project: shown }: InstalmentsProps) {
  const { navigate } = useNavigation();
  // Read on each render even if an item or project was given, because a hook can't be called
  // conditionally.
  const loaded = useAppSelector(({ project }) => project.projectItem);
  // One source at a time: with an item the project stays undefined, so a project left in the store
  // from an earlier page can't mix into this one. Without an item the passed project wins, and the
  // store's is the last resort.
  const project = item ? undefined : (shown ?? loaded);
  const { title, image, amount } = projectOf({ item, project });
  // Without options planFigures gives the plan at its limits: the lowest advance, the lowest
  // monthly payment and the most months. It fills the summary and is also the second offer.
  const least = planFigures(amount);
  const back = useBack(pageName);
  useScreenVisits(pageName);

  // Takes the option and its figures and returns the press handler, so nothing is reported or
  // opened while the page renders.
  const choose =
    (option: string, { deposit, months }: PlanFigures) =>
    () => {
      report(option);
      // Carries the months and the deposit but not the monthly sum, which follows from these and
      // the project's amount. The misspelt keys are the names that the plan is read by, so they
      // can't be renamed here alone.
      const plan = { numberOfMonth: months, AdvancePayemnt: deposit, projectAmount: amount, fromDonateNow: true };
      navigate('InstallementAddToBasket', { item, project, ...plan });
    };
  // Here fromDonateNow carries the list's row itself, while a ready plan carries true under the
  // same name and the row as item. Keep the two apart when changing either call.
  const compose = () => navigate('CustomInstallement', { fromDonateNow: item, project });
  const { InstallemntStrings: texts, projects } = appStrings;
  // Only the months are set, so planFigures settles the deposit by its own rule.
  const half = planFigures(amount, { months: 6 });
  return (
    <LightPage>
      <HeaderWithPhoto title={title} image={image} onBack={back} />
      <FormScroll>
        <Box paddingHorizontal="l" paddingTop="m" gap="l">
          <AmountCard amount={amount} type={donationTypes.privateProject} />
          <Heading>{texts.InstallmentInformation}</Heading>
          <Figures
            rows={[
              [texts.LowestAdvance, money(least.deposit)],
              [texts.LowestPayment, money(least.monthly)],
              [texts.MaxInstallement, `${least.months} ${texts.Months}`],
            ]}
          />
          <Heading>{texts.SelectInstallementOption.trim()}</Heading>
          <Offer title={texts.Option1} isRecommended figures={half} onPress={choose('Option 1', half)} />
          <Offer title={texts.Option2} figures={least} onPress={choose('Option 2', least)} />
          <Surface
            onPress={() => {
              // The report goes out before navigating, as with the two ready offers.
              report('Set');
              compose();
            }}
            padding="m"
            gap="m"
            backgroundColor="PrimaryLight"
            borderRadius="card"
          >
            <Box gap="ss">
              <Heading variant="title_3_SemiBold">{projects.NeedMoreoptions}</Heading>
              <Text variant="bodyRegular">{projects.InstallmentOption}</Text>
            </Box>
            <DonateButton
              withBorder
              text={{ title: projects.Select }}
              accessibilityLabel={`${projects.Select}: ${projects.InstallmentOption}`}
              onPress={compose}
            />
          </Surface>
        </Box>
      </FormScroll>
    </LightPage>
  );
}
