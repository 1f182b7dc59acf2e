export type ZudCounterLayoutProps = {
  quantity?: number | null;
  /** Called with the quantity that is wanted next, which is always within the bounds. */
  onQuantityChange: (quantity: number) => void;
  minQuantity?: number;
  maxQuantity?: number;
  /** Shows buttons for steps of this size. */
  largeIncrementAmount?: number;
  disabled?: boolean;
  subtractDisabled?: boolean;
  addDisabled?: boolean;
  showError?: boolean;
  preventDirectInput?: boolean;
  inputPlaceholder?: string;
  /** What is counted. */
  accessibilityLabel?: string;
};
