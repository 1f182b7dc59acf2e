import { formatPhoneNumber } from './phoneNumbers';

/** A row of the users relation. Each part is there only when the query joined it. */
export type MobileUserWithPhoneNumbers = {
  contact?: {
    contactPhoneNumbers?: { phone_number?: string | null; is_primary?: boolean | null }[] | null;
  } | null;
};

/** The user's only phone number, else the primary one, else none. */
export function getContactPhoneNumber(user: MobileUserWithPhoneNumbers, format = false): string | undefined {
  if (!user.contact) throw new Error('Contact must be joined on mobile user');
  const numbers = user.contact.contactPhoneNumbers;
  if (!numbers) throw new Error('Contact phone numbers must be joined on contact');

  const chosen = numbers.length === 1 ? numbers[0] : numbers.find(number => number.is_primary);
  if (!chosen) return undefined;
  if (!chosen.phone_number) throw new Error('Contact phone number must have a phone_number value');
  return format ? formatPhoneNumber(chosen.phone_number) : chosen.phone_number;
}
