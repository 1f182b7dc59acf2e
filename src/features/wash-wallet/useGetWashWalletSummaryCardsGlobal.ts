import type { WashBalance } from './useWashWalletEndpoints';
import type { WashWalletSummaryCardProps } from './WashWalletSummaryCard';

/** Gives what makes cards of a balance, one for each type of wash. */
export function useGetWashWalletSummaryCardsGlobal() {
  return (
    balances: WashBalance[] | null | undefined,
    onCardPress: (washTypeId: string) => unknown,
  ): WashWalletSummaryCardProps[] =>
    (balances ?? []).map(({ washTypeId, washTypeName, washTypeImageUrl, count, countExpiringSoon }) => ({
      washTypeId,
      washType: washTypeName,
      numberOfWashesAvailable: count,
      numberOfWashesExpiringSoon: countExpiringSoon,
      imageUri: washTypeImageUrl ?? undefined,
      onPress: () => onCardPress(washTypeId),
    }));
}
