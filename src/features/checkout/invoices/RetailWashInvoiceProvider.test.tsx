import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EGiftCardTypeId, EProductCategory, type GiftCardData, type StripePromotionCode } from '@/common';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { getDeviceLimitsFromStore } from '@/features/checkout/promo-validation/couponDeviceUses';
import { GetWashContextProvider } from '@/features/checkout/wash-selection/GetWashContext';
import { useRetailWashInvoiceContext } from './RetailWashInvoiceContext';
import { RetailWashInvoiceProvider } from './RetailWashInvoiceProvider';

const SHINE = { external_id__c: 'wash-2', name: 'Shine' };

beforeEach(() => {
  sandbox.data.billing.taxPercent = 0;
});

interface Sale {
  storedWashId?: number;
  /** In cents. */
  addOn?: number;
  /** The code of a deal. */
  initialPromoCode?: string;
}

/** A wash for $14.00 and an add-on for $6.00. */
async function start({ storedWashId, addOn = 600, initialPromoCode }: Sale = {}) {
  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
    { type: EProductCategory.AddOn, label: 'Tire shine', amount: addOn, id: 31 },
  ]);
  const initialInvoice = describeInvoice(sandbox.data, sale);
  const wash = { washSelections: { washType: SHINE, storedWashId }, initialPromoCode, setInitialPromoCode() {} };
  const wrapper = ({ children }: PropsWithChildren) => (
    <CheckoutForTests>
      <GetWashContextProvider value={wash as never}>
        <RetailWashInvoiceProvider
          initialInvoice={initialInvoice}
          vehicleId={201}
          tunnelSessionId={null}
          onOutdated={() => {}}
        >
          {children}
        </RetailWashInvoiceProvider>
      </GetWashContextProvider>
    </CheckoutForTests>
  );
  const { result } = renderHook(useRetailWashInvoiceContext, { wrapper });
  await waitFor(() => expect(result.current).toMatchObject({ invoice: { id: sale.id }, loadingInvoice: false }));
  return { checkout: () => result.current, due: () => result.current.invoice?.amount_due };
}

test('a stored wash pays for the wash until the customer keeps it, and the switch never says more than the invoice', async () => {
  const { checkout, due } = await start({ storedWashId: 7 });
  await waitFor(() => expect(due()).toBe(600));

  const choose = (storedWashApplied: boolean) =>
    act(async () => checkout().setStoredWashState({ ...checkout().storedWashState, storedWashApplied }));
  await choose(false);
  await waitFor(() => expect(due()).toBe(2000));

  sandbox.failNext('apply-stored-wash-to-invoice', 500);
  await choose(true);
  await waitFor(() => expect(checkout().storedWashState.storedWashApplied).toBe(false));
  expect(due()).toBe(2000);
});

test('the code of a deal is left for later while a stored wash pays for everything, also when its verdict is late', async () => {
  const release = sandbox.holdNext('validate-pay-per-wash');
  const { checkout, due } = await start({ storedWashId: 7, addOn: 0, initialPromoCode: 'HALF' });
  const paidByWallet = { invoice: { amount_due: 0 }, loadingInvoice: false, appliedPromoCode: null };
  await waitFor(() => expect(checkout()).toMatchObject(paidByWallet));

  await act(async () => checkout().setStoredWashState({ ...checkout().storedWashState, storedWashApplied: false }));
  await waitFor(() => expect(due()).toBe(700));
  await act(async () => release());
  expect(checkout().loadingInvoice).toBe(false);
});

test('a code is judged by what is bought, and its use on this device is counted when that is paid', async () => {
  const { checkout, due } = await start();
  const apply = (code: StripePromotionCode | null) => checkout().addOrRemovePromoCode(code);
  const countUses = async (code: StripePromotionCode) =>
    (await getDeviceLimitsFromStore(code.coupon)).map(({ limit }) => limit);

  const [refused, once] = await act(async () => [
    await checkout().validatePromoCode('MIRROR4'),
    await checkout().validatePromoCode('ONCE'),
  ]);
  expect(refused).toMatchObject({ valid: false, rejectionMessage: expect.stringContaining('product') });
  const code = once?.promoCode as StripePromotionCode;

  // Another change is on its way.
  const release = sandbox.holdNext('apply-tip-to-invoice');
  const tipping = act(() => checkout().updateInvoiceAddTip(100));
  await expect(apply(code)).rejects.toThrow('being changed');
  expect(await countUses(code)).toEqual([0, 0]);
  release();
  await tipping;

  await act(() => apply(code));
  expect([due(), checkout().appliedPromoCode?.code, await countUses(code)]).toEqual([1800, 'ONCE', [0, 0]]);
  await act(() => apply(null));
  expect([due(), checkout().appliedPromoCode]).toEqual([2100, null]);

  await act(() => apply(code));
  const paying = checkout().payInvoice();
  await pressText('Pay $18.00');
  await act(async () => paying);
  await waitFor(async () => expect(await countUses(code)).toEqual([1, 1]));
});

test('what is shown is what will be charged, also when the answer to a change is lost', async () => {
  const { checkout, due } = await start();
  const card: GiftCardData = { giftCardId: 2, giftCardTypeId: EGiftCardTypeId.ZUD, giftCardCode: 'GIFT300' };
  sandbox.finishLate('apply-gift-card-to-invoice');
  await act(() => checkout().handleApplyGiftCardToInvoice(card));
  expect(due()).toBe(1700);

  sandbox.loseNext('remove-gift-card-from-invoice');
  sandbox.failNext('get-invoice-by-id', 500);
  await act(() => checkout().handleRemoveGiftCardFromInvoice(card));
  expect(due()).toBe(2000);

  sandbox.loseNext('apply-tip-to-invoice');
  await act(() => checkout().updateInvoiceAddTip(100));
  expect(due()).toBe(2100);
});

test('a promo code whose answer was late can be taken off', async () => {
  const { checkout, due } = await start();
  const { promoCode } = (await act(() => checkout().validatePromoCode('ONCE'))) ?? {};
  sandbox.finishLate('apply-promo-code-to-invoice');
  await act(() => checkout().addOrRemovePromoCode(promoCode ?? null));
  expect([due(), checkout().appliedPromoCode?.code]).toEqual([1700, 'ONCE']);

  sandbox.finishLate('remove-promo-code-from-invoice');
  await act(() => checkout().addOrRemovePromoCode(null));
  expect([due(), checkout().appliedPromoCode]).toEqual([2000, null]);
});

test('a gift card pays its part, and a refusal says why', async () => {
  const { checkout, due } = await start();
  const card: GiftCardData = { giftCardId: 1, giftCardTypeId: EGiftCardTypeId.ZUD, giftCardCode: 'GIFT2500' };
  await act(() => checkout().handleApplyGiftCardToInvoice(card));
  expect(due()).toBe(0);
  expect(checkout().appliedGiftCardStates).toMatchObject([{ giftCardData: { giftCardId: 1 }, amount: 2000 }]);
  await act(() => expect(checkout().handleApplyGiftCardToInvoice(card)).rejects.toThrow('already'));

  await act(() => checkout().handleRemoveGiftCardFromInvoice({ ...card, giftCardCode: 'GIFT300' }));
  expect(screen.getByText(/it is not applied to this invoice/)).toBeTruthy();
  await act(() => checkout().handleRemoveGiftCardFromInvoice(card));
  expect(due()).toBe(2000);
});
