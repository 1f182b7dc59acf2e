import type { PrepaidWashType, SelectionItem } from './PrepaidPromotionContext';

export function useWashTypeSelections(
  washTypes: readonly PrepaidWashType[] | null | undefined,
): SelectionItem<PrepaidWashType>[] {
  return (washTypes ?? [])
    .map(washType => ({
      key: washType.id,
      label: washType.display_name || washType.name,
      value: washType,
      ordinal: washType.ordinal__c ?? 0,
    }))
    .sort((one, other) => one.ordinal - other.ordinal);
}
