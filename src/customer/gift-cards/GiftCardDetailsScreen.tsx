import { type RouteProp, useRoute } from '@react-navigation/native';
import { EGiftCardTransactionTypeId } from '@/common';
import { EkLoadingScreen, openWebBrowserAsync } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { EGiftCardsScreens, GiftCardsParamList } from '@/customer/routes/GiftCardsParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ZudScrollContainer } from '@/ui';
import { type GiftCardTransaction, getInvoiceUrl } from './GiftCardTransaction';
import { GiftCardTransactionItem } from './GiftCardTransactionItem';
import { useGiftCardTransactions } from './useGiftCardTransactions';

/** What a redeemed gift card was used for. */
export function GiftCardDetailsScreen() {
  const { params } = useRoute<RouteProp<GiftCardsParamList, EGiftCardsScreens.Details>>();
  const { transactions, transactionsLoading, isError, retry, firstCreditTransaction } = useGiftCardTransactions(
    params.giftCardId,
  );
  const getAction = useGetTransactionAction();

  if (transactionsLoading) return <EkLoadingScreen />;
  if (isError) return <SomethingWentWrongScreen retry={retry} />;
  return (
    <ZudScrollContainer>
      {transactions?.map(transaction => {
        const look =
          transaction.id === firstCreditTransaction?.id ? FIRST_CREDIT : LOOKS[transaction.transaction_type_id];
        return (
          look && (
            <GiftCardTransactionItem
              key={transaction.id}
              {...look}
              date={transaction.created}
              amount={transaction.amount_in_cents}
              onPress={getAction(transaction)}
            />
          )
        );
      })}
    </ZudScrollContainer>
  );
}

const { LoadedFromPurchase, RedeemedToApp, RedeemedToInvoice, AdjustedManually, VoidGiftCard } =
  EGiftCardTransactionTypeId;

const FIRST_CREDIT = { title: 'Loaded', icon: 'wallet-giftcard' };

/** The server may know others, which aren't shown. */
const LOOKS: Partial<Record<EGiftCardTransactionTypeId, typeof FIRST_CREDIT>> = {
  [LoadedFromPurchase]: { title: 'Reloaded', icon: 'wallet-giftcard' },
  [RedeemedToInvoice]: { title: 'Redeemed', icon: 'ticket-confirmation-outline' },
  [RedeemedToApp]: { title: 'Transfered to Wallet', icon: 'transfer' },
  [AdjustedManually]: { title: 'Manually Adjusted', icon: 'transfer' },
  [VoidGiftCard]: { title: 'Voided', icon: 'cancel' },
};

/** To the wallet, or to the user's own invoice. */
function useGetTransactionAction() {
  const { external_id__c: userId } = useUserContext().currentMobileUser;
  const navigation = useRootNavigation();

  return (transaction: GiftCardTransaction) => {
    if (transaction.transaction_type_id === RedeemedToApp) {
      return () => navigation.navigate(ERootScreens.WalletRoot, { screen: 'Initial' });
    }
    const { giftCardTransactionInvoice, giftCardTransactionPurchase } = transaction;
    const isOwn =
      giftCardTransactionPurchase?.purchased_by_user_id === userId ||
      giftCardTransactionInvoice?.redeemed_by_user_id === userId;
    const url = isOwn && getInvoiceUrl(transaction);
    return url ? () => openWebBrowserAsync(url) : undefined;
  };
}
