import { EPicklistId } from '@/common';

/** What the sites sell beside washes, and in which categories. */
export function createMerchandise(siteExtIds: string[]) {
  const product = (id: number, name: string, price_in_cents: number, category: number, description: string) => ({
    id,
    name,
    price_in_cents,
    category_picklist_id: category,
    description: `<p>${description}</p>`,
    image_url: `sandbox://images/product/${encodeURIComponent(name)}.svg`,
    soldAt: siteExtIds,
  });
  return [
    product(1, 'Pine Air Freshener', 349, AIR, 'Smells of the woods for <b>30 days</b>.'),
    product(2, 'Vanilla Air Freshener', 349, AIR, 'Smells of a bakery for <b>30 days</b>.'),
    product(3, 'Microfiber Towel', 799, CARE, 'Dries without a scratch.'),
    product(4, 'Glass Cleaner', 1250, CARE, 'For clear sight, inside and out.'),
  ];
}

const AIR = 901;
const CARE = 902;

const PICKLIST = {
  picklist_id: EPicklistId.ProductCategories,
  picklist: { id: EPicklistId.ProductCategories, name: 'Product Categories' },
  active: true,
};

export const PRODUCT_CATEGORIES = [
  { ...PICKLIST, id: AIR, value: 'Air', key: 'air', ordinal: 1 },
  { ...PICKLIST, id: CARE, value: 'Car care', key: 'care', ordinal: 2 },
];
