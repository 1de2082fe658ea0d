import { ScrollView } from 'react-native';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { allowPromotion, type Promotion, promotionKey } from '../../domain/account/personalData';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useBusy } from '../../hooks/useBusy';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { MenuList } from './MenuList';
import { useKeptSwitch } from './useKeptSwitch';

const NAME = 'Communications';

/** Turns at once, and back when the service has not agreed. */
function usePromotion(promotion: Promotion) {
  const dispatch = useAppDispatch();
  const [isOn, show] = useKeptSwitch(promotionKey(promotion));
  const [, run] = useBusy();
  const toggle = () =>
    run(async () => {
      show(!isOn);
      if (!(await dispatch(allowPromotion(promotion, !isOn)))) show(isOn);
    });
  return { isOn, onPress: () => void toggle() };
}

/** What the charity may send the donor. */
export default function Communications() {
  const goBack = useBack(NAME);
  useScreenVisit(NAME);
  const texts = appStrings.ProfileStrings;
  const sms = usePromotion('sms');
  const email = usePromotion('email');
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header onBack={goBack} title={texts.Communications} />
      <ScrollView>
        <MenuList
          sections={[
            {
              title: texts.SMS,
              rows: [{ icon: 'message', title: texts.PROMOTIONAL_SMS, subtitle: texts.PROMOTIONAL_SMS_DESC, ...sms }],
            },
            {
              title: texts.EMAILS,
              rows: [
                { icon: 'mail', title: texts.PROMOTIONAL_EMAILS, subtitle: texts.PROMOTIONAL_EMAILS_DESC, ...email },
              ],
            },
          ]}
        />
      </ScrollView>
    </Box>
  );
}
