/**
 * The fields of a request's body. A "?" behind a name marks a field that may be missing or null:
 * `{ accountId: 'text', 'comment?': 'text', vehicleIds: ['number'] }`.
 */
export type BodyShape = { readonly [field: string]: FieldShape };

export type FieldShape = FieldKind | BodyShape | readonly [FieldShape];

type FieldKind = keyof FieldValues;

type FieldValues = {
  text: string;
  number: number;
  flag: boolean;
  /** For what the sandbox only hands on. */
  anything: unknown;
};

/** The body that a shape describes. */
export type BodyOf<Shape> = {
  [Field in keyof Shape as Field extends `${string}?` ? never : Field]: ValueOf<Shape[Field]>;
} & {
  [Field in keyof Shape as Field extends `${infer Name}?` ? Name : never]?: ValueOf<Shape[Field]> | null;
};

export type ValueOf<Shape> = Shape extends FieldKind
  ? FieldValues[Shape]
  : Shape extends readonly [infer Item]
    ? ValueOf<Item>[]
    : BodyOf<Shape>;

/** What is wrong with a body, each complaint naming its field; nothing when all is well. */
export function findBodyFaults(shape: BodyShape, body: unknown, path = ''): string[] {
  if (!isRecord(body)) return [`${path || 'The body'} is no record`];

  const fields = Object.entries(shape).map(([key, field]) => ({
    name: key.replace(/\?$/, ''),
    optional: key.endsWith('?'),
    field,
  }));
  const known = new Set(fields.map(({ name }) => name));
  const nameOf = (field: string) => (path ? `${path}.${field}` : field);

  return [
    ...Object.keys(body)
      .filter(name => !known.has(name))
      .map(name => `Unknown field "${nameOf(name)}"`),
    ...fields.flatMap(({ name, optional, field }) => {
      const value = body[name];
      if (value !== undefined && value !== null) return findFieldFaults(field, value, nameOf(name));
      return optional ? [] : [`Missing field "${nameOf(name)}"`];
    }),
  ];
}

function findFieldFaults(shape: FieldShape, value: unknown, path: string): string[] {
  if (isKind(shape)) return KIND_TESTS[shape](value) ? [] : [`Field "${path}" is no ${shape}`];
  if (!isList(shape)) return findBodyFaults(shape, value, path);
  if (!Array.isArray(value)) return [`Field "${path}" is no list`];
  return value.flatMap((item, index) => findFieldFaults(shape[0], item, `${path}[${index}]`));
}

const KIND_TESTS: Record<FieldKind, (value: unknown) => boolean> = {
  text: value => typeof value === 'string',
  number: value => typeof value === 'number',
  flag: value => typeof value === 'boolean',
  anything: () => true,
};

function isKind(shape: FieldShape): shape is FieldKind {
  return typeof shape === 'string';
}

function isList(shape: BodyShape | readonly [FieldShape]): shape is readonly [FieldShape] {
  return Array.isArray(shape);
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
