/*
 * Takes a zakat donation of an amount that the donor enters, and offers a way to a calculator in
 * another app. The category is turned into a donation, whose amount the field reads and writes
 * through donation.field. Calculator shares no state with that donation, so a sum worked out there
 * does not come back into the field.
 */
import { AmountField } from '../../components/form/AmountField';
import { DonationPage } from '../../components/giving/DonationPage';
import { Introduction } from '../../components/giving/Introduction';
import { useDonation } from '../../components/giving/useDonation';
import { useSadaqaVisit } from '../../components/giving/useSadaqaVisit';
import { IconTile } from '../../components/IconTile';
import { Divider } from '../../components/page/Divider';
import { Heading } from '../../components/page/Heading';
import { Touch } from '../../components/Touch';
import { type SadaqaCategory, zakat } from '../../domain/giving/ways/sadaqa';
import { useNavigation } from '../../hooks/useNavigation';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { openApp } from '../../platform/otherApps';
import { settings } from '../../settings';
import { Box, Text } from '../../theme/kit';

/**
 * The keys have to match the values of device.os, by which Calculator looks up its store id.
 */
const calculator = { ios: settings.zakatAppStoreId, android: settings.zakatPlayStoreId };

/** The way to the charity's app that works out what somebody owes; nothing where no store has it. */
function Calculator() {
  const { calculatevalueZakat, easilyCalculate, DownloadNow } = appStrings.addToBasket;
  // The divider and the heading belong to this component so that they disappear along with the
  // button.
  if (!calculator[device.os]) return null;
  // Nobody waits for the app to open. The empty catch keeps a failed opening from becoming an
  // unhandled rejection, and the page then stays as it was.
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

/** Donors give the zakat that they owe. */
export default function Zakat({ item }: { item: SadaqaCategory }) {
  const { goBack } = useNavigation();
  const donation = useDonation(zakat(item));
  const title = pick(item, 'CategoryName');
  // The visit is reported under fixed names rather than the title, which is picked from the
  // category for display.
  useSadaqaVisit({
    category: item,
    pageName: 'PayZakat',
    kind: 'Zakah',
    isRecurrent: false,
    purpose: { name: 'PayZakat', taxonomy: 'Zakah' },
  });
  return (
    <DonationPage donation={donation} picture={item.BackgroundImage} title={title} onBack={goBack}>
      <Introduction title={title} text={item.Description} />
      <AmountField {...donation.field('amount')} label={appStrings.addToBasket.YourZakatAmount.trim()} />
      <Calculator />
    </DonationPage>
  );
}
