/**
 * The member of `to` whose name is that of `value` in `from`: the label of an id, or the id of a label.
 * Compared exactly; no value for what either table lacks.
 */
export function namesake<Name extends string, To>(
  from: Readonly<Partial<Record<Name, unknown>>>,
  to: Readonly<Partial<Record<Name, To>>>,
  value: unknown,
): To | undefined {
  const names = Object.keys(from) as Name[];
  const name = names.find(name => from[name] === value);
  return name && to[name];
}
