import { EScanType } from '@/features/vehicle-capture/EScanType';
import { OcrScanScreen } from '@/features/vehicle-capture/OcrScanScreen';
import { licensePlateRegex } from './licensePlateRegex';

interface LicensePlateScanProps {
  onScanned: (plateNumber: string) => void;
  goBack: () => void;
}

export function PlateDetailsFormLicensePlateScanAttendantApp({ onScanned, goBack }: LicensePlateScanProps) {
  return (
    <OcrScanScreen<string>
      scanType={EScanType.LicensePlate}
      itemName="License Plate"
      regExpArray={[licensePlateRegex]}
      scanScreenConfigRaw={LICENSE_PLATE_SCAN}
      manualEntryScreenConfig={{
        headerText: 'Enter License Plate',
        subHeaderText: 'Please enter the license plate below',
      }}
      leaveOCRScanFlowText="Enter plate manually"
      onLeaveOCRScanFlow={goBack}
      onOCRScanned={async data => ({ success: true, data })}
      afterOCRScanned={({ data }) => {
        if (data) onScanned(data);
        goBack();
      }}
    />
  );
}

export const LICENSE_PLATE_SCAN = {
  headerText: 'License Plate Scan',
  subHeaderText: 'Center the license plate in the green box to capture the number',
};
