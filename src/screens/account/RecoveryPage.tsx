/*
 * Draws one form for all recoveries; the recovery passed in decides texts, fields and rules. If
 * the donor still knows one credential, they choose email or phone and enter what they know;
 * otherwise both addresses are asked for. On sending, rulesOf has judged the values by the same
 * recovery from which requestOf builds the request.
 */
import { EmailField } from '../../components/form/EmailField';
import { FormPage } from '../../components/form/FormPage';
import { PasswordField } from '../../components/form/PasswordField';
import { PhoneField } from '../../components/form/PhoneField';
import { noPhone } from '../../components/form/phone';
import { RadioRow } from '../../components/form/RadioRow';
import { UsernameField } from '../../components/form/UsernameField';
import { type Field, useForm } from '../../components/form/useForm';
import { Heading } from '../../components/page/Heading';
import { resetLoginCredentials } from '../../domain/account/registration';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { type Recovery, type RecoveryForm, requestOf, rulesOf } from './recoveries';

/**
 * The way starts as 'email', so a page with a choice opens with the email field and one radio row
 * already chosen.
 */
const empty: RecoveryForm = { way: 'email', email: '', phone: noPhone, known: '' };

/** Asks who the donor is, and has the charity send what they have forgotten. */
export function RecoveryPage({ recovery }: { recovery: Recovery }) {
  const { name, heading, text, known } = recovery;
  const dispatch = useAppDispatch();
  const goBack = useBack(name);
  useScreenVisits(name);
  const { values, field, send, isBusy } = useForm({
    initial: empty,
    rules: rulesOf(recovery),
    // The whole form goes to requestOf, which blanks the address that wasn't chosen.
    send: form => dispatch(resetLoginCredentials(requestOf(recovery, form))),
  });

  // Without known, both address fields are shown whatever way says. With it, only the field of the
  // chosen way is, so the rules must not fault the hidden one: the donor couldn't see what to
  // correct.
  const texts = appStrings.authStrings;
  return (
    <FormPage
      onBack={goBack}
      title={known ? `${texts[heading]} !` : texts[heading]}
      text={texts[text]}
      isBusy={isBusy}
      button={{ title: texts.send, onPress: send }}
    >
      {known && <Ways {...field('way')} />}
      {(!known || values.way === 'email') && <EmailField {...field('email')} label={texts.email} />}
      {(!known || values.way === 'phone') && <PhoneField {...field('phone')} label={texts.phoneNumber} />}
      {known && (
        <Box gap="m">
          <Heading>{texts[known.question]}</Heading>
          {known.field === 'password' ? (
            <PasswordField {...field('known')} label={texts.password} />
          ) : (
            <UsernameField {...field('known')} />
          )}
        </Box>
      )}
    </FormPage>
  );
}

/**
 * Holds no state of its own: the form's value decides which row is chosen, so the two can't both
 * be.
 */
function Ways({ value, onChange }: Field<RecoveryForm['way']>) {
  const { recoverByEmail, recoverByPhoneNumber } = appStrings.authStrings;
  return (
    <Box accessibilityRole="radiogroup">
      <RadioRow label={recoverByEmail} isChosen={value === 'email'} onPress={() => onChange('email')} />
      <RadioRow label={recoverByPhoneNumber} isChosen={value === 'phone'} onPress={() => onChange('phone')} />
    </Box>
  );
}
