import { View } from 'react-native';
import { licensePlateRegex } from '@/attendant/vehicle-entry/licensePlateRegex';
import { EScanType } from '@/features/vehicle-capture/EScanType';
import { OCRScan } from '@/features/vehicle-capture/OCRScan';
import { useGetDeviceType } from '@/ui';
import { ELicensePlateView, type QuickFix } from './useQuickFixLicensePlate';

/** Reads the plate with the camera, for the form. */
export function FixLicensePlateOCRScan({ setView, mergeFormState }: Pick<QuickFix, 'setView' | 'mergeFormState'>) {
  const { height, isTablet } = useGetDeviceType();
  const goBack = () => setView(ELicensePlateView.Form);

  return (
    <View style={{ height: Math.min(isTablet ? 800 : 500, 0.85 * height) }}>
      <OCRScan
        scanType={EScanType.LicensePlate}
        itemName="License Plate"
        regExpArray={[licensePlateRegex]}
        scanScreenConfig={{
          headerText: 'License Plate Scan',
          subHeaderText: 'Center the license plate in the green box to capture the number',
        }}
        lookingUpScreenMessage="Looking up vehicle..."
        identifiedScreenMessage="Successfully identified license plate"
        goToManualEntryOverride={goBack}
        leaveOCRScanFlowText="Enter Manually"
        onLeaveOCRScanFlow={goBack}
        hideManualEntryOnNotFound
        onOCRScanned={async licensePlateNumber => ({ success: true, data: licensePlateNumber })}
        afterOCRScanned={({ data }) => {
          mergeFormState({ licensePlateNumber: data });
          goBack();
        }}
      />
    </View>
  );
}
