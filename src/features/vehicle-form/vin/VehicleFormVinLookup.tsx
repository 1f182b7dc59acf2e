import { VIN_REGEX } from '@/common';
import { EScanType } from '@/features/vehicle-capture/EScanType';
import { OcrScanScreen } from '@/features/vehicle-capture/OcrScanScreen';
import { useVehicleFormRoutes } from '@/features/vehicle-form/useVehicleFormRoutes';
import { useVINLookupVehicleForm } from './useVINLookupVehicleForm';

/** Fills the vehicle form below it by the VIN on the vehicle. */
export function VehicleFormVinLookup() {
  const navigation = useVehicleFormRoutes();
  // The vehicle may be found after the user has left.
  const goBack = () => navigation.isFocused() && navigation.goBack();
  const { lookupVehicleDetails, onDetailsFound } = useVINLookupVehicleForm(goBack);

  return (
    <OcrScanScreen
      scanType={EScanType.VIN}
      itemName="VIN"
      regExpArray={[VIN_REGEX]}
      scanScreenConfigRaw={{
        headerText: 'Scan for VIN',
        subHeaderText: 'Center the VIN barcode in the green box to lookup the vehicle',
      }}
      manualEntryScreenConfig={{
        headerText: 'Enter VIN',
        subHeaderText: 'Please enter the VIN of the vehicle you would like to look up',
      }}
      onOCRScanned={lookupVehicleDetails}
      afterOCRScanned={onDetailsFound}
      leaveOCRScanFlowText="Manually Enter Vehicle Info"
      onLeaveOCRScanFlow={goBack}
    />
  );
}
