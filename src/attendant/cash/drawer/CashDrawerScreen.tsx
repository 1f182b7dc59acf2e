import { type RouteProp, useRoute } from '@react-navigation/native';
import type {
  CashManagementParamList,
  EAttendantCashManagementScreens,
} from '@/attendant/cash/EAttendantCashManagementScreens';
import { OutdatedNote } from '@/attendant/cash/OutdatedNote';
import { useGetDigitalSafe } from '@/attendant/cash/safe/useGetDigitalSafe';
import { useLocationContext } from '@/features/locations/LocationContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useOneAtATime, ZudContainer, ZudText } from '@/ui';
import { ClosedState } from './ClosedState';
import { DrawerProcedureModal } from './DrawerProcedureModal';
import { OpenState } from './OpenState';
import { useCashDrawerDetails } from './useCashDrawerDetails';
import { useDrawerProcedures } from './useDrawerProcedures';

export function CashDrawerScreen() {
  const { deviceId } =
    useRoute<RouteProp<CashManagementParamList, EAttendantCashManagementScreens.CashDrawerDetail>>().params;
  const acceptsCoins = Boolean(useLocationContext().currentLocation?.accept_coins);
  const { drawerDetails, ...balance } = useCashDrawerDetails(deviceId, acceptsCoins);
  const safe = useGetDigitalSafe();
  const procedures = useDrawerProcedures(deviceId, balance, safe);
  const { procedure, isBusy, isPreparing, begin, finish, cancel } = procedures;
  const refresh = useOneAtATime();

  if (!drawerDetails && balance.isError) return <SomethingWentWrongScreen retry={balance.retry} />;
  // Under a dialog the screen stays, or its counts would go.
  if (!drawerDetails || (!procedure && (isPreparing || isBusy))) return <Loading />;

  const refreshControl = {
    refreshing: refresh.isBusy,
    onRefresh: () => void refresh.run(() => balance.retry({ setLoading: false })),
  };
  return (
    <>
      {balance.isError && <OutdatedNote retry={balance.retry} />}
      {drawerDetails.isOpen ? (
        <OpenState drawer={drawerDetails} acceptsCoins={acceptsCoins} begin={begin} refreshControl={refreshControl} />
      ) : (
        <ClosedState onOpen={() => begin('open')} refreshControl={refreshControl} />
      )}
      {procedure && (
        <DrawerProcedureModal
          procedure={procedure}
          drawer={drawerDetails}
          safeCounts={safe.safeDetails?.counts ?? []}
          acceptsCoins={acceptsCoins}
          loading={isBusy}
          finish={finish}
          cancel={cancel}
        />
      )}
    </>
  );
}

function Loading() {
  return (
    <ZudContainer flex={1} alignItems="center" justifyContent="center">
      <ZudText.BodyLg color="text">Loading...</ZudText.BodyLg>
    </ZudContainer>
  );
}
