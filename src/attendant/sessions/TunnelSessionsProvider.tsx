import { type PropsWithChildren, useState } from 'react';
import { useFetchDataByKey, useOnChange } from '@/core';
import { useSessionList } from './lists/useSessionList';
import { useSessionRealTimeOffer } from './plan-offers/useSessionRealTimeOffer';
import { TunnelSessionsContextProvider } from './TunnelSessionsContext';
import { useFetchPaymentMethod } from './useFetchPaymentMethod';
import { useFetchTunnelSessions } from './useFetchTunnelSessions';
import { useSelectedSession } from './useSelectedSession';
import { useShowAutomatedVehicleDetection } from './useShowAutomatedVehicleDetection';
import { useTunnelSessionSignalR } from './useTunnelSessionSignalR';

/** The cars at the site, and the one that staff serve. */
export function TunnelSessionsProvider({ children }: PropsWithChildren) {
  const hasCameras = useShowAutomatedVehicleDetection();
  const list = useSessionList();
  const { sessions, getSession: _, ...loads } = list;
  /** Missing until the list was first kept up to date. */
  const [pollingMode, setPollingMode] = useState<boolean>();

  const { selected, select, isAwaited } = useSelectedSession(list);
  const { id } = selected?.sessionData ?? {};
  // In the same car somebody else may be found.
  const owner = selected && [id, selected.userData.userId, selected.vehicleData.vehicleId].join();
  const { getMemberData } = useFetchTunnelSessions();
  const member = useFetchDataByKey(owner, () => (id ? getMemberData(id) : undefined), { followsAccount: false });
  const payment = useFetchPaymentMethod(!!selected?.vehicleData.planName);
  const offer = useSessionRealTimeOffer({ ...selected?.sessionData, selectedTunnelSessionId: id });

  return (
    <TunnelSessionsContextProvider
      value={{
        ...loads,
        ...(pollingMode !== undefined && { tunnelSessions: sessions, initialLoadingState: getLoadingState(list) }),
        refreshing: Object.values(list.categories).some(({ isLoading }) => isLoading),
        pollingMode: pollingMode ?? false,

        selectedTunnelSession: selected,
        isSelectedSessionAwaited: isAwaited,
        setSelectedTunnelSessionId: select,
        selectedMemberData: member.data ?? undefined,
        // What is on the screen stays there until the answer.
        retrySelectedMemberData: () => member.retry({ setLoading: false }),
        loadingMemberData: member.loading || payment.loadingDefaultPaymentMethod,
        paymentMethod: payment.subscriptionPaymentMethod,
        retryPaymentMethod: payment.retryDefaultPaymentMethod,
        ...offer,
      }}
    >
      {hasCameras && <LiveFeed list={list} onPollingChange={setPollingMode} />}
      {children}
    </TunnelSessionsContextProvider>
  );
}

type SessionList = ReturnType<typeof useSessionList>;

/** A component of its own, so that a site without cameras needs no connection. */
function LiveFeed({ list, onPollingChange }: { list: SessionList; onPollingChange: (isPolling: boolean) => void }) {
  const { pollingMode } = useTunnelSessionSignalR(list);
  useOnChange(() => onPollingChange(pollingMode), [pollingMode]);
  return null;
}

function getLoadingState({ categories: { activeExterior, completeExterior, interior } }: SessionList) {
  return {
    initialExteriorNotCompleteLoading: !activeExterior.hasAnswered,
    initialExteriorCompleteLoading: completeExterior.wasAsked && !completeExterior.hasAnswered,
    initialInteriorLoading: interior.wasAsked && !interior.hasAnswered,
  };
}
