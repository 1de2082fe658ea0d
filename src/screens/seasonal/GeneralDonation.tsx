import { useEffect, useState } from 'react';
import { AboutText } from '../../components/cause/AboutText';
import { CauseSkeleton } from '../../components/cause/CauseSkeleton';
import { Chip } from '../../components/cause/Chip';
import { Country } from '../../components/cause/Country';
import { DonateBar } from '../../components/cause/DonateBar';
import { FundingBar } from '../../components/cause/FundingBar';
import { fundedPercent } from '../../components/cause/funding';
import { KeyFigures } from '../../components/cause/KeyFigures';
import { Outstanding } from '../../components/cause/ProgressBarAmount';
import { Icon } from '../../components/Icon';
import { RollingNumber } from '../../components/motion/RollingNumber';
import { Block } from '../../components/page/Block';
import { DetailPage } from '../../components/page/DetailPage';
import { useBasketButton } from '../../components/page/useBasketButton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { linkButton } from '../../components/share/useShare';
import { usePageMenu } from '../../components/sheet/Menu';
import { GetGeneralDonation } from '../../domain/catalogue/details';
import type { Figure } from '../../domain/common/figure';
import { getMenuDetailsList } from '../../domain/common/kindMenu';
import { donationTypes } from '../../domain/common/kinds';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { currency, money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { inLanguage } from '../../platform/reports';
import { webServices } from '../../services/client';
import type { CodedFund } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { codeAddress, nextLook, refreshPeriod } from './fund';

const NAME = 'General Specific donation_{language}';

interface Code {
  /** What the code stands for. */
  IsNew?: Id;
  /** Minutes after which the figures are asked for again. */
  PopupType?: Id;
}

/** The figures of an open page keep up with those of the charity; all else stays as it was loaded. */
function useFigures(fund: CodedFund, { IsNew: scanId = '', PopupType }: Code): CodedFund {
  const [figures, setFigures] = useState(fund);
  useEffect(() => {
    const period = refreshPeriod(PopupType);
    if (!period) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    async function look(failures: number) {
      const answer = await webServices.GetScanGeneralDonation(scanId).catch(() => undefined);
      if (isOver) return;
      if (answer) setFigures(answer);
      lookLater(answer ? 0 : failures + 1);
    }
    const lookLater = (failures: number) => {
      timer = setTimeout(look, nextLook(period, failures), failures);
    };
    lookLater(0);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [scanId, PopupType]);
  return figures;
}

const Basics = ({ Title, CountryId, CountryName, EnableZakat }: CodedFund) => (
  <Box paddingHorizontal="l" gap="xs">
    <Text variant="large_3_SemiBold" accessibilityRole="header">
      {Title}
    </Text>
    <Box flexDirection="row" alignItems="center" gap="m">
      <Country id={CountryId} name={CountryName} />
      {EnableZakat && (
        <Chip
          text={appStrings.componentsStrings.acceptZakat}
          color="Nuvelobrand_700"
          backgroundColor="Nuvelobrand_100"
        />
      )}
    </Box>
  </Box>
);

function Funding({ Count, RemainingAmount }: CodedFund) {
  if (Count === undefined || RemainingAmount === undefined) return null;
  const paid = Count - RemainingAmount;
  return (
    <Block>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Icon name="cash" />
        <Text variant="bodyRegular" flex={1}>
          {appStrings.season.collected}
        </Text>
        <Box alignItems="flex-end">
          <Text variant="large_2_SemiBold">
            <RollingNumber value={paid} variant="large_2_SemiBold" />
            <Text variant="bodyRegular">{` ${currency()}`}</Text>
          </Text>
          <Text variant="Caption_1_Regular" color="Muted">
            {`${appStrings.campain.of.trim()} ${money(Count)}`}
          </Text>
        </Box>
      </Box>
      <Box marginTop="m">
        <FundingBar paid={paid} total={Count} height={8} />
        <Box flexDirection="row" justifyContent="space-between" gap="s">
          <Text variant="Caption_1_Meduim">{fundedPercent(paid, Count)}%</Text>
          <Outstanding paidAmount={paid} totalAmount={Count} />
        </Box>
      </Box>
    </Block>
  );
}

const beneficiariesOf = ({ TotalBeneficiaries }: CodedFund): Figure => ({
  icon: 'people',
  title: appStrings.season.beneficiaries,
  number: amountWithCama(TotalBeneficiaries),
  unit: appStrings.season.beneficiary,
});

function Fund({ fund, code }: { fund: CodedFund; code: Code }) {
  const { goBack, navigate } = useNavigation();
  const figures = useFigures(fund, code);
  const pageName = inLanguage(NAME);
  const { button, menu } = usePageMenu(getMenuDetailsList(donationTypes.general, { navigate }, pageName), pageName);
  return (
    <DetailPage
      head="season"
      picture={fund.LinkImage?.[0]}
      title={fund.Title}
      onBack={goBack}
      buttons={[linkButton(codeAddress(code.IsNew ?? '')), useBasketButton(pageName), button]}
      foot={
        <DonateBar
          kind={donationTypes.general}
          record={{ AccountName: fund.Title, ...fund }}
          MotivatorID={fund.MotivatorId}
        />
      }
      sheets={menu}
    >
      <Basics {...fund} />
      <Funding {...figures} />
      <KeyFigures figures={[beneficiariesOf(figures)]} />
      <AboutText title={appStrings.donationDetails.aboutProject} text={fund.Description} />
    </DetailPage>
  );
}

/** A general fund behind a printed code: how far it is, and the way to give to it. */
export default function GeneralDonation({ item }: { item: Code }) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const scanId = item.IsNew ?? '';
  const fund = useLoaded(() => dispatch(GetGeneralDonation(scanId)));
  useScreenVisits({ recording: NAME, analytics: NAME, marketing: 'General Specific donation' });
  return (
    <WhenLoaded page={fund} waiting={<CauseSkeleton />} onBack={goBack}>
      {found => <Fund fund={found} code={item} />}
    </WhenLoaded>
  );
}
