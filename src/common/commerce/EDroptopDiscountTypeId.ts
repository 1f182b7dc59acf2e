import { namesake } from '@/common/lists/namesake';

export enum EDroptopDiscountTypeId {
  Dollar = 1,
  Percent = 2,
}

export enum EDroptopDiscountTypeLabel {
  Dollar = 'Dollar',
  Percent = 'Percent',
}

export function getDroptopDiscountTypeId(label: string) {
  const id = namesake(EDroptopDiscountTypeLabel, EDroptopDiscountTypeId, label);
  if (!id) throw new Error(`Unknown Droptop Discount Type label: ${label}`);
  return id;
}

export function getDroptopDiscountTypeLabel(id: number) {
  const label = namesake(EDroptopDiscountTypeId, EDroptopDiscountTypeLabel, id);
  if (!label) throw new Error(`Unknown Droptop Discount Type ID: ${id}`);
  return label;
}
