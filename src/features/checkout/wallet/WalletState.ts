import { initializeOwnedStateContext } from '@/features/checkout/initializeOwnedStateContext';
import type { WalletSwitch } from '@/features/checkout/invoices/InvoiceHolder';

/** Lets the customer switch whether the wallet pays. The owner tells the server. */
export const [useWalletState, WalletStateProvider] = initializeOwnedStateContext<WalletSwitch>('Wallet State');
