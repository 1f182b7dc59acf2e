/** Sets a field of the form that a lookup belongs to. */
export type SetFormValue = (name: string, value: string) => void;
