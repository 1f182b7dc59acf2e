import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EIntervalType } from '@/common';
import { type AccountVehicle, BrandingContextProvider, selectBranding } from '@/core';
import { indexProducts } from './indexProducts';
import type { Product, ProductPrice } from './Product';
import { ProductsContextProvider } from './ProductsContext';
import { usePricesWithTieredAmount } from './usePricesWithTieredAmount';
import type { ProductsContextValue } from './useProductsContextProvider';
import { useTieredPriceInfo } from './useTieredPriceInfo';

const Tiers = [{ AmountPerUnit: 2499, UpToQuantity: 1 }, { AmountPerUnit: 1999 }];
const price = {
  id: 1,
  interval_type: EIntervalType.MONTH,
  interval_count: 1,
  metadata: { Tiers },
} as ProductPrice;
const products = [{ id: 1, prices: [price, { ...price, id: 2, parent_product_price_id: 1 }] }] as Product[];

const vehicle = (vehicleId: number, price_id: number) =>
  ({
    vehicleId,
    vehicle: { price_id },
    subscription: { id: `sub_${vehicleId}`, status: 'active', created: vehicleId, items: { data: [] } },
  }) as unknown as AccountVehicle;

const accountVehicles = [vehicle(11, 9), vehicle(12, 2)];
const MULTI = { isChargePerVehicleMulti: true, accountVehicles };

function ask<Answer>(useHook: () => Answer, limitPerPlan = false) {
  const generalInformation = { limit_multi_vehicle_discounts_to_vehicles_same_plan_level_only: limitPerPlan };
  const wrapper = ({ children }: PropsWithChildren) => (
    <BrandingContextProvider value={selectBranding({ branding: { generalInformation } }, [], '')}>
      <ProductsContextProvider value={indexProducts(products) as ProductsContextValue}>
        {children}
      </ProductsContextProvider>
    </BrandingContextProvider>
  );
  return renderHook(useHook, { wrapper }).result.current;
}

test.each([
  ['the first member of the account', { vehicleId: 11 }, false, '$24.99'],
  ['the second', { vehicleId: 12 }, false, '$19.99'],
  ['the second, who is the first on this plan', { vehicleId: 12 }, true, '$24.99'],
  ['a new one', { vehicleId: 13 }, false, '$19.99'],
  ['a new one on an empty account', { vehicleId: 13, accountVehicles: null }, false, '$24.99'],
  ['no vehicle in particular', {}, false, '$24.99'],
  ['any where vehicles are not charged together', { vehicleId: 13, isChargePerVehicleMulti: false }, false, '$24.99'],
  ['a prepaid term', { price: { ...price, prepaid_price_in_cents: 0 } }, false, '$0.00'],
  ['a price without tiers', { price: { ...price, metadata: {} } }, false, ''],
  ['no price', { price: null }, false, ''],
])('%s: %p, limited to the plan: %p, costs %p', (_, input, limitPerPlan, text) => {
  expect(ask(() => useTieredPriceInfo({ price, ...MULTI, ...input }), limitPerPlan).text).toBe(text);
});

test.each([
  ['the second member of the account', { vehicleId: 12 }, false, [1999]],
  ['the second, who is the first on this plan', { vehicleId: 12 }, true, [2499]],
  ['the next vehicle', {}, false, [1999]],
  ['any where vehicles are not charged together', { isChargePerVehicleMulti: false }, false, [2499]],
  ['no prices', { prices: null }, false, undefined],
])('a list has the prices for %s: %p, limited to the plan: %p', (_, input, limitPerPlan, amounts) => {
  const prices = ask(() => usePricesWithTieredAmount({ prices: [price], ...MULTI, ...input }), limitPerPlan);
  expect(prices?.map(({ amount }) => amount)).toEqual(amounts);
});
