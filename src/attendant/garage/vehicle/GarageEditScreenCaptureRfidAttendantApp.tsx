import { useAccountChange } from '@/attendant/acting-for/useAccountChange';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useGarageContext } from '@/features/garage/GarageContext';
import { RFIDCaptureStickerNumber } from '@/features/vehicle-capture/rfid/RFIDCaptureStickerNumber';

/** Gives the selected vehicle its tag. */
export function GarageEditScreenCaptureRfidAttendantApp() {
  const { selectedVehicle } = useGarageContext();
  const changeAccount = useAccountChange();
  const navigation = useAttendantWizardNavigation();
  // The tag may be saved after staff have left.
  const leave = () => navigation.isFocused() && navigation.goBack();

  return (
    <RFIDCaptureStickerNumber
      vehicle={selectedVehicle?.accountVehicle.vehicle}
      onSuccess={accountContext => changeAccount(async () => accountContext)}
      onNavigate={leave}
      scanScreenActionButton={{ text: 'Cancel', onPress: leave, keepManualEntry: true }}
    />
  );
}
