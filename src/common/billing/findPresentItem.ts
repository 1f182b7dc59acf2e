/** What a membership bills now. A plan that it had before may be left among its items, for none. */
export function findPresentItem<Item extends { quantity?: number | null }>(
  subscription: { items: { data: Item[] } } | null | undefined,
) {
  return subscription?.items.data.find(({ quantity }) => (quantity ?? 0) > 0);
}
