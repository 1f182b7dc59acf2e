import { VIN_REGEX } from '@/common';
import { EScanType } from '@/features/vehicle-capture/EScanType';
import { ScanLookup } from './ScanLookup';

export function ScanLookupVin() {
  return (
    <ScanLookup
      scanType={EScanType.VIN}
      itemName="VIN"
      operation="find-user-by-vin"
      toSearch={vin => ({ vin })}
      regExpArray={[VIN_REGEX]}
      scanScreenConfigRaw={{
        headerText: 'VIN Search',
        subHeaderText: 'Center VIN barcode in the green box to lookup the vehicle',
      }}
      manualEntryScreenConfig={{
        headerText: 'VIN Search',
        subHeaderText: 'Please enter the VIN number of the vehicle you would like to look up',
      }}
    />
  );
}
