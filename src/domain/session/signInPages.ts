import type { SignInRoutes } from '../../store/ports';

/** What a page is to whoever signs in. */
type Part =
  /** All ways in begin here, and it knows what the donor wanted. */
  | 'hub'
  /** On the way in, by signing in or by joining. */
  | 'way'
  /** For whoever has forgotten a user name or password. */
  | 'recovery'
  /** Asks somebody who has joined, and is in already, for what is missing. */
  | 'completion';

/** A code is asked for by many: what its page is depends on what it was opened for. */
const pages: Record<keyof SignInRoutes, Part | 'code'> = {
  LoginMainPage: 'hub',
  Login: 'hub',
  UserNameLogin: 'way',
  MobileLogin: 'way',
  OtpAuth: 'code',
  EmailOtpAuth: 'code',
  ChooseAccount: 'way',
  RegisterMainPage: 'way',
  CompleteDataStep1: 'way',
  CompleteDataStep2: 'way',
  CompleteDataStep3: 'way',
  MobileRegister: 'way',
  CompleteDataAfterSignupMobile: 'way',
  CompleteSocialDateAfteSignUp: 'completion',
  RecoverAccount: 'recovery',
  RecoveryOptionsUsername: 'recovery',
  RecoveryOptionsPassword: 'recovery',
  RecoverBoth: 'recovery',
};

const codes: Partial<Record<string, Part>> = {
  fromLogin: 'way',
  fromRegister: 'way',
  fromPhoneSocialRegister: 'way',
  fromSocialRegister: 'completion',
};

interface Page {
  name: string;
  params?: object;
}

export function partOf({ name, params }: Page): Part | undefined {
  const part = (pages as Partial<Record<string, Part | 'code'>>)[name];
  return part === 'code' ? codes[Object(params).fromNav] : part;
}

/** Whether somebody on that page is about to sign in or to join. */
export function isSigningIn(page: Page | undefined): boolean {
  const part = page && partOf(page);
  return part !== undefined && part !== 'completion';
}
