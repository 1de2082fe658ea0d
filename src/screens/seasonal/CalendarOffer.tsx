import { DonateButton } from '../../components/DonateButton';
import { Drawing } from '../../components/Drawing';
import { Icon } from '../../components/Icon';
import { BusyCover } from '../../components/page/BusyCover';
import { DetailPage } from '../../components/page/DetailPage';
import { FootBar } from '../../components/page/FootBar';
import { Heading } from '../../components/page/Heading';
import { useShareButton } from '../../components/share/useShare';
import { useAppDispatch } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { sharedSchedule, takeReminders } from './reminders';

const Benefit = ({ text }: { text: string }) => (
  <Box flexDirection="row" gap="s">
    <Icon name="checkCircle" size={20} color="Primary" />
    <Text variant="bodyRegular" flex={1}>
      {text}
    </Text>
  </Box>
);

/** Offers to remind donors, through their own calendar, of the year's occasions to give. */
export default function CalendarOffer() {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const [isBusy, run] = useBusy();
  const share = useShareButton({ item: sharedSchedule() });
  useScreenVisit('DonationPlaning');
  const texts = appStrings.Recommendation;
  return (
    <DetailPage
      onBack={goBack}
      buttons={[share]}
      foot={
        <FootBar>
          <DonateButton text={{ title: texts.AddCalendar }} onPress={() => void run(() => dispatch(takeReminders()))} />
        </FootBar>
      }
      sheets={isBusy && <BusyCover />}
    >
      <Box alignItems="center" paddingHorizontal="l" gap="s">
        <Drawing name="calendar" width={254} />
        <Text variant="large_3_SemiBold" textAlign="center" accessibilityRole="header" marginTop="m">
          {texts.DonationplanningCalendar}
        </Text>
        <Text variant="bodyRegular" textAlign="center" maxWidth={320}>
          {texts.DonationplanningCalendarDesc2}
        </Text>
      </Box>
      <Box paddingHorizontal="l" gap="xs">
        <Heading>{texts.Benefits}</Heading>
        {[texts.Benefits1, texts.Benefits2, texts.Benefits3].map(text => (
          <Benefit key={text} text={text.trim()} />
        ))}
      </Box>
    </DetailPage>
  );
}
