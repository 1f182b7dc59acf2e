import { licensePlateRegex } from '@/attendant/vehicle-entry/licensePlateRegex';
import { compactPlate } from '@/common';
import { EScanType } from '@/features/vehicle-capture/EScanType';
import { ScanLookup } from './ScanLookup';

export function ScanLookupLicensePlate() {
  return (
    <ScanLookup
      scanType={EScanType.LicensePlate}
      itemName="License Plate"
      operation="find-user-by-license-plate"
      toSearch={plate => ({ plateNumber: compactPlate(plate) })}
      regExpArray={[licensePlateRegex]}
      scanScreenConfigRaw={{
        headerText: 'Vehicle Search',
        subHeaderText: 'Center license plate in the green box to lookup the vehicle',
      }}
      manualEntryScreenConfig={{
        headerText: 'Vehicle Search',
        subHeaderText: 'Please enter the license plate of the vehicle you would like to look up',
      }}
    />
  );
}
