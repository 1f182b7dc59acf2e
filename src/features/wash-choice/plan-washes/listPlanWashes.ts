import { getWashTypePrice } from '@/common';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { Product } from '@/features/products/Product';

/**
 * The ids of the washes that a plan pays for: first the one that has the plan's name, then those of the same kind that
 * cost no more. Of a plan without a namesake only the server knows what it pays for.
 */
export function listPlanWashes(plan: Pick<Product, 'name'>, washTypes: WashTypeWithAddOns[]): number[] {
  const own = washTypes.find(({ name }) => name === plan.name);
  if (!own) return [];

  const others = washTypes.filter(
    washType => washType !== own && getKind(washType) === getKind(own) && getPrice(washType) <= getPrice(own),
  );
  return [own, ...others].map(({ id }) => id);
}

const getPrice = (washType: WashTypeWithAddOns) => getWashTypePrice(washType) ?? 0;

const getKind = ({ service__c, cleaning_category__c, washTypeCategory }: WashTypeWithAddOns) =>
  [service__c, cleaning_category__c, washTypeCategory?.name].join();
