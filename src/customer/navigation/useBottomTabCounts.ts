import { useGames } from '@/customer/games/GamesContext';
import { useMessagesContext } from '@/customer/messages/MessagesContext';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';

export interface TabCounts {
  unreadCount: number;
  freeSpinCount: number;
  remoteWashesCount: number;
}

/** What waits behind a tab. */
export function useBottomTabCounts(): TabCounts {
  const { unreadCount } = useMessagesContext();
  const { freeSpinCount } = useGames();
  const { totalCount } = useWashWalletContext();
  return { unreadCount, freeSpinCount, remoteWashesCount: totalCount };
}
