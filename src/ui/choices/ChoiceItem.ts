export type ChoiceValue = string | number;

/** One of the answers that a control offers. */
export type ChoiceItem<Value = ChoiceValue> = { label: string; value: Value };
