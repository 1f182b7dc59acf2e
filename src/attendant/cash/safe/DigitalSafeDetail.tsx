import { useState } from 'react';
import { CashActions } from '@/attendant/cash/CashActions';
import { OutdatedNote } from '@/attendant/cash/OutdatedNote';
import { takeCounts } from '@/attendant/cash/steps/availableCounts';
import type { CashOutcome } from '@/attendant/cash/useMoveCash';
import { useGetCashDrawersAtLocation } from '@/attendant/counter/drawers/useGetCashDrawersAtLocation';
import { formatCurrency } from '@/common';
import { TEST_IDS, useModal } from '@/core';
import {
  getDefaultDenominationCounts,
  getDollarAmountFromDenominationCounts,
  getTotalCountFromDenominationCounts,
} from '@/features/cash-counts/denominationCounts';
import { useLocationContext } from '@/features/locations/LocationContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  useAction,
  useOneAtATime,
  ZudCard,
  ZudContainer,
  ZudDivider,
  ZudLoadingIndicator,
  ZudScrollContainer,
  ZudText,
} from '@/ui';
import { DenominationRow } from './DenominationRow';
import { type SafeProcedure, SafeProcedureModal } from './SafeProcedureModal';
import { useGetDigitalSafe } from './useGetDigitalSafe';

/** What lies in the safe, and what staff do with it. */
export function DigitalSafeDetail() {
  const { safeDetails, loading, isError, retry, reload } = useGetDigitalSafe();
  const { cashDrawers, reload: loadDrawers } = useGetCashDrawersAtLocation();
  const { currentLocation } = useLocationContext();
  const { showError } = useModal();
  const [procedure, setProcedure] = useState<SafeProcedure>();
  const { isBusy, run } = useAction((step: () => Promise<void>) => step());
  const refresh = useOneAtATime();

  // Coins come to the safe from a drawer alone.
  const acceptsCoins = Boolean(currentLocation?.accept_coins && cashDrawers?.length);
  const defaultCounts = getDefaultDenominationCounts(acceptsCoins);
  const counts = safeDetails ? takeCounts(defaultCounts, safeDetails.counts) : [];

  const begin = (wanted: SafeProcedure) =>
    run(async () => {
      // Until the drawers are known, coins would be left out of the count.
      if (currentLocation?.accept_coins && !cashDrawers) await loadDrawers();
      if (await reload()) setProcedure(wanted);
      else showError('Safe information not loaded. Please try again.');
    });
  // An event whose answer was lost can't be sent again before the balance is there.
  const finish = (moveCash: () => Promise<CashOutcome>) =>
    run(async () => {
      await moveCash();
      setProcedure(undefined);
      await retry({ setLoading: false });
    });

  if (!safeDetails && isError) return <SomethingWentWrongScreen retry={retry} />;
  if (!safeDetails && loading) return <ZudLoadingIndicator />;

  return (
    <ZudContainer flex={1}>
      <ZudContainer
        testID={TEST_IDS.DigitalSafeDetail_ZudContainer_TotalValue}
        backgroundColor="white"
        flexDirection="row"
        justifyContent="space-between"
        padding={4}
      >
        <ZudContainer testID={TEST_IDS.DigitalSafeDetail_ZudContainer_TotalBills}>
          <ZudText.BodyMd color="text">Total Items</ZudText.BodyMd>
          <ZudText.BodyXxl color="text" fontWeight="bold">
            {getTotalCountFromDenominationCounts(counts)}
          </ZudText.BodyXxl>
        </ZudContainer>
        <ZudContainer testID={TEST_IDS.DigitalSafeDetail_ZudContainer_TotalBillsValue} alignItems="flex-end">
          <ZudText.BodyMd color="text">Total Value</ZudText.BodyMd>
          <ZudText.BodyXxl color="successDark" fontWeight="bold">
            {formatCurrency(getDollarAmountFromDenominationCounts(counts))}
          </ZudText.BodyXxl>
        </ZudContainer>
      </ZudContainer>
      {isError && <OutdatedNote retry={retry} />}
      <ZudScrollContainer
        tabIndex={0}
        padding={4}
        refreshControl={{
          refreshing: refresh.isBusy,
          onRefresh: () => void refresh.run(() => retry({ setLoading: false })),
        }}
      >
        <ZudCard padding={4} gap={4}>
          <ZudText.BodyLg color="text" fontWeight="bold">
            Denominations
          </ZudText.BodyLg>
          {counts.map(item => (
            <DenominationRow key={item.denomination} {...item} />
          ))}
        </ZudCard>
      </ZudScrollContainer>
      <ZudDivider />
      <CashActions
        disabled={isBusy}
        actions={[
          { label: 'Add Cash from Bank', icon: 'cash-plus', onPress: () => begin('addFromBank') },
          { label: 'Prepare Bank Deposit', icon: 'cash-minus', onPress: () => begin('bankDeposit') },
          { label: 'Cash Reconciliation', icon: 'scale-balance', onPress: () => begin('reconcile') },
        ]}
      />
      {procedure && safeDetails && (
        <SafeProcedureModal
          procedure={procedure}
          cashSourceId={safeDetails.cashSourceId}
          counts={counts}
          defaultCounts={defaultCounts}
          acceptsCoins={acceptsCoins}
          loading={isBusy}
          finish={finish}
          cancel={() => setProcedure(undefined)}
        />
      )}
    </ZudContainer>
  );
}
