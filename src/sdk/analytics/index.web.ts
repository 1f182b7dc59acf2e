export type AnalyticsParameters = Record<string, string | number | undefined>;

/** The browser serves development and tests, whose events would only blur the figures. */
export async function logAnalyticsEvent(_name: string, _parameters: AnalyticsParameters) {}
