import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EAccountType } from '@/common';
import type { StripeSubscription } from '@/core';
import { LocationContextProvider, useLocationContext } from '@/features/locations/LocationContext';
import { useLocationContextProvider } from '@/features/locations/useLocationContextProvider';
import type { Product } from './Product';
import { readProduct } from './useFetchProducts';
import { useProductsContextProvider } from './useProductsContextProvider';

jest.mock('@/sdk/location', () => ({
  PermissionStatus: {},
  areLocationServicesEnabled: async () => false,
  getLocationPermission: async () => ({ granted: false }),
}));

const LIST = 'user/products/get-all-products';
const MONONA = { latitude: 43.0571, longitude: -89.3266 };
const FITCHBURG = { latitude: 43.0231, longitude: -89.4241 };

const { Standard, Fleet, FleetPayPerWash, Employee } = EAccountType;

async function start(
  place: typeof MONONA | undefined,
  accountType = Standard,
  selectedSubscription?: StripeSubscription,
) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <SessionForTests>
      <Sites>{children}</Sites>
    </SessionForTests>
  );
  const { result } = renderHook(
    () => ({
      products: useProductsContextProvider(accountType, selectedSubscription),
      moveTo: useLocationContext().handleOverrideUserCoordinates,
    }),
    { wrapper },
  );
  const moveTo = async (to: typeof place) => {
    act(() => result.current.moveTo(to));
    await waitFor(() => expect(result.current.products.loading).toBe(false));
  };
  await moveTo(place);
  return { getProducts: () => result.current.products, moveTo };
}

function Sites({ children }: PropsWithChildren) {
  return (
    <LocationContextProvider value={useLocationContextProvider({ userZipCode: null })}>
      {children}
    </LocationContextProvider>
  );
}

/** The price groups whose pictures were asked for. */
const getRequestedGroups = () =>
  sandbox.requests
    .filter(({ path }) => path === LIST)
    .map(({ body }) => (body as { joins: { parameters?: { priceGroupId: number } }[] }).joins.at(-1)?.parameters)
    .map(parameters => parameters?.priceGroupId);

const member = (recurring: { interval: string; interval_count: number } | null, status = 'active') =>
  ({ status, items: { data: [{ created: 0, price: { recurring } }] } }) as StripeSubscription;

test.each([
  ['a customer', MONONA, Standard, undefined, [1999, 21989]],
  ['a customer at a site of another price group', FITCHBURG, Standard, undefined, [2299, 25289]],
  ['a fleet', MONONA, Fleet, undefined, [1499]],
  ['a fleet that pays per wash', FITCHBURG, FleetPayPerWash, undefined, [1499]],
  ['an employee', MONONA, Employee, undefined, [500]],
  ['an account of a type that is newer than the app', MONONA, 'Guild' as EAccountType, undefined, undefined],
  ['a monthly member', MONONA, Standard, member({ interval: 'month', interval_count: 1 }), [1999]],
  ['a yearly member', FITCHBURG, Standard, member({ interval: 'year', interval_count: 1 }), [25289]],
  ['a member every other month', MONONA, Standard, member({ interval: 'month', interval_count: 2 }), undefined],
  ['who was a member', MONONA, Standard, member({ interval: 'year', interval_count: 1 }, 'canceled'), [1999, 21989]],
  ['a member without a billing period', MONONA, Standard, member(null), undefined],
])('%s is offered their own prices', async (_, place, accountType, subscription, amounts) => {
  const { getProducts } = await start(place, accountType, subscription);
  const { productsForCurrentUser, standardProductsForPriceGroup } = getProducts();
  expect(productsForCurrentUser?.[0]?.prices.map(({ amount }) => amount)).toEqual(amounts);
  expect(standardProductsForPriceGroup?.[0]?.prices).toHaveLength(2);
});

test('what is not sold is not offered, nor as an upgrade, but can be looked up', async () => {
  const [, shine, gloss, mirror] = sandbox.data.products;
  if (!shine || !gloss || !mirror) throw new Error('Four sample plans are needed.');
  mirror.active = false;
  for (const price of gloss.prices) price.parent_product_price_id = 999;
  const [monthly, yearly] = shine.prices;
  if (monthly) monthly.active = false;

  const products = (await start(MONONA)).getProducts();
  expect(products.productsForCurrentUser?.map(({ name }) => name)).toEqual(['Bright', 'Shine']);
  expect(products.productsForCurrentUser?.[1]).toMatchObject({ prices: [{ id: yearly?.id }], upsellPlanMappings: [] });
  expect(products.allActiveProducts?.[1]?.upsellPlanMappings).toEqual([{ upsell_plan_id: 4 }]);

  expect(products.findPriceById(monthly?.id)?.amount).toBe(2799);
  expect(products.getPlanNameByPriceId(401)).toBe('Mirror');
  expect(products.getPlanNameByPriceId(12345)).toBe('Unlimited Membership');
  expect(products.findChildPrices(301)).toEqual([]);
  expect(products.findChildPrices(null)).toBeUndefined();
});

test('what a plan has none of may be missing', () => {
  const plan = { prices: [], upsellPlanMappings: null, basePlanMappings: null } as unknown as Product;
  expect(readProduct(plan)).toMatchObject({ upsellPlanMappings: [], basePlanMappings: [], planPriceGroupImages: [] });
});

test('the plans are asked for anew where others are sold, and neither with each step of the user nor at each site', async () => {
  const { getProducts, moveTo } = await start(undefined);
  expect(getRequestedGroups()).toEqual([1]);

  await moveTo(MONONA);
  const offered = getProducts().productsForCurrentUser;
  await moveTo({ ...MONONA, latitude: 43.0572 });
  expect(getProducts().productsForCurrentUser).toBe(offered);
  await moveTo(FITCHBURG);
  expect(getRequestedGroups()).toEqual([1, 2]);
});

test('a reload that fails keeps the plans on screen, and the next one clears the failure', async () => {
  const { getProducts } = await start(MONONA);
  sandbox.failNext(LIST, 500);
  await act(() => getProducts().refresh());
  expect(getProducts()).toMatchObject({ isError: true, loading: false });
  expect(getProducts().productsForCurrentUser).toHaveLength(4);

  await act(() => getProducts().refresh());
  expect(getProducts().isError).toBe(false);
});

test('without any site nothing is offered, though the plans are known', async () => {
  sandbox.data.sites = [];
  const products = (await start(MONONA)).getProducts();
  expect(getRequestedGroups()).toEqual([-1]);
  expect(products.productsForCurrentUser).toBeUndefined();
  expect(products.getPlanNameByPriceId(101)).toBe('Bright');
  expect(products.loading).toBe(false);
});
