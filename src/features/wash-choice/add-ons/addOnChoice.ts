import { EAddOnType } from '@/common';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

/** What is chosen with a wash: any add-ons, and at most one upgrade. */
export interface AddOnChoice {
  /** In the order in which they were chosen. */
  ids: number[];
  upgradeId?: number;
}

export function startChoice(addOns: readonly AddOn[], ids: readonly number[] = []): AddOnChoice {
  const chosen = addOns.filter(({ id }) => ids.includes(id));
  return {
    ids: chosen.filter(addOn => !isUpgrade(addOn)).map(({ id }) => id),
    upgradeId: chosen.find(isUpgrade)?.id,
  };
}

/** The choice after a press on an add-on. */
export function toggleAddOn({ ids, upgradeId }: AddOnChoice, addOn: AddOn): AddOnChoice {
  const { id } = addOn;
  if (isUpgrade(addOn)) return { ids, upgradeId: id === upgradeId ? undefined : id };
  return { ids: ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id], upgradeId };
}

/** What the chosen upgrade brings with it. */
export function getIncludedIds(addOns: readonly AddOn[], { upgradeId }: AddOnChoice): number[] {
  const upgrade = addOns.find(({ id }) => id === upgradeId);
  return upgrade?.washType?.includedAddOns?.map(({ id }) => id) ?? [];
}

/** What is to be ordered: the upgrade first, and nothing that comes with it. */
export function getChosenAddOns(addOns: readonly AddOn[], choice: AddOnChoice): AddOn[] {
  const included = getIncludedIds(addOns, choice);
  return [choice.upgradeId, ...choice.ids].flatMap(
    id => addOns.find(addOn => addOn.id === id && !included.includes(addOn.id)) ?? [],
  );
}

/**
 * Each rule is a set of add-ons that the site has no code for. More or fewer of them are fine: only the set itself isn't
 * to be had, so that the last add-on missing from it can't be chosen next.
 */
export function checkCombinations(rules: readonly number[][] = [], ids: readonly number[]) {
  const missing = rules.map(rule => ({ rule, absent: rule.filter(id => !ids.includes(id)) }));
  return {
    isInvalid: missing.some(({ rule, absent }) => rule.length === ids.length && !absent.length),
    disabledIds: missing
      .filter(({ rule, absent }) => rule.length === ids.length + 1 && absent.length === 1)
      .flatMap(({ absent }) => absent),
  };
}

const isUpgrade = ({ type }: AddOn) => type === EAddOnType.WashUpgrade;
