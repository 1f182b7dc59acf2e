/** The form that texting and look-ups need: "+15550102345". */
export function formatPhoneNumberNoHashesOrSpaces(text: string): string {
  const number = text.replace(/[()[\]{}\-\s]/g, '');
  // biome-ignore lint/suspicious/noConsole: this is the debug log.
  if (!/^\d+$/.test(number)) console.debug(`Not a valid phone number ${number}`);
  return `+1${number}`;
}
