import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

export interface Account {
  donorId: number;
  userName: string;
  password: string;
  fullName: string;
  /** Without the calling code. */
  mobile: string;
  callingCode: string;
  email: string;
  address: string;
  photo: string;
  countryId: number;
  /** Last four digits of the saved card. */
  card?: string;
  favouritePaymentTypeId: number;
  emailOptIn: boolean;
  smsOptIn: boolean;
  externalId?: string;
}

/** Every SMS and e-mail code of the stand-in. */
const CODE = '123456';

/** The donor who has given for years. */
export const FIRST_DONOR = 610001;

const fresh = { address: '', photo: '', countryId: 542, favouritePaymentTypeId: 8, emailOptIn: true, smsOptIn: true };

const fixed: Omit<Account, 'donorId'>[] = [
  {
    ...fresh,
    userName: 'amal',
    password: 'Amal-2024!',
    fullName: 'Amal Al-Kuwari',
    mobile: '33123456',
    callingCode: '974',
    email: 'amal@example.org',
    address: 'West Bay, Doha',
    photo: '@/pictures/portrait-mother-1.png',
    card: '4242',
  },
  {
    ...fresh,
    userName: 'khalid',
    password: 'Khalid-2024!',
    fullName: 'Khalid Al-Marri',
    mobile: '33222333',
    callingCode: '974',
    email: 'khalid@example.org',
    photo: '@/pictures/portrait-father-2.png',
    card: '0002',
  },
  // A second account on one phone number, so that its owner has to choose.
  {
    ...fresh,
    userName: 'khalid-family',
    password: 'Khalid-2024!',
    fullName: 'Al-Marri family',
    mobile: '33222333',
    callingCode: '974',
    email: 'family@example.org',
    photo: '@/pictures/portrait-family-3.png',
    favouritePaymentTypeId: 9,
  },
];

/** A phone number without blanks, plus signs and leading zeros. */
export const digits = (phone: string) => phone.replace(/\D/g, '').replace(/^0+/, '');

/** A code counts once: it is right again after the next message to the same phone. */
export function createCodes() {
  const used = new Set<string>();
  return {
    send: (phone: string) => void used.delete(digits(phone)),
    use(phone: string, code: unknown): boolean {
      const isRight = code === CODE && !used.has(digits(phone));
      if (isRight) used.add(digits(phone));
      return isRight;
    },
  };
}

export function createAccounts(secret: string) {
  const accounts: Account[] = fixed.map((account, index) => ({ ...account, donorId: FIRST_DONOR + index }));
  let lastId = FIRST_DONOR + fixed.length - 1;

  /** How often somebody was signed out everywhere, by donor. */
  const endings = new Map<number, number>();
  const endingsOf = (id: number) => endings.get(id) ?? 0;

  const seal = (text: string) => createHmac('sha256', secret).update(text).digest('base64url');
  const byId = (id: number) => accounts.find(({ donorId }) => donorId === id);

  return {
    byId,
    find: (fits: (account: Account) => boolean) => accounts.find(fits),

    /** A token names its donor and outlives a restart of the service. */
    tokenFor(account: Account): string {
      const text = `${account.donorId}.${endingsOf(account.donorId)}.${randomBytes(9).toString('base64url')}`;
      return `${text}.${seal(text)}`;
    },

    byToken(token: string): Account | undefined {
      const end = token.lastIndexOf('.');
      const given = Buffer.from(token.slice(end + 1));
      const expected = Buffer.from(seal(token.slice(0, Math.max(end, 0))));
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      const [id, endingsBefore] = token.split('.').map(Number);
      return endingsBefore >= endingsOf(id) ? byId(id) : undefined;
    },

    /** As after a new password: whoever is signed in to this account is so no more. */
    endSessions({ donorId }: Account) {
      endings.set(donorId, endingsOf(donorId) + 1);
    },

    byUserName: (name: string) => accounts.find(({ userName }) => userName.toLowerCase() === name.trim().toLowerCase()),
    byExternalId: (id: string) => accounts.find(({ externalId }) => externalId === id),
    byPhone: (phone: string) => accounts.filter(({ callingCode, mobile }) => digits(phone) === callingCode + mobile),

    add(details: Partial<Account>): Account {
      lastId += 1;
      const account: Account = {
        ...fresh,
        userName: `donor${lastId}`,
        password: '',
        fullName: '',
        mobile: '',
        callingCode: '',
        email: '',
        ...details,
        donorId: lastId,
      };
      accounts.push(account);
      return account;
    },

    remove(account: Account) {
      accounts.splice(accounts.indexOf(account), 1);
    },
  };
}
