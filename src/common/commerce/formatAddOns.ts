/** The add-ons of someone's wash on one line. Those beyond `maxNames` are only counted: "Wax, Polish +1 more". */
export function formatAddOns(
  addOns: readonly (string | { name: string })[] | null | undefined,
  maxNames = Number.POSITIVE_INFINITY,
  emptyText = 'No Add Ons',
): string {
  const names = (addOns ?? []).map(addOn => (typeof addOn === 'string' ? addOn : addOn.name)).filter(Boolean);
  if (!names.length) return emptyText;

  const shown = names.slice(0, maxNames).join(', ');
  return names.length > maxNames ? `${shown} +${names.length - maxNames} more` : shown;
}
