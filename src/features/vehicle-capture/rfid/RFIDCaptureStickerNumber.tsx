import { Keyboard } from 'react-native';
import {
  type AccountContextRecord,
  createDynamicErrorHandler,
  ErrorUtility,
  getReadableMessage,
  useAccountsApi,
  type VehicleRecord,
} from '@/core';
import { EScanType } from '@/features/vehicle-capture/EScanType';
import type { CustomScanButton } from '@/features/vehicle-capture/OCRScanCaptureSkipButton';
import type { ScanResult } from '@/features/vehicle-capture/OCRScanFlowContext';
import { OcrScanScreen } from '@/features/vehicle-capture/OcrScanScreen';
import { useRFIDCaptureStickerNumber } from './useRFIDCaptureStickerNumber';

interface RFIDCaptureStickerNumberProps {
  /** The one that gets the tag. */
  vehicle?: Pick<VehicleRecord, 'id' | 'account_id'>;
  /** Gets the account as it is with the tag. */
  onSuccess?: (accountContext: AccountContextRecord) => unknown;
  /** Leaves the screen. */
  onNavigate: () => unknown;
  scanScreenActionButton?: CustomScanButton;
}

/** Scans the tag on a vehicle, lets people check its number and saves it. */
export function RFIDCaptureStickerNumber({
  vehicle,
  onSuccess,
  onNavigate,
  scanScreenActionButton,
}: RFIDCaptureStickerNumberProps) {
  const { post } = useAccountsApi();
  const { itemName, legacyPosIntegrationId, rfidRegexArr, scanScreenConfig, manualEntryScreenConfig } =
    useRFIDCaptureStickerNumber();

  const save = async (rfid: string): Promise<ScanResult> => {
    Keyboard.dismiss();
    if (!legacyPosIntegrationId) return fail('No integration found for your current location.');
    if (!vehicle?.id || !vehicle.account_id || !rfid) {
      return fail('Could not find the vehicle or account to attach RFID to.');
    }

    const modification = { integrationId: legacyPosIntegrationId, vehicleId: vehicle.id, rfid };
    const saveAndLeave = async () => {
      const accountContext = await post<AccountContextRecord>(
        'set-vehicle-rfid',
        { accountId: vehicle.account_id, modification },
        { handleError: createDynamicErrorHandler('RFID_SAVE_ERROR', () => ({ vehicleId: vehicle.id, rfid })) },
      );
      await onSuccess?.(accountContext);
      await onNavigate();
    };
    return ErrorUtility.watchError(saveAndLeave).then(() => ({ success: true }), toFailure);
  };

  return (
    <OcrScanScreen
      scanType={EScanType.RFID}
      itemName={itemName}
      manuallyVerifyInput
      regExpArray={rfidRegexArr}
      scanScreenConfigRaw={scanScreenConfig}
      manualEntryScreenConfig={manualEntryScreenConfig}
      executeActionButtonText="Save"
      customScanScreenButton={scanScreenActionButton}
      leaveOCRScanFlowText="Cancel"
      onLeaveOCRScanFlow={onNavigate}
      onOCRScanned={save}
    />
  );
}

const fail = (errorMessage: string) => ({ success: false, errorMessage });

const toFailure = (error: unknown) =>
  fail(getReadableMessage(error) ?? "The RFID number failed to save to the customer's account.");
