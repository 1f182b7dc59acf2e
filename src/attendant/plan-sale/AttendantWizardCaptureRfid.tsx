import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EConfigurableText } from '@/common';
import { type AccountContextRecord, useConfigurableText, useModal } from '@/core';
import type { PosPlanId } from '@/features/legacy-migration/PosPlan';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import { RFIDCaptureStickerNumber } from '@/features/vehicle-capture/rfid/RFIDCaptureStickerNumber';
import { useCompleteAttendantWizardNav } from './completion/useCompleteAttendantWizardNav';

/** A new member's car gets its tag. Without a plate it couldn't be known otherwise. */
export function AttendantWizardCaptureRfid() {
  const { posPlanId } = useMigrationRouteParams<{ posPlanId?: PosPlanId | null }>();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const { setImpersonatedUserContext } = useUserContextAttendantApp();
  const { served, getServed } = useServed();
  const goToNext = useCompleteAttendantWizardNav(posPlanId);
  const { actionComplete, close } = useModal();
  const text = useConfigurableText();

  const isStillServed = () => getServed().sale === served.sale;
  const goOn = () => goToNext(isStillServed);

  const finish = (accountContext: AccountContextRecord) => {
    const { external_id__c: accountId } = accountContext.account;
    setImpersonatedUserContext(held =>
      held?.accountContext.account.external_id__c === accountId ? { ...held, accountContext } : held,
    );
    if (!isStillServed()) return;
    actionComplete({
      successTextTitle: 'Sign Up Complete!',
      successTextButton: text(EConfigurableText.NewMemberModalButton, 'Close'),
      successAction: close,
      successActionTimeout: 1500,
    });
  };

  return (
    <RFIDCaptureStickerNumber
      vehicle={currentVehicle?.vehicle}
      onSuccess={finish}
      onNavigate={goOn}
      scanScreenActionButton={
        currentVehicle?.vehicle.does_not_have_license_plate
          ? undefined
          : { text: 'Skip', onPress: goOn, keepManualEntry: true }
      }
    />
  );
}
