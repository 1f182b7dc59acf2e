import type { ReactElement } from 'react';
import { EkLoadingScreen, type MobileUser, useFetchData, type VehicleRecord } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import { useRouteParams } from '@/features/navigation/useRouteParams';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';
import { useGuestVehicle } from '@/features/vehicles/useGuestVehicle';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { CodeScreenContentRouter } from './CodeScreenContentRouter';
import { CodeScreenProvider } from './CodeScreenProvider';
import { NoCodeAvailable } from './NoCodeAvailable';

/** What its route is given. */
export type ScannedCodeParams = Pick<
  CodeScreenParams,
  'code' | 'addOns' | 'tipAmount' | 'invoice' | 'userActivityId'
> & { vehicle?: VehicleRecord | null };

interface ScannedCodeCodeScreenGlobalProps {
  onWashCompleted: (codeExternalId: string, skipMarkActivityAsComplete: boolean) => unknown;
  onWashNavModalClosed: () => unknown;
  /** While `onWashCompleted` goes on. */
  popupLoading: boolean;
  goToReverseScanScreen: (code: WashCode) => void;
  initiateCheckout: (request: CheckoutRequest) => Promise<unknown>;
  initiatingCheckout: boolean;
  currentMobileUser?: MobileUser | null;
  hasFreeBonusWash: boolean;
  /** For an app that adds to what one can do with a code. */
  buttons?: ReactElement;
}

/** A code that was handed to the app, with the vehicle that it is for. */
export function ScannedCodeCodeScreenGlobal({
  onWashCompleted,
  onWashNavModalClosed,
  popupLoading,
  goToReverseScanScreen,
  initiateCheckout,
  initiatingCheckout,
  currentMobileUser,
  hasFreeBonusWash,
  buttons,
}: ScannedCodeCodeScreenGlobalProps) {
  const params = useRouteParams<ScannedCodeParams>();
  const { code, addOns, tipAmount, invoice, userActivityId } = params;
  const vehicle = useShownVehicle(params.vehicle);

  if (!vehicle) return <EkLoadingScreen />;
  if (!code) return <NoCodeAvailable onClosePress={onWashNavModalClosed} />;
  return (
    <CodeScreenProvider
      code={code}
      addOns={addOns}
      tipAmount={tipAmount / 100}
      invoice={invoice}
      userActivityId={userActivityId}
      vehicle={vehicle}
      fromScannedCode
      onWashComplete={skipMarking => onWashCompleted(code.external_id__c, skipMarking)}
      loading={popupLoading}
      initiateCheckoutAndNavigate={initiateCheckout}
      initiatingCheckout={initiatingCheckout}
      currentUser={currentMobileUser}
      hasFreeBonusWash={hasFreeBonusWash}
    >
      <CodeScreenContentRouter goToReverseScanScreen={goToReverseScanScreen} buttons={buttons} />
    </CodeScreenProvider>
  );
}

/** Nothing while the vehicle's pictures are looked for. */
function useShownVehicle(vehicle: ScannedCodeParams['vehicle']) {
  const guestVehicle = useGuestVehicle();
  const { fetchGarageVehicles } = useFetchGarageVehicles();
  const { data } = useFetchData(
    async () => (vehicle ? (await fetchGarageVehicles([{ vehicleId: vehicle.id, vehicle }]))[0] : undefined),
    { followsAccount: false, handleInitialDataLoad: Boolean(vehicle) },
  );
  return vehicle ? data : guestVehicle;
}
