import { useErrorHandler, useTunnelSessionCorrectionApi } from '@/core';

interface PlateCorrection {
  tunnelSessionId: string;
  requestedLicensePlateState: string;
  requestedLicensePlateNumber: string;
}

/** Corrects the plate of a car's visit. A failure is shown, and ends nothing. */
export function useCorrectSessionLicensePlate() {
  const { post } = useTunnelSessionCorrectionApi();
  const handleError = useErrorHandler();
  return (correction: PlateCorrection) =>
    post('correct-license-plate', correction).catch((error: unknown) =>
      handleError(error, 'Failed to correct vehicle. Please try again.'),
    );
}
