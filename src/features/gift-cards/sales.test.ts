import { act, renderHook } from '@testing-library/react-native';
import { EGiftCardPurchaseType, EGiftCardTypeId } from '@/common';
import { useGiftCardBalanceCheckState } from './balance/useGiftCardBalanceCheckState';
import { useGiftCardPurchaseSelections } from './purchase/useGiftCardPurchaseSelections';

test('nothing of one customer is left for the next one, nor comes late', () => {
  const initial = { purchaseType: EGiftCardPurchaseType.Digital };
  const { result, rerender } = renderHook(
    ({ sale }: { sale: number }) => ({
      ...useGiftCardPurchaseSelections(initial, sale),
      ...useGiftCardBalanceCheckState(sale),
    }),
    { initialProps: { sale: 1 } },
  );
  const { mergePurchaseSelections, setBalanceData } = result.current;
  const lookUp = () => {
    mergePurchaseSelections({ recipientEmail: 'jo@friends.test' });
    setBalanceData({
      giftCardCode: 'GIFT2500',
      giftCardType: EGiftCardTypeId.ZUD,
      redeemedToDateInCents: 0,
      currentBalanceInCents: 2500,
    });
  };
  act(lookUp);
  expect(result.current).toMatchObject({
    purchaseSelections: { ...initial, recipientEmail: 'jo@friends.test' },
    balanceData: { giftCardCode: 'GIFT2500' },
  });

  rerender({ sale: 2 });
  act(lookUp);
  expect(result.current.balanceData).toBeUndefined();
  expect(result.current.purchaseSelections).toMatchObject({ ...initial, recipientEmail: undefined });
});
