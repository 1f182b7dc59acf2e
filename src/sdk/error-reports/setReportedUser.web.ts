/** Only developers and tests read the browser's reports. */
export function setReportedUser(_email?: string) {}
