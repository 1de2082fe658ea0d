import { allowPromotion, type Promotion, promotionKey } from '../../domain/account/personalData';
import { useAppDispatch } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { useProfile } from '../../hooks/useProfile';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { MenuPage } from './MenuPage';
import { useKeptSwitch } from './useKeptSwitch';

const NAME = 'Communications';

/** As the charity knows it, where it tells. Turns at once, and back when the service has not agreed. */
function usePromotion(promotion: Promotion, known?: boolean) {
  const dispatch = useAppDispatch();
  const [isOn, show] = useKeptSwitch(promotionKey(promotion), true, known);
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
  useScreenVisit(NAME);
  const texts = appStrings.ProfileStrings;
  const { profile } = useProfile();
  const sms = usePromotion('sms', profile?.SMSOptIn);
  const email = usePromotion('email', profile?.EmailOptIn);
  const sections = [
    {
      title: texts.SMS,
      rows: [{ icon: 'message', title: texts.PROMOTIONAL_SMS, subtitle: texts.PROMOTIONAL_SMS_DESC, ...sms }],
    },
    {
      title: texts.EMAILS,
      rows: [{ icon: 'mail', title: texts.PROMOTIONAL_EMAILS, subtitle: texts.PROMOTIONAL_EMAILS_DESC, ...email }],
    },
  ] as const;
  return <MenuPage name={NAME} title={texts.Communications} sections={sections} />;
}
