// What the phones' JavaScript engine has yet to learn, and the app and its libraries use.

if (!Array.prototype.toSorted) {
  Object.defineProperty(Array.prototype, 'toSorted', {
    configurable: true,
    writable: true,
    value<Item>(this: Item[], compare?: (one: Item, other: Item) => number) {
      return [...this].sort(compare);
    },
  });
}
