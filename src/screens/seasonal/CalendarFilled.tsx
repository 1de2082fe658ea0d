import { ResultPage } from '../../components/page/ResultPage';
import { useShareButton } from '../../components/share/useShare';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { sharedSchedule } from './reminders';

/** The year's reminders stand in the donor's calendar. */
export default function CalendarFilled() {
  const { navigate } = useNavigation();
  const { label: title, onPress } = useShareButton({ item: sharedSchedule() });
  useScreenVisit('DonationPlaning_Success');
  const { DonationPlanIntegrated, DonationPlanIntegratedDes } = appStrings.Recommendation;
  return (
    <ResultPage
      drawing="calendarFilled"
      title={DonationPlanIntegrated}
      text={DonationPlanIntegratedDes}
      buttons={[
        { title: appStrings.componentsStrings.goToHomePage, onPress: () => navigate('Main') },
        { title, onPress },
      ]}
    />
  );
}
