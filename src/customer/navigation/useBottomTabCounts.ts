import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';

export interface TabCounts {
  unreadCount: number;
  freeSpinCount: number;
  remoteWashesCount: number;
}

/** What waits behind a tab. The messages and the games bring their numbers when they are built. */
export function useBottomTabCounts(): TabCounts {
  const { totalCount } = useWashWalletContext();
  return { unreadCount: 0, freeSpinCount: 0, remoteWashesCount: totalCount };
}
