import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { initializeStateContext } from '@/core';
import type { WalletSwitch } from '@/features/checkout/invoices/InvoiceHolder';

const [useWalletState, StateProvider] = initializeStateContext<WalletSwitch>('Wallet State');

export { useWalletState };

type WalletStateProviderProps = PropsWithChildren<{
  /** The switch as its owner holds it: what the owner takes back goes back here too. */
  initial: WalletSwitch;
  set: (state: WalletSwitch) => unknown;
}>;

/** Lets the customer switch whether the wallet pays. The owner tells the server. */
export function WalletStateProvider({ initial, set, children }: WalletStateProviderProps) {
  return (
    <StateProvider initial={initial} set={set}>
      <FollowOwner {...initial} />
      {children}
    </StateProvider>
  );
}

function FollowOwner({ useWalletBalance }: WalletSwitch) {
  const [state, merge] = useWalletState();
  const follow = useEffectEvent(() => {
    if (state.useWalletBalance !== useWalletBalance) merge({ useWalletBalance });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the owner changes is followed
  useEffect(() => follow(), [useWalletBalance]);
  return null;
}
