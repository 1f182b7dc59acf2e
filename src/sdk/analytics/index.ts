import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

export type AnalyticsParameters = Record<string, string | number | undefined>;

export async function logAnalyticsEvent(name: string, parameters: AnalyticsParameters) {
  await logEvent(getAnalytics(), name, parameters);
}
