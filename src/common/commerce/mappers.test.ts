import {
  EDroptopDiscountTypeId,
  EDroptopDiscountTypeLabel,
  getDroptopDiscountTypeId,
  getDroptopDiscountTypeLabel,
} from './EDroptopDiscountTypeId';
import { mapGiftCardTypeToLabel } from './EGiftCardTypeId';
import { mapStatusIdToLabel } from './EMobileUserActivityStatusId';
import { mapStoredWashSourceIdToStoredWashSource, mapStoredWashSourceToStoredWashSourceId } from './EStoredWashSource';
import { mapProductCategoryIdToProductCategory, mapProductCategoryToProductCategoryId } from './mapProductCategory';

test.each([
  [mapGiftCardTypeToLabel, 2, 'World Gift Card'],
  [mapGiftCardTypeToLabel, 3, undefined],
  [mapStatusIdToLabel, 3, 'Finished'],
  [mapStatusIdToLabel, 4, 'Indeterminate'],
  [mapProductCategoryIdToProductCategory, 12, 'Surcharge'],
  [mapProductCategoryIdToProductCategory, 13, undefined],
  [mapProductCategoryIdToProductCategory, 14, undefined],
  [mapProductCategoryIdToProductCategory, 16, undefined],
  [mapProductCategoryToProductCategoryId, 'Surcharge', 12],
  [mapProductCategoryToProductCategoryId, 'surcharge', undefined],
  [mapProductCategoryToProductCategoryId, 'PrepaidPlanPromotion', undefined],
  [mapStoredWashSourceIdToStoredWashSource, 2, 'LoyaltyReward'],
  [mapStoredWashSourceIdToStoredWashSource, 3, undefined],
  [mapStoredWashSourceToStoredWashSourceId, 'PrepaidWash', 1],
  [mapStoredWashSourceToStoredWashSourceId, 'AddOn', undefined],
])('%p of %p is %p', (map, input, output) => expect(map(input)).toBe(output));

test('Droptop discounts are named both ways, and anything else is refused by name', () => {
  expect(getDroptopDiscountTypeId('Percent')).toBe(EDroptopDiscountTypeId.Percent);
  expect(getDroptopDiscountTypeLabel(2)).toBe(EDroptopDiscountTypeLabel.Percent);
  expect(() => getDroptopDiscountTypeId('dollar')).toThrow('Unknown Droptop Discount Type label: dollar');
  expect(() => getDroptopDiscountTypeLabel(3)).toThrow('Unknown Droptop Discount Type ID: 3');
});
