import type { PropsWithChildren } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import { EkLoadingScreen, useOnChange, useOwnedState, type ZudUserContextRecord } from '@/core';
import { GarageContextProvider } from '@/features/garage/GarageContext';
import { useGarageContextProvider } from '@/features/garage/useGarageContextProvider';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';

/** The garage of the customer who is served. It follows the vehicle that staff have chosen for them. */
export function GarageProviderAttendantApp({ children }: PropsWithChildren) {
  const { served } = useServed();
  const { impersonatedUserZudContext: present, isError, refreshUserAccountContext } = useUserContextAttendantApp();
  // While another account of the customer is loading, the screens of the garage stay open.
  const [last, setLast] = useOwnedState(served.customer?.userId, present);
  if (present && present !== last) setLast(present);

  const context = present ?? last;
  if (!present && isError) return <SomethingWentWrongScreen retry={() => refreshUserAccountContext()} />;
  if (!context) return <EkLoadingScreen />;
  return <Garage context={context}>{children}</Garage>;
}

function Garage({ context, children }: PropsWithChildren<{ context: ZudUserContextRecord }>) {
  const { impersonationComplete, selectAccount } = useUserContextAttendantApp();
  const { currentVehicle } = useVehicleContextAttendantApp();
  const accountId = context.accountContext.account.external_id__c;
  const garage = useGarageContextProvider({
    currentZudUserContext: context,
    requestedAccountId: impersonationComplete ? accountId : undefined,
    selectAccount,
    allowViewAll: false,
  });

  useOnChange(() => {
    if (currentVehicle && currentVehicle.vehicle.account_id !== accountId) return;
    garage.selectVehicle(currentVehicle?.vehicleId, accountId).catch(() => {
      // Reported by the store. The vehicle is selected without it.
    });
  }, [accountId, currentVehicle?.vehicleId]);

  return <GarageContextProvider value={garage}>{children}</GarageContextProvider>;
}
