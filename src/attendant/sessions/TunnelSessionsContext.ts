import { initializeContext } from '@/core';
import type { PaymentMethod } from '@/features/payment-methods/PaymentMethodsContext';
import type { useSessionList } from './lists/useSessionList';
import type { MemberData } from './MemberData';
import type { useSessionRealTimeOffer } from './plan-offers/useSessionRealTimeOffer';
import type { TunnelSession } from './TunnelSession';
import type { SelectOptions } from './useSelectedSession';

type Loads = Omit<ReturnType<typeof useSessionList>, 'sessions' | 'getSession'>;

export interface TunnelSessionsContextValue extends Loads, ReturnType<typeof useSessionRealTimeOffer> {
  /** The cars at the site, as they come and go. Missing until they're looked for, and where no camera sees them. */
  tunnelSessions?: TunnelSession[];
  /** Missing as long as the cars are. */
  initialLoadingState?: {
    initialExteriorNotCompleteLoading: boolean;
    initialExteriorCompleteLoading: boolean;
    initialInteriorLoading: boolean;
  };
  refreshing: boolean;
  /** Whether the server is asked at intervals, since it can't tell of changes by itself. */
  pollingMode: boolean;

  /** The one that staff serve. */
  selectedTunnelSession?: TunnelSession;
  /** It was only just made, and its record is on the way. */
  isSelectedSessionAwaited: boolean;
  /** Also serves its customer, with their car. */
  setSelectedTunnelSessionId: (id: string | null | undefined, options?: SelectOptions) => void;
  selectedMemberData?: MemberData;
  retrySelectedMemberData: () => Promise<unknown>;
  /** Also while the card is on its way. */
  loadingMemberData: boolean;
  /** The card that pays for the plan of the selected car. */
  paymentMethod?: PaymentMethod;
  retryPaymentMethod: () => Promise<unknown>;
}

export const [TunnelSessionsContext, useTunnelSessionsContext, TunnelSessionsContextProvider] =
  initializeContext<TunnelSessionsContextValue>('Tunnel Session Context');
