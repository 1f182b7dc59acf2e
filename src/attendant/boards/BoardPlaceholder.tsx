import { useIsFocused } from '@react-navigation/native';
import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkTransparentLoadingModal, EmptyViewPlaceholder } from '@/ui';

/** Stands in place of a board that has no cars to show yet. */
export function BoardPlaceholder({ hasFailed, retry }: { hasFailed: boolean; retry: () => unknown }) {
  const hasCameras = useShowAutomatedVehicleDetection();
  const isFocused = useIsFocused();

  if (!hasCameras) {
    return (
      <EmptyViewPlaceholder
        brandImage="Generic"
        title="Vehicles are not detected at this site"
        message="Look up the customer, or start a sale from the home screen."
      />
    );
  }
  if (hasFailed) return <SomethingWentWrongScreen retry={retry} />;
  return isFocused && <EkTransparentLoadingModal />;
}
