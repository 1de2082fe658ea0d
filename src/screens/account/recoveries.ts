import type { Rules } from '../../components/form/form';
import { dialled, type Phone } from '../../components/form/phone';
import { emailRequired, phoneRequired, required } from '../../components/form/rules';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import type { RecoverAccountRequest } from '../../services/records/account';

type AuthText = keyof typeof appStrings.authStrings;

/** What the donor still knows of the two. */
interface Known {
  field: 'username' | 'password';
  question: AuthText;
}

export interface Recovery {
  type: RecoverAccountRequest['Type'];
  /** In reports. */
  name: string;
  heading: AuthText;
  text: AuthText;
  known?: Known;
}

/** Who has forgotten one thing tells the other, and how to reach them; who has forgotten both gives every address. */
export const recoveries = {
  username: {
    type: 1,
    name: 'Recovery Options Username',
    heading: 'chooseRecoveryOption',
    text: 'chooseWayRecoverUsername',
    known: { field: 'password', question: 'pleaseEnterPassword' },
  },
  password: {
    type: 2,
    name: 'Recovery Options Password',
    heading: 'chooseRecoveryOption',
    text: 'chooseWayRecoverPassword',
    known: { field: 'username', question: 'pleaseEnterUsername' },
  },
  both: {
    type: 3,
    name: 'Recovery Options Both',
    heading: 'resetUsernameAndPassword',
    text: 'enterBothUsernameAndPassword',
  },
} satisfies Record<string, Recovery>;

export interface RecoveryForm {
  /** Where the answer goes, as long as there is a choice. */
  way: 'email' | 'phone';
  email: string;
  phone: Phone;
  /** The user name or the password, whichever the donor still knows. */
  known: string;
}

export function rulesOf({ known }: Recovery): Rules<RecoveryForm> {
  if (!known) return { email: emailRequired, phone: phoneRequired };
  const { pleaseEnterEmail, pleaseEnterPhoneNumber } = appStrings.authStrings;
  return {
    email: (email, { way }) => (way === 'email' && !email ? pleaseEnterEmail : undefined),
    phone: ({ digits }, { way }) => (way === 'phone' && !digits ? pleaseEnterPhoneNumber : undefined),
    known: required,
  };
}

/** An address that was typed and then not chosen stays here. */
export function requestOf({ type, known }: Recovery, form: RecoveryForm): RecoverAccountRequest {
  const isAsked = (way: RecoveryForm['way']) => !known || form.way === way;
  const { mobile, callingCode } = dialled(form.phone);
  return {
    Type: type,
    Mobile: isAsked('phone') ? mobile : '',
    CountryCode: callingCode,
    Email: isAsked('email') ? form.email : '',
    UserName: known?.field === 'username' ? form.known : '',
    Password: known?.field === 'password' ? form.known : '',
    AppId: 1,
    IsIOS: String(device.os === 'ios'),
  };
}
