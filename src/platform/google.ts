import { report } from './preview';

interface GoogleUser {
  id: string;
  email: string;
  name: string | null;
  givenName: string | null;
  familyName: string | null;
}

export interface Google {
  /** Nothing when the donor cancels; rejects when the login fails. */
  logIn(): Promise<GoogleUser | undefined>;
  /** The next donor is asked for an account of their own. */
  logOut(): void;
}

export const google: Google = {
  async logIn() {
    report('google', 'logIn');
    return {
      id: '20000000001',
      email: 'amal@example.com',
      name: 'Amal Hassan',
      givenName: 'Amal',
      familyName: 'Hassan',
    };
  },
  logOut: () => report('google', 'logOut'),
};
