import { Checkbox } from '../../components/form/Checkbox';
import { FormPage } from '../../components/form/FormPage';
import type { Fault } from '../../components/form/form';
import { PhoneField } from '../../components/form/PhoneField';
import { dialled, noPhone } from '../../components/form/phone';
import { phoneRequired, required } from '../../components/form/rules';
import { TextField } from '../../components/form/TextField';
import { type Field, useForm } from '../../components/form/useForm';
import { target } from '../../components/IconButton';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { Heading } from '../../components/page/Heading';
import { Skeleton } from '../../components/page/Skeleton';
import { useTimer } from '../../contexts/Timer';
import { loadGoods } from '../../domain/checkout/collectors';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { type Loaded, useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { appStrings } from '../../localization/strings';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { KeshDonationType } from '../../services/records/payment';
import { Box, Text } from '../../theme/kit';

const PAGE = 'Ekesh collector Request';

const noKinds: readonly number[] = [];

/** There is no room for words on the plate. */
const marked = (text: string): Fault => (text ? undefined : true);

/** What is to be collected, where, and whom to call; the code page then sends it. */
export default function CollectionRequest(_: object) {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const goBack = useBack(PAGE);
  const isWaiting = useTimer(({ countDownTime }) => countDownTime > 0);
  const goods = useLoaded(() => dispatch(loadGoods()));
  useScreenVisit(PAGE);
  useUnrecorded();
  const texts = appStrings.CartStrings;

  const { values, field, send } = useForm({
    initial: {
      requestorName: '',
      kinds: noKinds,
      unitNo: '',
      zone: '',
      street: '',
      buildingNo: '',
      phone: noPhone,
    },
    rules: {
      requestorName: required,
      kinds: kinds => (kinds.length > 0 ? undefined : ''),
      unitNo: marked,
      zone: marked,
      street: marked,
      buildingNo: marked,
      phone: phoneRequired,
    },
    async send({ kinds, phone, ...address }) {
      sessionRecording.logEvent('custom_call_to_action', {
        pageName: inLanguage(`${PAGE}_{language}`),
        action: appStrings.InstallemntStrings.Edit,
      });
      const inOrder = goods.data?.map(({ DonationTypeId }) => DonationTypeId).filter(id => kinds.includes(id));
      const { mobile, callingCode } = dialled(phone);
      navigate('OtpAuth', {
        mobile,
        countryCode: callingCode,
        headerTitle: '',
        fromNav: 'fromKeshNewRequest',
        dontaionData: { ...address, donationsData: inOrder?.join() ?? '', phoneNumber: mobile },
      });
    },
  });
  const { kinds, phone, ...address } = values;
  const kindsHeading = `${texts.selectDonationKinds} *`;
  const isWhole = kinds.length > 0 && [phone.digits, ...Object.values(address)].every(Boolean);

  return (
    <FormPage
      title={texts.newRequest}
      onBack={goBack}
      button={{ title: texts.next, onPress: send, isOff: !isWhole || isWaiting, countsDown: true }}
    >
      <TextField {...field('requestorName')} label={`${texts.yourName} *`} autoComplete="name" />

      <Heading>{kindsHeading}</Heading>
      <Goods goods={goods} {...field('kinds')} />

      <Chapter title={texts.donationCollectingAddress} text={texts.pleaseInsertYourAddressAccordingBlueBoard} />
      <Box backgroundColor="Secondary" borderRadius="card" padding="m" gap="m">
        <PlateField {...field('unitNo')} label={texts.UnitNo} />
        <Box flexDirection="row" gap="s">
          <PlateField {...field('zone')} label={texts.zone} isNumber />
          <PlateField {...field('street')} label={texts.street} isNumber />
          <PlateField {...field('buildingNo')} label={texts.buildingNo} isNumber />
        </Box>
      </Box>

      <Chapter title={texts.phoneNumber} text={texts.enterYourPhoneForCommunications} />
      <PhoneField {...field('phone')} />
    </FormPage>
  );
}

const Chapter = ({ title, text }: { title: string; text: string }) => (
  <Box gap="ss">
    <Heading>{title}</Heading>
    <Text variant="bodyRegular" color="Muted">
      {text}
    </Text>
  </Box>
);

interface GoodsProps extends Pick<Field<readonly number[]>, 'value' | 'onChange'> {
  goods: Loaded<KeshDonationType[]>;
}

function Goods({ goods, value, onChange }: GoodsProps) {
  if (goods.state !== 'there')
    return goods.state === 'failed' ? (
      <FailedToLoad isPart onRetry={goods.again} />
    ) : (
      <Box>
        {[60, 70, 130, 110, 120].map(width => (
          <Box key={width} minHeight={target.height} flexDirection="row" alignItems="center" gap="s">
            <Skeleton height={20} width={20} />
            <Skeleton height={18} width={width} />
          </Box>
        ))}
      </Box>
    );
  return (
    <Box>
      {goods.data.map(({ DonationTypeId: id, DonationName }) => (
        <Checkbox
          key={id}
          label={DonationName}
          value={value.includes(id)}
          onChange={isChosen => onChange(isChosen ? [...value, id] : value.filter(other => other !== id))}
        >
          <Text variant="bodyRegular">{DonationName}</Text>
        </Checkbox>
      ))}
    </Box>
  );
}

interface PlateFieldProps extends Field<string> {
  label: string;
  isNumber?: boolean;
}

/** Under the same name as on the blue plate beside the door. */
const PlateField = ({ label, isNumber, ...field }: PlateFieldProps) => (
  <Box flex={isNumber ? 1 : undefined} gap="ss">
    <Text variant="Caption_1_Meduim" color="White" aria-hidden>
      {`${label} *`}
    </Text>
    <TextField
      {...field}
      label=""
      accessibilityLabel={`${label} *`}
      height={48}
      keyboardType={isNumber ? 'number-pad' : 'default'}
      autoCapitalize="none"
    />
  </Box>
);
