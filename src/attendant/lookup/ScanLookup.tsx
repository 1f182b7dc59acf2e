import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useAttendantUserLookupApi, type ZudUserContextRecord } from '@/core';
import { OcrScanScreen, type OcrScanScreenProps } from '@/features/vehicle-capture/OcrScanScreen';

interface ScanLookupProps
  extends Pick<
    OcrScanScreenProps,
    'scanType' | 'itemName' | 'regExpArray' | 'scanScreenConfigRaw' | 'manualEntryScreenConfig'
  > {
  operation: 'find-user-by-license-plate' | 'find-user-by-vin' | 'find-user-by-rfid';
  /** The value that is read, as the server is asked for it. */
  toSearch: (value: string) => Partial<Record<'plateNumber' | 'vin' | 'rfid', string>>;
}

/** Finds the owner of a car by what the camera reads on it, and serves them. */
export function ScanLookup({ operation, toSearch, ...scan }: ScanLookupProps) {
  const { post } = useAttendantUserLookupApi();
  const navigation = useAttendantWizardNavigation();
  const { goToAccountActionScreen } = useAttendantWizardNavHelpers();
  const remember = useStillServed();
  const serve = useServeOwner();

  return (
    <OcrScanScreen
      {...scan}
      leaveOCRScanFlowText="Search User Manually"
      onLeaveOCRScanFlow={() =>
        navigation.navigate(EAttendantWizardScreens.MemberLookup, { memberEmail: '', fromAttendantWizard: true })
      }
      onOCRScanned={async value => {
        const isStillServed = remember();
        const owner = await post<FoundOwner | undefined>(operation, toSearch(value));
        return owner ? { success: true, data: { owner, isStillServed } } : { success: false };
      }}
      afterOCRScanned={({ data }) => {
        // Whoever has left, or gone on with another car, looks for nobody any more.
        if (!data?.isStillServed() || !navigation.isFocused()) return;
        serve(data.owner);
        goToAccountActionScreen(false);
      }}
    />
  );
}

interface FoundOwner {
  vehicle: { vehicleId: number };
  zudUserContext: ZudUserContextRecord;
}

function useServeOwner() {
  const { impersonatedUserZudContext: present, impersonateByContext } = useUserContextAttendantApp();
  const { setVehicleId } = useVehicleContextAttendantApp();

  return ({ vehicle: { vehicleId }, zudUserContext: found }: FoundOwner) => {
    const isServed = present?.mobileUser.external_id__c === found.mobileUser.external_id__c;
    const isOnAccount = present?.accountContext.accountVehicles.some(known => known.vehicleId === vehicleId);
    // The account that was chosen for them stays, unless the car is on another one.
    if (isServed && isOnAccount) setVehicleId(vehicleId);
    else impersonateByContext(found, { vehicleId });
  };
}
