import { report } from './preview';

export interface FacebookUser {
  id: string;
  name: string;
}

export interface Facebook {
  start(): void;
  /** Nothing when the donor cancels; rejects when the login fails. */
  logIn(): Promise<FacebookUser | undefined>;
  logOut(): void;
}

export const facebook: Facebook = {
  start: () => report('facebook', 'start'),
  async logIn() {
    report('facebook', 'logIn');
    return { id: '10000000001', name: 'Amal' };
  },
  logOut: () => report('facebook', 'logOut'),
};
