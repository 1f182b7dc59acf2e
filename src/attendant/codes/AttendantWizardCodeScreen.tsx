import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import type { AttendantCodeParams, AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useRetailWashCheckoutAttendant } from '@/attendant/wash-sale/checkout/useRetailWashCheckoutAttendant';
import { useHasFreeWashesAttendantApp } from '@/attendant/wash-sale/members/useHasFreeWashesAttendantApp';
import type { WashCode } from '@/features/activity/WashCode';
import { useShowZUDIntegration } from '@/features/locations/useShowZUDIntegration';
import { CodeScreenContentRouter } from '@/features/wash-codes/code-screen/CodeScreenContentRouter';
import { CodeScreenProvider } from '@/features/wash-codes/code-screen/CodeScreenProvider';
import { NoCodeAvailable } from '@/features/wash-codes/code-screen/NoCodeAvailable';
import { AfterWashModal } from './AfterWashModal';
import { AttendantCodeButtons } from './AttendantCodeButtons';
import { useGoToReverseScan } from './useGoToReverseScan';
import { useWashCompleteAttendantApp } from './useWashCompleteAttendantApp';

type CodeRoute = RouteProp<AttendantWizardParamList, EAttendantWizardScreens.GenerateCode>;

/** The code that a sale has led to. */
export function AttendantWizardCodeScreen() {
  const { params } = useRoute<CodeRoute>();
  const { handleNavOnClose } = useWashCompleteAttendantApp();
  return params.code ? (
    <GeneratedCode {...params} code={params.code} />
  ) : (
    <NoCodeAvailable isPaid={params.isPaid} onClosePress={handleNavOnClose} />
  );
}

function GeneratedCode(wash: AttendantCodeParams & { code: WashCode }) {
  const { code, siteId, addOns = [], services, tipAmount = 0, invoice, userActivityId } = wash;
  const { currentGarageVehicle } = useVehicleContextAttendantApp();
  const { impersonatedUserZudContext } = useUserContextAttendantApp();
  const { hasFreeBonusWash } = useHasFreeWashesAttendantApp();
  const { initiateCheckout, initiatingCheckout } = useRetailWashCheckoutAttendant();
  const { onWashCompleted, loading } = useWashCompleteAttendantApp();
  const { isZUDIntegration } = useShowZUDIntegration();
  // A further code takes the place of this one, and nobody is thanked again.
  const [isAfterWashOpen, setIsAfterWashOpen] = useState(!invoice || !!invoice.hosted_invoice_url);

  return (
    <CodeScreenProvider
      code={code}
      siteId={siteId}
      addOns={addOns}
      services={services}
      tipAmount={tipAmount / 100}
      invoice={invoice}
      userActivityId={userActivityId}
      vehicle={currentGarageVehicle}
      fromScannedCode={false}
      // The platform's own point of sale knows by itself when the wash is done.
      onWashComplete={skipMarking => onWashCompleted(code.external_id__c, isZUDIntegration || skipMarking)}
      loading={loading}
      initiateCheckoutAndNavigate={initiateCheckout}
      initiatingCheckout={initiatingCheckout}
      currentUser={impersonatedUserZudContext?.mobileUser}
      hasFreeBonusWash={hasFreeBonusWash}
    >
      <CodeScreenContentRouter goToReverseScanScreen={useGoToReverseScan()} buttons={<AttendantCodeButtons />} />
      <AfterWashModal {...wash} visible={isAfterWashOpen} setVisible={setIsAfterWashOpen} />
    </CodeScreenProvider>
  );
}
