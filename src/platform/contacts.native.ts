import { ContactField, Contact as PhoneContact, requestPermissionsAsync } from 'expo-contacts';
import type { Contact } from './contacts';

const { GIVEN_NAME, FULL_NAME, PHONES, THUMBNAIL } = ContactField;

export async function readContacts(): Promise<readonly Contact[]> {
  const { granted } = await requestPermissionsAsync();
  if (!granted) return [];
  const found = await PhoneContact.getAllDetails([GIVEN_NAME, FULL_NAME, PHONES, THUMBNAIL]);
  return found.map(({ id, givenName, fullName, phones, thumbnail }) => ({
    id,
    // Companies have no given name.
    name: givenName || fullName || '',
    phone: phones[0]?.number,
    picture: thumbnail ?? undefined,
  }));
}
