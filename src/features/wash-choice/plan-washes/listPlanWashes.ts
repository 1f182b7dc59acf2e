import { getWashTypePrice } from '@/common';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { Product } from '@/features/products/Product';
import type { WashTypePlanConversionMapping } from './useGetWashTypePlanConversionMappings';

/**
 * The ids of the washes that a plan pays for. First its own: that has the plan's name, else it's the best of those that
 * lead to the plan. With it come those of the same kind that cost no more.
 */
export function listPlanWashes(
  plan: Pick<Product, 'id' | 'name'>,
  washTypes: WashTypeWithAddOns[],
  mappings: WashTypePlanConversionMapping[],
): number[] {
  const leadsToPlan = ({ external_id__c }: WashTypeWithAddOns) =>
    mappings.some(({ wash_type_id, product_id }) => wash_type_id === external_id__c && product_id === plan.id);
  const own =
    findNamesake(plan, washTypes) ??
    washTypes.filter(leadsToPlan).toSorted((one, other) => getPrice(other) - getPrice(one))[0];
  if (!own) return [];

  const others = washTypes.filter(
    washType => washType !== own && getKind(washType) === getKind(own) && getPrice(washType) <= getPrice(own),
  );
  return [own, ...others].map(({ id }) => id);
}

export const findNamesake = (plan: Pick<Product, 'name'>, washTypes: WashTypeWithAddOns[]) =>
  washTypes.find(({ name }) => name === plan.name);

const getPrice = (washType: WashTypeWithAddOns) => getWashTypePrice(washType) ?? 0;

const getKind = ({ service__c, cleaning_category__c, washTypeCategory }: WashTypeWithAddOns) =>
  [service__c, cleaning_category__c, washTypeCategory?.name].join();
