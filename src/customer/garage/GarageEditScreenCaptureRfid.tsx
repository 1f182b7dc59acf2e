import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useGarageContext } from '@/features/garage/GarageContext';
import { RFIDCaptureStickerNumber } from '@/features/vehicle-capture/rfid/RFIDCaptureStickerNumber';

/** Gives the selected vehicle of the garage its tag. */
export function GarageEditScreenCaptureRfid() {
  const { selectedVehicle } = useGarageContext();
  const { modifyAccount } = useAccountsContext();
  const navigation = useRootNavigation();
  // The tag may be saved after the user has left.
  const leave = () => navigation.isFocused() && navigation.goBack();

  return (
    <RFIDCaptureStickerNumber
      vehicle={selectedVehicle?.accountVehicle.vehicle}
      onSuccess={accountContext => modifyAccount(async () => accountContext)}
      onNavigate={leave}
      scanScreenActionButton={{ text: 'Cancel', onPress: leave, keepManualEntry: true }}
    />
  );
}
