import { report } from './preview';

interface GoogleUser {
  id: string;
  email: string;
  name: string | null;
  givenName: string | null;
  familyName: string | null;
}

/** Signs in with Google. Nothing when the donor cancels; rejects when it fails. */
export async function signInWithGoogle(): Promise<GoogleUser | undefined> {
  report('google', 'signIn');
  return { id: '20000000001', email: 'amal@example.com', name: 'Amal Hassan', givenName: 'Amal', familyName: 'Hassan' };
}
