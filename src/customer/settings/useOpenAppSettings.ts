import { openAppSettings } from '@/sdk/app-settings';
import { useAction } from '@/ui';

/** What the phone itself allows the app is changed on its own page there. */
export function useOpenAppSettings() {
  const { run } = useAction(openAppSettings, "We could not open your phone's settings. Please open them yourself.");
  return () => run();
}
