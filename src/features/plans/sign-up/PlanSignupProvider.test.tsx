import { createInvoice } from '@sandbox/billing/invoices';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { EProductCategory, type Invoice, type StripePromotionCode } from '@/common';
import type { Product } from '@/features/products/Product';
import { usePlanSignup } from './PlanSignupContext';
import { PlanSignupProvider } from './PlanSignupProvider';

const [bright, shine, gloss] = sandbox.data.products as [Product, Product, Product];
const upsell = { ...gloss, is_upsell: true };
const [monthly, yearly] = shine.prices as [Product['prices'][0], Product['prices'][0]];
const promoCode = sandbox.data.promoCodes[0] as StripePromotionCode;

let setOwner: (owner: string) => void;
function SignUp(props: PropsWithChildren<{ initialProducts: Product[] }>) {
  const [owner, set] = useState('Nora');
  setOwner = set;
  return <PlanSignupProvider {...props} owner={owner} acknowledgmentKey="NONE" />;
}
const serve = (owner: string) => act(() => setOwner(owner));

async function open(initialProducts: Product[] = [bright, shine]) {
  const App = inCustomerApp('new');
  const wrapper = ({ children }: PropsWithChildren) => (
    <App>
      <SignUp initialProducts={initialProducts}>{children}</SignUp>
    </App>
  );
  const { result, unmount } = renderHook(usePlanSignup, { wrapper });
  await waitFor(() => expect(result.current).toBeTruthy());
  return { signup: () => result.current, unmount };
}

test('another price or plan drops the promo code, the same price keeps it', async () => {
  const { signup } = await open();
  act(() => {
    signup().setSelectedProduct(shine);
    signup().setSelectedPrice(monthly);
    signup().setPromoCode(promoCode);
    signup().setPromotionDetails({ promotionalPriceInCents: 999 });
    signup().setAcceptedCheckoutWarning(true);
  });
  act(() => signup().setSelectedPrice({ ...monthly, amount: 1 }));
  expect(signup()).toMatchObject({ selectedPrice: { amount: 1 }, promoCode, acceptedCheckoutWarning: true });

  act(() => signup().setSelectedPrice(yearly));
  const dropped = { promoCode: null, promotionDetails: null, acceptedCheckoutWarning: false };
  expect(signup()).toMatchObject({ selectedPrice: { id: yearly.id }, ...dropped });

  act(() => signup().setPromoCode(promoCode));
  act(() => signup().setSelectedProduct(bright));
  expect(signup()).toMatchObject({ selectedProduct: { id: bright.id }, selectedPrice: null, ...dropped });
});

test('nothing that one customer has chosen is there for the next, nor what comes late for the one before', async () => {
  const { signup } = await open();
  act(() => {
    signup().setSelectedProduct(shine);
    signup().setSelectedPrice(monthly);
    signup().setPromoCode(promoCode);
    signup().setReferralCode('WASH1001');
    signup().setPosPlanId(7);
    signup().setDowngradeFromPrice(yearly);
  });
  const { setPromoCode, setReferralCode } = signup();
  serve('Max');
  act(() => {
    setPromoCode(promoCode);
    setReferralCode('WASH1001');
  });
  expect(signup()).toMatchObject({
    products: [bright, shine],
    selectedProduct: null,
    selectedPrice: null,
    promoCode: null,
    formerPromoCode: null,
    referralCode: null,
    posPlanId: null,
  });
});

test('what is offered alone is chosen, also below a larger plan that is given up again', async () => {
  const { signup } = await open([{ ...shine, prices: [monthly] }]);
  expect(signup()).toMatchObject({ selectedProduct: { id: shine.id }, selectedPrice: monthly });

  act(() => signup().setSelectedProduct(upsell));
  expect(signup()).toMatchObject({
    selectedProduct: { id: upsell.id },
    selectedBaseProduct: { id: shine.id },
    selectedPrice: null,
  });
  act(() => signup().cleaUpSellProduct());
  expect(signup()).toMatchObject({ selectedProduct: { id: shine.id }, selectedPrice: monthly });
});

test('who wants to pay less is offered what costs less, and no term that is paid at once', async () => {
  const prepaid = { ...monthly, id: 299, prepaid_price_in_cents: 9900 };
  const { signup } = await open([
    { ...bright, prices: bright.prices.slice(0, 1) },
    { ...shine, prices: [monthly, prepaid] },
    { ...gloss, prices: gloss.prices.slice(0, 1) },
  ]);
  const offered = () => signup().products?.flatMap(({ prices }) => prices.map(({ id }) => id));
  expect(offered()).toEqual([101, 201, 299, 301]);
  act(() => signup().setDowngradeFromPrice(gloss.prices[0] ?? null));
  expect(offered()).toEqual([101, 201]);
  act(() => signup().setDowngradeFromPrice(monthly));
  expect(offered()).toEqual([101]);
});

