/** Of the services that most people have their e-mail with. */
export const EMAIL_DOMAINS = ['gmail.com', 'yahoo.com', 'hotmail.com', 'outlook.com'];
export const QUICK_EMAIL_DOMAINS = ['gmail.com', 'yahoo.com', 'icloud.com', 'aol.com'];

/** What stands before the first "@", at this domain. */
export function setEmailDomain(text: string | null | undefined, domain: string) {
  return `${text?.split('@')[0] ?? ''}@${domain}`;
}
