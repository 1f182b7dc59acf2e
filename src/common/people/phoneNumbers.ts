/** A whole phone number in any usual spelling. Its groups: country code, area code, exchange, line number, extension. */
export const phoneRegExp = /^\s*(?:\+?(\d{1,3}))?[-. (]*(\d{3})[-. )]*(\d{3})[-. ]*(\d{4})(?: *x(\d+))?\s*$/;

export const BLOCKED_PHONE_NUMBER_MESSAGE = 'This phone number cannot be used. Please use another one.';

export const VOIP_PHONE_NUMBER_MESSAGE = 'Internet (VoIP) phone numbers are not accepted. Please use a mobile number.';

/** "555 010-2345", also while it is typed. A text with no digits or with more than ten is left as it is. */
export function formatPhoneNumber(text: string | null | undefined): string {
  const [, area, exchange, line] = /^(\d{1,3})(\d{0,3})(\d{0,4})$/.exec(normalizePhoneNumber(text) ?? '') ?? [];
  if (!area) return text ?? '';
  return area + (exchange && ` ${exchange}`) + (line && `-${line}`);
}

/** The digits alone. */
export function normalizePhoneNumber(text: string | null | undefined): string | undefined {
  return text?.replace(/[^0-9]/g, '');
}

/** The digits with the plus sign of a country code. */
export function removeSpacesAndDashesFromPhone(text: string): string {
  return text.replace(/[^0-9+]/g, '');
}
