import { formatToPhone } from '@/core';

/** A phone number gets its hyphens while it is typed. Where it turns out to begin an e-mail, they go again. */
export function formatLookupText(typed: string, shown: string): string {
  if (isPartOfPhone(typed)) return formatToPhone(typed);
  const beginsEmail = isPartOfPhone(shown) && typed.startsWith(shown);
  return beginsEmail ? shown.replaceAll('-', '') + typed.slice(shown.length) : typed;
}

/** A hyphen at the end may be one of "1984-ann@...". iPhones copy a contact's number with marks around it that nobody sees. */
const isPartOfPhone = (text: string) => /^[\d\s()+\u202a-\u202e-]*\d[\s\u202a-\u202e]*$/.test(text);
