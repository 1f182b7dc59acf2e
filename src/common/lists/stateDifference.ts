/** Compares two lists of records: `identifiers` say which two are the same item, `modifiers` whether it has changed. */
export function getStateDifference<T extends object>(
  { oldState, newState }: { oldState: readonly T[]; newState: readonly T[] },
  { identifiers, modifiers }: { identifiers: readonly (keyof T)[]; modifiers: readonly (keyof T)[] },
) {
  const counterpart = (item: T, list: readonly T[]) => list.find(other => compareObjects(item, other, identifiers));
  const pairs = oldState.flatMap(before => {
    const after = counterpart(before, newState);
    return after ? [{ before, after, same: compareObjects(before, after, modifiers) }] : [];
  });

  return {
    added: newState.filter(item => !counterpart(item, oldState)),
    removed: oldState.filter(item => !counterpart(item, newState)),
    modified: pairs.filter(pair => !pair.same).map(pair => pair.after),
    unchanged: pairs.filter(pair => pair.same).map(pair => pair.before),
  };
}

/** Whether both records hold the same values in the named fields. */
export function compareObjects<T extends object>(one: T, other: T, fields: readonly (keyof T)[]): boolean {
  return fields.every(field => one[field] === other[field]);
}
