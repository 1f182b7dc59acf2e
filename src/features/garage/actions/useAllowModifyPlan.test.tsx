import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { StripeSubscription } from '@/core';
import { indexProducts } from '@/features/products/indexProducts';
import type { Product } from '@/features/products/Product';
import { ProductsContextProvider } from '@/features/products/ProductsContext';
import type { ProductsContextValue } from '@/features/products/useProductsContextProvider';
import { type MemberRights, useAllowModifyPlan } from './useAllowModifyPlan';

const plan = (id: number, prepaid_price_in_cents: number | null = null) =>
  ({ id, prices: [{ id: id * 10, prepaid_price_in_cents }] }) as Product;
const BRIGHT = plan(1);
const SHINE = plan(2);
const PREPAID = plan(3, 20_000);

const ending = { cancel_at: 100, current_period_end: 100 } as StripeSubscription;
const endingLater = { cancel_at: 101, current_period_end: 100 } as StripeSubscription;

test.each<[string, Product[] | undefined, Partial<MemberRights>, boolean]>([
  ['another plan', [SHINE], {}, true],
  ['several plans', [BRIGHT, SHINE], {}, true],
  ['only the plan that they have', [BRIGHT], {}, false],
  ['no plan', [], {}, false],
  ['plans that are still loading', undefined, {}, false],
  ['a term that is paid already', [BRIGHT, SHINE], { memberPriceId: 30 }, false],
  ['no membership', [BRIGHT, SHINE], { memberPriceId: undefined }, false],
  ["somebody else's account", [BRIGHT, SHINE], { isPrimaryAccountHolder: false }, false],
  ['an account with one plan for a single car', [BRIGHT, SHINE], { isChargePerVehicleSingle: true }, false],
  ['a fleet', [BRIGHT, SHINE], { isFleet: true }, false],
  ['a plan that ends with the paid period', [BRIGHT, SHINE], { selectedSubscription: ending }, false],
  ['a plan that ends later', [BRIGHT, SHINE], { selectedSubscription: endingLater }, true],
])('whether a member can change plan with %s', (_, productsForCurrentUser, rights, expected) => {
  const value = { ...indexProducts([BRIGHT, SHINE, PREPAID]), productsForCurrentUser } as ProductsContextValue;
  const { result } = renderHook(
    () =>
      useAllowModifyPlan({ selectedSubscription: null, isPrimaryAccountHolder: true, memberPriceId: 10, ...rights }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ProductsContextProvider value={value}>{children}</ProductsContextProvider>
      ),
    },
  );
  expect(result.current).toBe(expected);
});
