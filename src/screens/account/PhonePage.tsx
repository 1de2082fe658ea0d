import { FormPage, type FormPageProps } from '../../components/form/FormPage';
import { PhoneField } from '../../components/form/PhoneField';
import { type PhoneCodeForm, usePhoneCodeRequest } from '../../components/form/usePhoneCodeRequest';
import { CantLogin } from '../../components/signIn/CantLogin';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';

interface PhonePageProps extends Pick<FormPageProps, 'title' | 'drawing' | 'heading' | 'text'> {
  /** In reports; a page without one isn't reported. */
  name?: string;
  /** Of the number's field, where it has another than usual. */
  label?: string;
  button: string;
  /** How the code is asked for, and what its page gets. */
  request: PhoneCodeForm;
  /** Offers the way to a forgotten user name or password. */
  isSignIn?: boolean;
}

/** Every page that asks for a phone number and has a code sent to it. */
export function PhonePage({ name, label, button: title, request, isSignIn = false, ...page }: PhonePageProps) {
  const { phone, button, isBusy, isWaiting } = usePhoneCodeRequest(request);
  const goBack = useBack(name);
  useScreenVisits(name);
  return (
    <FormPage {...page} onBack={goBack} isBusy={isBusy} button={{ ...button, title }}>
      <PhoneField {...phone} label={label} />
      {isSignIn && <CantLogin disabled={isWaiting} />}
    </FormPage>
  );
}
