import { useNavigation } from '@react-navigation/native';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { DevLogger, useAwsS3Api, useErrorHandler, useModal, useTunnelSessionManagementApi, wait } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { EScanType } from '@/features/vehicle-capture/EScanType';
import { useOCR } from '@/features/vehicle-capture/useOCR';
import { resetToCustom } from '@/ui';
import { MODAL_CLOSES_MS } from './CaptureExteriorSessionAtEmptyLaneModal';

/** Gives what makes a session from a photo, at a lane or without one, and serves its customer. */
export function useCaptureVehicle(laneId?: string) {
  const navigation = useNavigation();
  const { showLoadingWithText, closeLoading, showError } = useModal();
  const handleError = useErrorHandler();
  const { setSelectedTunnelSessionId } = useTunnelSessionsContext();
  const remember = useStillServed();
  const { currentLocation } = useLocationContext();
  const { post: storeImage } = useAwsS3Api();
  const { post: manage } = useTunnelSessionManagementApi();
  const { processWithPlateRecognizer } = useOCR(EScanType.LicensePlate);

  const recognize = async (imageUrl: string) => {
    // Staff can correct the car later.
    const vehicleData = await processWithPlateRecognizer(imageUrl).catch(error =>
      DevLogger.warn(['Error processing with plate recognizer:', error]),
    );
    return vehicleData?.results?.length ? vehicleData : undefined;
  };

  const createSession = async (imageUrl: string, locationId: string) => {
    const vehicleData = await recognize(imageUrl);
    showLoadingWithText(vehicleData ? 'Creating session...' : 'No vehicle found. Creating manual session...');
    const body = { vehicleData, imageUrl, locationId, laneId, processInterior: false };
    const answer = await manage<{ tunnelSessionId?: string } | undefined>('create-session', body);
    if (!answer?.tunnelSessionId) throw new Error('The new session has no id.');
    return answer.tunnelSessionId;
  };

  return async (base64Image: string) => {
    const isStillServed = remember();
    showLoadingWithText('Capturing image...');
    const image = await storeImage<{ imageUrl: string }>('create-base64-image-file', { base64Image }).catch(error =>
      handleError(error, 'There was an error capturing the image, please try again.'),
    );
    if (!image) return;

    const locationId = currentLocation?.external_id__c;
    if (!locationId) {
      showError('No location found, please check your location settings.');
      return;
    }

    const sessionId = await createSession(image.imageUrl, locationId).catch(error =>
      handleError(error, 'There was an error creating the session, please try again'),
    );
    if (!sessionId) return;
    closeLoading();
    if (!isStillServed()) return;

    setSelectedTunnelSessionId(sessionId);
    await wait(MODAL_CLOSES_MS);
    const params = { washCompleteData: undefined, showSessionStatusPicker: true };
    const routes = [
      { name: EAttendantWizardScreens.AutomatedVehicleDetection },
      { name: EAttendantWizardScreens.Home, params },
    ];
    navigation.dispatch(resetToCustom(routes, 1));
  };
}
