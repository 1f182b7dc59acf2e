import { type RouteProp, useRoute } from '@react-navigation/native';
import { CashActions } from '@/attendant/cash/CashActions';
import type {
  CashManagementParamList,
  EAttendantCashManagementScreens,
} from '@/attendant/cash/EAttendantCashManagementScreens';
import { useGetDigitalSafe } from '@/attendant/cash/safe/useGetDigitalSafe';
import { dollarsToApiCents } from '@/features/cash-counts/cashAmounts';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useOneAtATime, ZudContainer, ZudNoteCard, ZudScrollContainer } from '@/ui';
import { KioskLevels } from './KioskLevels';
import { KioskProcedureModal } from './KioskProcedureModal';
import { getKioskTotals, KioskTotals } from './KioskTotals';
import { useKioskCash } from './useKioskCash';
import { useKioskProcedures } from './useKioskProcedures';

/** What a cash machine holds, and what staff do with it. */
export function CashManagementKioskScreen() {
  const { kioskId } =
    useRoute<RouteProp<CashManagementParamList, EAttendantCashManagementScreens.CashManagementKiosk>>().params;
  const { data: kiosk, ...balance } = useKioskCash(kioskId);
  const safe = useGetDigitalSafe();
  const procedures = useKioskProcedures(balance, safe);
  const { begin, empty, isBusy } = procedures;
  const refresh = useOneAtATime();

  // Under a dialog the screen stays, or its counts would go.
  if (balance.isError && !procedures.procedure) {
    return <SomethingWentWrongScreen customText="Unable to load kiosk cash details." retry={balance.retry} />;
  }
  const isOutOfSync = kiosk && dollarsToApiCents(getKioskTotals(kiosk).total) !== kiosk.expectedTotalInCents;

  return (
    <ZudContainer flex={1}>
      <ZudScrollContainer
        tabIndex={0}
        padding={4}
        gap={4}
        refreshControl={{
          refreshing: refresh.isBusy,
          onRefresh: () => void refresh.run(procedures.loadBalances),
        }}
      >
        {kiosk?.isBusy && (
          <ZudNoteCard
            colorType="warning"
            icon="information"
            header="Kiosk is Busy"
            body="The kiosk is currently still processing a previous action. Displayed counts may not be accurate."
            callToAction={{ message: 'Retry', action: balance.retry }}
          />
        )}
        <KioskTotals kiosk={kiosk} loading={balance.loading} />
        {isOutOfSync && (
          <ZudNoteCard
            colorType="warning"
            icon="information"
            header="Bill Discrepancy"
            body="Device total amount is currently out of sync with the database total amount in the kiosk. It is recommended that a reconciliation be performed at the earliest convenience"
          />
        )}
        <KioskLevels kiosk={kiosk} loading={balance.loading} />
      </ZudScrollContainer>
      <CashActions
        disabled={!kiosk || balance.loading || isBusy}
        actions={[
          { label: 'Add Cash to Kiosk', icon: 'cash-plus', onPress: () => begin('addCash') },
          { label: 'Replenish Cash to Recyclers', icon: 'sync', onPress: () => begin('replenish') },
          { label: 'Reset Replenishment Cassette', icon: 'cash-check', onPress: () => begin('resetCassette') },
          { label: 'Transfer Cash to Safe', icon: 'cash-fast', onPress: () => begin('transferToSafe') },
          { label: 'Empty Recyclers to Cashbox', icon: 'cash-refund', onPress: () => kiosk && empty(kiosk) },
          { label: 'Cash Reconciliation', icon: 'scale-balance', onPress: () => begin('reconcile') },
        ]}
      />
      {kiosk && procedures.procedure && (
        <KioskProcedureModal
          {...procedures}
          procedure={procedures.procedure}
          kiosk={kiosk}
          safeCounts={safe.safeDetails?.counts ?? []}
        />
      )}
    </ZudContainer>
  );
}
