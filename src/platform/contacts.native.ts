import { ContactField, ContactsSortOrder, Contact as PhoneContact, requestPermissionsAsync } from 'expo-contacts';
import type { Contact } from './contacts';

const { GIVEN_NAME, FULL_NAME, PHONES, THUMBNAIL } = ContactField;

/** As they are shown. Unasked, Android gives them as they were written down. */
const order = { sortOrder: ContactsSortOrder.GivenName };

export async function readContacts(): Promise<readonly Contact[]> {
  const { granted } = await requestPermissionsAsync();
  if (!granted) return [];
  const found = await PhoneContact.getAllDetails([GIVEN_NAME, FULL_NAME, PHONES, THUMBNAIL], order);
  return found.map(({ id, givenName, fullName, phones, thumbnail }) => ({
    id,
    // Companies have no given name.
    name: givenName || fullName || '',
    phone: phones[0]?.number,
    picture: thumbnail ?? undefined,
  }));
}