describe('the invoice of a term that is paid at once', () => {
  const purchase = { accountId: 'account-1', priceId: monthly.id, locationId: 'site-1', purchaserZipCode: '53703' };
  const create = async () => {
    const { id } = createInvoice(sandbox.data, 'user-new', [
      { type: EProductCategory.Subscription, label: 'Shine', amount: 9900 },
    ]);
    return { id, status: 'draft' } as Invoice;
  };
  const cleanedUp = () =>
    sandbox.requests.filter(({ path }) => path.endsWith('cleanup-invoice')).map(({ body }) => body as object);

  async function openWithPrice() {
    const app = await open([{ ...shine, prices: [monthly, yearly] }]);
    act(() => app.signup().setSelectedPrice(monthly));
    return app;
  }

  test('is used again for the same purchase, and given up once for another', async () => {
    const { signup, unmount } = await openWithPrice();
    const first = await act(() => signup().requestPrepaidSubscriptionInvoice(purchase, create));
    expect(signup().prepaidSubscriptionInvoice).toBe(first);
    expect(await act(() => signup().requestPrepaidSubscriptionInvoice({ ...purchase }, create))).toBe(first);
    expect(cleanedUp()).toEqual([]);

    const moved = { ...purchase, purchaserZipCode: '60601' };
    const second = await act(() => signup().requestPrepaidSubscriptionInvoice(moved, create));
    expect(second.id).not.toBe(first.id);
    act(() => signup().setPrepaidSubscriptionInvoice({ ...first, total: 1 }));
    expect(signup().prepaidSubscriptionInvoice).toBe(second);
    await waitFor(() => expect(cleanedUp()).toMatchObject([{ invoiceId: first.id }]));
    act(() => signup().setPrepaidSubscriptionInvoice({ ...first, amount_due: 0 }));
    expect(signup().prepaidSubscriptionInvoice).toBe(second);

    act(() => signup().setSelectedPrice(yearly));
    expect(signup().prepaidSubscriptionInvoice).toBeUndefined();
    await waitFor(() => expect(cleanedUp()).toMatchObject([{ invoiceId: first.id }, { invoiceId: second.id }]));
    unmount();
    await act(async () => {});
    expect(cleanedUp()).toHaveLength(2);
  });

  test('goes with the customer whom it was made for', async () => {
    const { signup } = await openWithPrice();
    const { id } = await act(() => signup().requestPrepaidSubscriptionInvoice(purchase, create));
    serve('Max');
    expect(signup().prepaidSubscriptionInvoice).toBeUndefined();
    await waitFor(() => expect(cleanedUp()).toMatchObject([{ invoiceId: id }]));
  });

  test('goes with the sign-up, also when it comes later', async () => {
    const { signup, unmount } = await openWithPrice();
    let answer = (_: Invoice) => {};
    const late = new Promise<Invoice>(resolve => {
      answer = resolve;
    });
    act(() => void signup().requestPrepaidSubscriptionInvoice(purchase, () => late));
    unmount();
    const invoice = await create();
    answer(invoice);
    await waitFor(() => expect(cleanedUp()).toMatchObject([{ invoiceId: invoice.id }]));
  });

  test('stays when it is paid, and no other one is made where the customer is then', async () => {
    const { signup, unmount } = await openWithPrice();
    const invoice = await act(() => signup().requestPrepaidSubscriptionInvoice(purchase, create));
    const paid = { ...invoice, status: 'paid' };
    act(() => signup().setPrepaidSubscriptionInvoice(paid));
    const moved = { ...purchase, locationId: 'site-2' };
    expect(await act(() => signup().requestPrepaidSubscriptionInvoice(moved, create))).toBe(paid);
    unmount();
    await act(async () => {});
    expect(cleanedUp()).toEqual([]);
  });

  test.each([
    ['is made anew', 'open', 2],
    ['stays where it was paid meanwhile', 'paid', 1],
  ])('after a night %s', async (_, status, invoices) => {
    const { signup } = await openWithPrice();
    const first = await act(() => signup().requestPrepaidSubscriptionInvoice(purchase, create));
    const [sale] = sandbox.data.invoices;
    if (sale) sale.status = status as typeof sale.status;
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 9 * 60 * 60 * 1000);
    await act(() => signup().requestPrepaidSubscriptionInvoice(purchase, create));
    now.mockRestore();
    expect(sandbox.data.invoices).toHaveLength(invoices);
    expect(signup().prepaidSubscriptionInvoice?.id === first.id).toBe(status === 'paid');
    await waitFor(() => expect(cleanedUp()).toHaveLength(invoices - 1));
  });

  test('stays until another one is there for it', async () => {
    const { signup, unmount } = await openWithPrice();
    const invoice = await act(() => signup().requestPrepaidSubscriptionInvoice(purchase, create));
    const moved = { ...purchase, locationId: 'site-2' };
    const fail = () => Promise.reject(new Error('No connection'));
    await act(() => expect(signup().requestPrepaidSubscriptionInvoice(moved, fail)).rejects.toThrow('No connection'));
    expect(cleanedUp()).toEqual([]);
    unmount();
    await waitFor(() => expect(cleanedUp()).toMatchObject([{ invoiceId: invoice.id }]));
  });
});
