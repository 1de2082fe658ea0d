import { type Phone, readPhone } from '../../components/form/phone';
import type { Contact } from '../../platform/contacts';

/** Contacts whose name holds the text, in their order. */
export function contactsWith(text: string, contacts: readonly Contact[]): readonly Contact[] {
  const wanted = text.trim().toLowerCase();
  return contacts.filter(({ name }) => name.toLowerCase().includes(wanted));
}

/** What a contact fills in. One without a number leaves none behind that was typed for somebody else. */
export const filledBy = ({ name, phone: written = '' }: Contact, phone: Phone) => ({
  name,
  phone: readPhone(written, phone),
});
