import { licensePlateRegex } from '@/attendant/vehicle-entry/licensePlateRegex';
import { LICENSE_PLATE_SCAN } from '@/attendant/vehicle-entry/PlateDetailsFormLicensePlateScanAttendantApp';
import { EScanType } from '@/features/vehicle-capture/EScanType';
import { AttendantWizardOCRScan } from './scans/AttendantWizardOCRScan';

export function AttendantWizardMigrateMemberScanLicensePlateScreen() {
  return (
    <AttendantWizardOCRScan
      scanType={EScanType.LicensePlate}
      itemName="License Plate"
      regExpArray={[licensePlateRegex]}
      scanScreenConfigRaw={LICENSE_PLATE_SCAN}
      leaveOCRScanFlowText="Enter Manually"
      onOCRScanned={async data => ({ success: true, data })}
      toSearch={plate => ({ licensePlateNumberValue: plate, rfidValue: undefined })}
    />
  );
}
