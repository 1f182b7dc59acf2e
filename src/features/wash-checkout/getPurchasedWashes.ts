import type { GetWashContextValue } from '@/features/checkout/wash-selection/GetWashContext';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

/** One wash, and the cleanings that are bought beside it. */
export interface PurchasedWashes {
  washType: WashTypeWithAddOns;
  addOns?: AddOn[] | null;
  interiorWashType?: WashTypeWithAddOns | null;
  interiorAddOns?: AddOn[] | null;
  detailWashType?: WashTypeWithAddOns | null;
  detailAddOns?: AddOn[] | null;
}

export type Selections = Pick<
  GetWashContextValue,
  'washSelections' | 'interiorWashSelections' | 'detailWashSelections'
>;

/** A cleaning that is bought alone is the wash itself, whether it stands in that place too or not. */
export function getPurchasedWashes({
  washSelections,
  interiorWashSelections: interior,
  detailWashSelections: detail,
}: Selections): PurchasedWashes | undefined {
  const washType = washSelections.washType ?? interior.washType ?? detail.washType;
  if (!washType) return undefined;

  const isMain = (selections: { washType?: WashTypeWithAddOns | null }) => selections.washType?.id === washType.id;
  return {
    washType,
    addOns: ([interior, detail].find(isMain) ?? washSelections).addOns,
    ...(!isMain(interior) && { interiorWashType: interior.washType, interiorAddOns: interior.addOns }),
    ...(!isMain(detail) && { detailWashType: detail.washType, detailAddOns: detail.addOns }),
  };
}

/** What was bought beside the wash: the cleanings, each with its add-ons. */
export function nameServices(selections: Selections): string[] {
  const { interiorWashType, interiorAddOns, detailWashType, detailAddOns } = getPurchasedWashes(selections) ?? {};
  const nameAll = (cleaning?: WashTypeWithAddOns | null, addOns?: AddOn[] | null) =>
    cleaning ? [cleaning.display_name || cleaning.name, ...(addOns ?? []).map(({ name }) => name)] : [];
  return [...nameAll(interiorWashType, interiorAddOns), ...nameAll(detailWashType, detailAddOns)];
}
