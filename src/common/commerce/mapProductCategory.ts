import { namesake } from '@/common/lists/namesake';
import { EProductCategory } from './EProductCategory';
import { EProductCategoryId } from './EProductCategoryId';

export function mapProductCategoryIdToProductCategory(id: unknown) {
  const category = namesake(EProductCategoryId, EProductCategory, id);
  return category && !UNMAPPED.includes(category) ? category : undefined;
}

export function mapProductCategoryToProductCategoryId(category: unknown) {
  const id = namesake(EProductCategory, EProductCategoryId, category);
  return mapProductCategoryIdToProductCategory(id) && id;
}

/** These have an id, but nothing is ever looked up by it. */
const UNMAPPED = [EProductCategory.PrepaidPlanPromotion, EProductCategory.SubscriptionChange];
