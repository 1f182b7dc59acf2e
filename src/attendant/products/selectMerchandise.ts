import type { Merchandise } from './Merchandise';

export interface CatalogueLine extends Merchandise {
  quantity: number;
}

/** What is searched for by name, in one of the categories where some are chosen. */
export function selectLines(lines: CatalogueLine[], searchText: string, categoryIds: number[]) {
  const searched = searchText.toLowerCase();
  return lines.filter(
    ({ name, category_picklist_id }) =>
      name.toLowerCase().includes(searched) &&
      (!categoryIds.length || categoryIds.includes(category_picklist_id ?? NO_CATEGORY)),
  );
}

const NO_CATEGORY = -1;

export function sumUp(lines: CatalogueLine[]) {
  return {
    totalQuantity: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    subtotalInCents: lines.reduce((sum, { quantity, price_in_cents }) => sum + quantity * (price_in_cents ?? 0), 0),
  };
}
