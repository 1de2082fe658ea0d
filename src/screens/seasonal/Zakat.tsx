import { useEffect } from 'react';
import { AmountField } from '../../components/form/AmountField';
import { DonationPage } from '../../components/giving/DonationPage';
import { useDonation } from '../../components/giving/useDonation';
import { IconTile } from '../../components/IconTile';
import { Divider } from '../../components/page/Divider';
import { Heading } from '../../components/page/Heading';
import { Touch } from '../../components/Touch';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { marketing } from '../../platform/marketing';
import { openApp } from '../../platform/otherApps';
import { settings } from '../../settings';
import { Box, Text } from '../../theme/kit';
import { TileIntroduction } from './TileIntroduction';
import { type ZakatTile, zakatDonation, zakatProduct } from './zakat';

const calculator = { ios: settings.zakatAppStoreId, android: settings.zakatPlayStoreId };

/** The way to the charity's app that works out what somebody owes; nothing where no store has it. */
function Calculator() {
  const { calculatevalueZakat, easilyCalculate, DownloadNow } = appStrings.addToBasket;
  if (!calculator[device.os]) return null;
  return (
    <>
      <Divider />
      <Heading>{calculatevalueZakat}</Heading>
      <Touch
        onPress={() => void openApp('nuvelo://calculator1', calculator).catch(() => {})}
        flexDirection="row"
        alignItems="center"
        gap="m"
        padding="m"
        borderWidth={1}
        borderColor="Gray_2"
        borderRadius="card"
      >
        <IconTile icon="calculator" size={48} color="Nuvelobrand_700" backgroundColor="Nuvelobrand_100" />
        <Box flex={1} gap="ss">
          <Text variant="bodyRegular">{easilyCalculate}</Text>
          <Text variant="bodyMeduim" color="Primary">
            {DownloadNow}
          </Text>
        </Box>
      </Touch>
    </>
  );
}

const NAME = 'PayZakat';

function useReports(tile: ZakatTile) {
  const giver = useAppSelector(({ auth }) => auth.donorId || auth.tempDonorId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, as the page opens
  useEffect(() => {
    marketing.logEvent('visit_page', { page_name: NAME });
    marketing.logEvent('donation_initiated', {
      user_id: String(giver),
      name: NAME,
      category_name: tile.CategoryNameEn ?? tile.CategoryNameAr ?? 'null',
      recurrent: false,
      taxonomy: ['Zakah'],
    });
  }, []);
  useScreenVisits({ recording: `${NAME}_{language}`, analytics: NAME });
  useScreenFocus(() => marketing.visitProduct(zakatProduct(tile)));
}

/** Donors give the zakat that they owe. */
export default function Zakat({ item }: { item: ZakatTile }) {
  const { goBack } = useNavigation();
  const donation = useDonation(zakatDonation(item));
  useReports(item);
  return (
    <DonationPage donation={donation} picture={item.BackgroundImage} title={pick(item, 'CategoryName')} onBack={goBack}>
      <TileIntroduction tile={item} />
      <AmountField {...donation.field('amount')} label={appStrings.addToBasket.YourZakatAmount.trim()} />
      <Calculator />
    </DonationPage>
  );
}
