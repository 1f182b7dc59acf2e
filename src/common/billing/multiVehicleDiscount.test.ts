import type { AccountVehicle } from './AccountVehicle';
import { calculateSubscriptionNumber, getPricesWithTierAmount } from './multiVehicleDiscount';

const BASIC = 10;
const BASIC_CHILD = 11;
const DELUXE = 20;

function vehicle(
  vehicleId: number,
  created: number,
  { price_id = BASIC, status = 'active', itemCreated = created } = {},
): AccountVehicle {
  const items = {
    data: [
      { quantity: 0, created: 0 },
      { quantity: 1, created: itemCreated },
    ],
  };
  return { vehicleId, vehicle: { price_id }, subscription: { id: `sub_${vehicleId}`, status, created, items } };
}

const OLD = vehicle(1, 100);
const NEW = vehicle(2, 200);
const CANCELED = vehicle(3, 50, { status: 'canceled' });
const OTHER_PLAN = vehicle(4, 60, { price_id: DELUXE });
const SAME_LEVEL = vehicle(5, 70, { price_id: BASIC_CHILD });
const CHANGED_PLAN = vehicle(6, 10, { itemCreated: 300 });

test.each([
  ['the next vehicle comes after all', [NEW, OLD], undefined, false, 3],
  ['the oldest membership is the first', [NEW, OLD], 1, false, 1],
  ['the younger one is the second', [NEW, OLD], 2, false, 2],
  ['a canceled one counts as the next', [NEW, OLD, CANCELED], 3, false, 3],
  ['memberships of other plans count', [NEW, OLD, OTHER_PLAN], undefined, false, 4],
  ['or not, where the discount is per plan', [NEW, OLD, OTHER_PLAN, SAME_LEVEL], undefined, true, 4],
  ['age is that of the membership', [CHANGED_PLAN, OLD, NEW], 6, false, 1],
  ['or that of the present plan, where the discount is per plan', [CHANGED_PLAN, OLD, NEW], 6, true, 3],
])('the number of a vehicle: %s', (_, accountVehicles, selectedVehicleId, limitPerPlan, number) =>
  expect(
    calculateSubscriptionNumber({
      accountVehicles,
      selectedVehicleId,
      limitPerPlan,
      priceId: BASIC,
      childPriceIds: [BASIC_CHILD],
    }),
  ).toBe(number),
);

test('prepaid memberships neither get nor give a discount', () => {
  const input = { accountVehicles: [OLD, OTHER_PLAN], limitPerPlan: false, childPriceIds: [] };
  const prepaidSubscriptionPriceLookup = { [DELUXE]: true };
  expect(calculateSubscriptionNumber({ ...input, priceId: DELUXE, prepaidSubscriptionPriceLookup })).toBe(1);
  expect(calculateSubscriptionNumber({ ...input, priceId: BASIC, prepaidSubscriptionPriceLookup })).toBe(2);
});

test.each([
  ['per vehicle', true, 1500],
  ['otherwise', false, 2000],
])('the second vehicle of an account that is charged %s', (_, isChargePerVehicleMulti, amount) => {
  const price = { id: BASIC, metadata: { Tiers: [{ AmountPerUnit: 2000, UpToQuantity: 1 }, { AmountPerUnit: 1500 }] } };
  expect(
    getPricesWithTierAmount({
      prices: [{ price, childPriceIds: [] }],
      isChargePerVehicleMulti,
      accountVehicles: [OLD],
      limitPerPlan: false,
    }),
  ).toEqual([{ ...price, amount }]);
});
