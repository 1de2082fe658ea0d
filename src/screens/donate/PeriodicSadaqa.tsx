import { StyleSheet } from 'react-native';
import { AmountBlock } from '../../components/giving/AmountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { useDonation } from '../../components/giving/useDonation';
import { useSadaqaVisit } from '../../components/giving/useSadaqaVisit';
import { Icon } from '../../components/Icon';
import { Header } from '../../components/page/Header';
import { SvgSupportedImage } from '../../components/SvgSupportedImage';
import { periodicSadaqa, periodOf, type SadaqaCategory } from '../../domain/giving/ways/sadaqa';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** The card lies over the lower edge of the band by this much. */
const OVERLAP = 32;

/** How often it is given, and why. */
const Period = ({ category }: { category: SadaqaCategory }) => (
  <Box
    marginHorizontal="l"
    padding="m"
    gap="s"
    backgroundColor="White"
    borderRadius="card"
    style={{ marginTop: -OVERLAP, boxShadow: shadows.card }}
  >
    <Box flexDirection="row" alignItems="center" gap="s">
      <Text variant="bodyRegular" color="Muted" flex={1}>
        {appStrings.addToBasket.donationCycle}
      </Text>
      <Icon name="calendar" size={20} color="Primary" />
      <Text variant="bodyMeduim" color="Primary">
        {periodOf(category)}
      </Text>
    </Box>
    {category.Description ? <Text variant="title_3_Regular">{category.Description}</Text> : null}
  </Box>
);

/** A sadaqa that is given again and again. */
export default function PeriodicSadaqa({ item }: { item: SadaqaCategory }) {
  const donation = useDonation(periodicSadaqa(item));
  const pageName = 'AddToBasket Periodic Sadaka';
  const back = useSadaqaVisit({ category: item, pageName, kind: 'Sadaka', isRecurrent: true });
  return (
    <DonationPage
      donation={donation}
      header={<Header onBack={back} backgroundColor="PrimaryLight" />}
      top={
        <Box>
          <Box
            backgroundColor="PrimaryLight"
            alignItems="center"
            gap="s"
            paddingHorizontal="l"
            style={{ paddingBottom: OVERLAP + 24 }}
          >
            <SvgSupportedImage source={item.ImagePath} style={styles.icon} />
            <Text variant="title_1_SemiBold" textAlign="center" accessibilityRole="header">
              {pick(item, 'CategoryName')}
            </Text>
          </Box>
          <Period category={item} />
        </Box>
      }
      total={{ details: [{ title: appStrings.addToBasket.periodicDonations, detail: periodOf(item) }] }}
    >
      <AmountBlock {...donation} />
    </DonationPage>
  );
}

const styles = StyleSheet.create({ icon: { width: 44, height: 44 } });
