export interface TabCounts {
  unreadCount: number;
  freeSpinCount: number;
  remoteWashesCount: number;
}

/** What waits behind a tab. The messages, the games and the wash wallet bring their numbers when they are built. */
export function useBottomTabCounts(): TabCounts {
  return NOTHING_WAITS;
}

// One and the same: a new object with each drawing would draw all tabs again.
const NOTHING_WAITS: TabCounts = { unreadCount: 0, freeSpinCount: 0, remoteWashesCount: 0 };
