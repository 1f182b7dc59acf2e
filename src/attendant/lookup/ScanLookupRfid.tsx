import { EScanType } from '@/features/vehicle-capture/EScanType';
import { useRFIDCaptureStickerNumber } from '@/features/vehicle-capture/rfid/useRFIDCaptureStickerNumber';
import { ScanLookup } from './ScanLookup';

export function ScanLookupRfid() {
  const { itemName, rfidRegexArr, scanScreenConfig, manualEntryScreenConfig } = useRFIDCaptureStickerNumber();
  return (
    <ScanLookup
      scanType={EScanType.RFID}
      itemName={itemName}
      operation="find-user-by-rfid"
      toSearch={rfid => ({ rfid })}
      regExpArray={rfidRegexArr}
      scanScreenConfigRaw={scanScreenConfig}
      manualEntryScreenConfig={manualEntryScreenConfig}
    />
  );
}
