import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

export type AnalyticsParameters = Record<string, string | number | undefined>;

export async function logAnalyticsEvent(
  name: string,
  { firebase_screen: screen_name, ...parameters }: AnalyticsParameters,
) {
  // Phones know a screen by this name, and leave out what begins with "firebase_".
  await logEvent(getAnalytics(), name, screen_name ? { screen_name, ...parameters } : parameters);
}
