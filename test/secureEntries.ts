/** What lies in the phone's secure store. */
export const secureEntries = new Map<string, string>();
