import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Checkbox } from '../../components/form/Checkbox';
import { CodeButton } from '../../components/form/CodeButton';
import { FormPage } from '../../components/form/FormPage';
import { PhoneField } from '../../components/form/PhoneField';
import { phoneRequired, required } from '../../components/form/rules';
import { TermsAndConditions } from '../../components/form/TermsAndConditions';
import { TextField } from '../../components/form/TextField';
import { useForm } from '../../components/form/useForm';
import { usePhoneCodeRequest } from '../../components/form/usePhoneCodeRequest';
import { IconButton } from '../../components/IconButton';
import { Divider } from '../../components/page/Divider';
import { Heading } from '../../components/page/Heading';
import { useSheet } from '../../components/sheet/Sheet';
import { TextButton } from '../../components/TextButton';
import { useToast } from '../../components/toast/toastContext';
import { prepareGift, type Recipient } from '../../domain/giving/gifts';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useDepthReport } from '../../hooks/useDepthReport';
import { useNavigation } from '../../hooks/useNavigation';
import { useProfile } from '../../hooks/useProfile';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import { inLanguage, trackScreen } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import { preparedGift } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { ContactsPicker } from './ContactsPicker';
import { filledBy } from './contacts';
import { firstValues, giftOf, senderOf } from './senders';

const PAGE = 'Gift Informations';

/** The page is reported in two parts: its beginning, and its end once that is in sight. */
function useReports() {
  const { tell, reach } = useDepthReport(PAGE);
  useEffect(tell, [tell]);
  useScreenFocus(() => trackScreen({ marketing: PAGE }));
  return (isAtEnd: boolean) => reach(isAtEnd ? 2 : 1);
}

interface PartProps {
  title: string;
  /** Stands across from the title. */
  end?: ReactNode;
  children: ReactNode;
}

const Part = ({ title, end, children }: PartProps) => (
  <Box gap="m">
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Heading flexShrink={1}>{title.trim()}</Heading>
      {end}
    </Box>
    {children}
  </Box>
);

interface GiftFormProps {
  /** The donation that becomes the gift; its page knows it by this name. */
  donation?: string;
  /** Changes what was filled in for it. */
  update?: boolean;
  /** What the gift is made of is chosen afterwards. */
  isResendGift?: boolean;
  /** Gets something again. */
  to?: Recipient;
}

/** Who gets a gift, and from whom: the donation is sent with it, once it is in the basket. */
export default function GiftForm({ donation, update = false, isResendGift = false, to }: GiftFormProps) {
  const dispatch = useAppDispatch();
  const { navigate, replace, goBack } = useNavigation();
  const { showToast } = useToast();
  const prepared = useAppSelector(state => preparedGift(state, donation));
  const [earlier] = useState(update ? prepared : undefined);
  const gift = useAppSelector(state => state.gift);
  const auth = useAppSelector(state => state.auth);
  useProfile();
  const profile = useAppSelector(state => state.profile);
  const sender = senderOf({ gift, auth, profile }, earlier);
  const code = usePhoneCodeRequest({ page: { fromNav: 'fromGift', headerTitle: appStrings.authStrings.loginByPhone } });
  const picker = useSheet();
  const back = useBack(PAGE);
  const onMove = useReports();
  useUnrecorded();
  const texts = appStrings.addToBasket;
  const scroll = useRef<ScrollViewInstance>(null);
  const refuse = (title: string, message: string) => showToast({ title, message, type: 'error' });

  const { field, values, change, send, isBusy } = useForm({
    initial: firstValues(earlier ?? to ?? {}, auth.fullname),
    rules: { phone: phoneRequired, name: required, senderName: required },
    async send(entered) {
      if (!entered.hasAgreed) {
        // The box to tick stands below the fold on most phones.
        scroll.current?.scrollToEnd();
        return refuse(texts.termsAndConditions, texts.pleaseAgreeTermsConditions);
      }
      if (!sender) {
        code.check();
        return refuse(texts.announcementError, texts.pleaseVerifySenderPhoneNumber);
      }
      sessionRecording.logEvent('custom_call_to_action', {
        pageName: inLanguage(`${PAGE}_{language}`),
        action: texts.done,
      });
      dispatch(prepareGift(giftOf(entered, sender), donation));
      if (isResendGift) replace('SendGiftCategoriess', { hasGift: true });
      else goBack();
    },
  });

  return (
    <>
      <FormPage
        title={texts.giftDetails}
        onBack={back}
        onMove={onMove}
        scroll={scroll}
        isBusy={isBusy || code.isBusy}
        button={{ title: texts.done, onPress: send }}
      >
        <Part
          title={texts.giftReceiverInformation}
          end={<TextButton icon="people" title={texts.contactsPermissionTitle} onPress={picker.open} />}
        >
          <PhoneField {...field('phone')} label={`${texts.RecipientPhone} *`} />
          <TextField {...field('name')} label={`${texts.RecipientName} *`} />
          <TextField {...field('message')} label={texts.message} multiline height={130} />
          <Checkbox {...field('hidesAmount')} label={texts.hideTheGiftValue}>
            <Box flex={1} gap="ss">
              <Text variant="bodyMeduim">{texts.hideTheGiftValue}</Text>
              <Text variant="Caption_1_Regular" color="Muted">
                {texts.selectIfDontWantToShowGiftValue}
              </Text>
            </Box>
          </Checkbox>
        </Part>
        <Divider />
        <Part title={texts.giftSenderInformation}>
          <TextField {...field('senderName')} label={`${texts.senderName} *`} />
          <Box gap="ss">
            <Text variant="title_3_Meduim">{texts.senderPhoneNumber}</Text>
            <Text variant="Caption_1_Regular" color="Muted">
              {texts.numberWillSendToGiftRecipient}
            </Text>
          </Box>
          {sender ? (
            <Box flexDirection="row" alignItems="center" justifyContent="space-between">
              <Text variant="title_3_SemiBold">
                {leftToRight(`+${sender.DonorCountryCode} ${sender.DonorMobileNumber}`)}
              </Text>
              <IconButton icon="edit" label={appStrings.campain.edit} onPress={() => navigate('SendPhoneCode')} />
            </Box>
          ) : (
            <UnknownSender {...code} />
          )}
        </Part>
        <Divider />
        <TermsAndConditions
          {...field('hasAgreed')}
          text1={texts.agreeToThe.trim()}
          text2={texts.termsAndConditionsSmall}
        />
      </FormPage>
      <ContactsPicker
        isOpen={picker.props.isOpen}
        onClose={picker.close}
        onPick={contact => {
          change(filledBy(contact, values.phone));
          picker.close();
        }}
      />
    </>
  );
}

/** Only a code that reaches the number makes it the sender's. */
const UnknownSender = ({
  phone,
  button: { onPress, isOff },
}: Pick<ReturnType<typeof usePhoneCodeRequest>, 'phone' | 'button'>) => (
  <Box gap="xs">
    <PhoneField {...phone} label={`${appStrings.addToBasket.senderPhone} *`} />
    <CodeButton
      withBorder
      text={{ title: appStrings.addToBasket.sendOtp }}
      onPress={onPress}
      disabled={isOff}
      dimension={{ height: 44, width: 180 }}
      style={{ alignSelf: 'flex-end' }}
    />
  </Box>
);
