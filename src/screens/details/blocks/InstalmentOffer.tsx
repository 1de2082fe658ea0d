/*
 * Turns a project's amount into the deposit, the monthly payment and the number of months of an
 * instalment plan, and shows them side by side as three buttons. The sums come from `planFigures`;
 * here they are only worded. A press on whichever figure logs the same event and then opens the
 * same plans screen with the whole project.
 */
import { Block } from '../../../components/page/Block';
import { Touch } from '../../../components/Touch';
import { planFigures } from '../../../domain/giving/instalments';
import { useNavigation } from '../../../hooks/useNavigation';
import { money } from '../../../localization/money';
import { appStrings } from '../../../localization/strings';
import { sessionRecording } from '../../../platform/sessionRecording';
import type { ProjectItem } from '../../../services/records/catalogue';
import { Box, Text } from '../../../theme/kit';

/** What paying by instalments means for this project. Each figure leads to the plans. */
export function InstalmentOffer({ project }: { project: ProjectItem }) {
  const { navigate } = useNavigation();
  const { projects } = appStrings;
  // A project without an amount is reckoned as 0, so that `planFigures` gets a number.
  // `sectionsOf` lists this block only where `canPayByInstalments` accepts the amount.
  const { deposit, monthly, months } = planFigures(project.Amount ?? 0);
  const open = () => {
    sessionRecording.logEvent('Project details Installment BTN');
    navigate('Installement', { project });
  };
  // The untrimmed caption is also the React key, so the three captions have to differ from each
  // other in every language.
  const figures = [
    { figure: money(deposit), caption: projects.LowestAdvanceInstallment },
    { figure: money(monthly), caption: projects.LowestpaymentM },
    { figure: `${months} ${projects.months}`, caption: projects.Maxinstallmentperiod },
  ];
  return (
    <Block title={projects.installments}>
      <Text variant="bodyRegular">{projects.installementdescription}</Text>
      <Box flexDirection="row" gap="s" marginTop="m">
        {figures.map(({ figure, caption }) => (
          <Touch
            key={caption}
            onPress={open}
            flex={1}
            paddingVertical="xs"
            paddingHorizontal="s"
            gap="ss"
            borderWidth={1}
            borderColor="LightStrock"
            borderRadius="m"
          >
            <Text variant="bodyMeduim" color="Primary">
              {figure}
            </Text>
            <Text variant="Caption_1_Regular">{caption.trim()}</Text>
          </Touch>
        ))}
      </Box>
    </Block>
  );
}
