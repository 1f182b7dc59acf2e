import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';

export function useStartAWashButtonText() {
  const { currentLocation } = useLocationContext();
  const text = useConfigurableText();
  const name = currentLocation
    ? EConfigurableText.StartAWashButton
    : EConfigurableText.RemoteWashStartAWashButtonNotAtLocation;
  return text(name, 'Get A Wash');
}
