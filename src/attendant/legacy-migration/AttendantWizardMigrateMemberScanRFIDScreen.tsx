import { EScanType } from '@/features/vehicle-capture/EScanType';
import { useRFIDCaptureStickerNumber } from '@/features/vehicle-capture/rfid/useRFIDCaptureStickerNumber';
import { AttendantWizardOCRScan } from './scans/AttendantWizardOCRScan';

export function AttendantWizardMigrateMemberScanRFIDScreen() {
  const { itemName, legacyPosIntegrationId, rfidRegexArr, scanScreenConfig } = useRFIDCaptureStickerNumber();
  return (
    <AttendantWizardOCRScan
      scanType={EScanType.RFID}
      itemName={itemName}
      regExpArray={rfidRegexArr}
      scanScreenConfigRaw={scanScreenConfig}
      leaveOCRScanFlowText="Cancel"
      onOCRScanned={async data =>
        legacyPosIntegrationId
          ? { success: true, data }
          : { success: false, errorMessage: 'No integration found for your current location.' }
      }
      toSearch={rfidValue => ({ rfidValue, licensePlateNumberValue: undefined })}
    />
  );
}
