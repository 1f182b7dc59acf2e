export enum EPriceOptions {
  TEN = 0,
  TWENTY_FIVE = 1,
  FIFTY = 2,
  HUNDRED = 3,
  /** An amount that the buyer types. */
  OTHER = 4,
}

/** The amounts to choose from, in dollars; without a maximum all of them. */
export function getPresets(maximum: number | undefined) {
  return PRESETS.filter(({ amount }) => !maximum || amount <= maximum);
}

/** What is chosen at first. */
export function getFirstOption(presets: typeof PRESETS, amount: number | undefined) {
  const preset = amount ? presets.find(candidate => candidate.amount === amount) : presets[0];
  return preset?.option ?? EPriceOptions.OTHER;
}

const PRESETS = [
  { option: EPriceOptions.TEN, label: '$10', amount: 10 },
  { option: EPriceOptions.TWENTY_FIVE, label: '$25', amount: 25 },
  { option: EPriceOptions.FIFTY, label: '$50', amount: 50 },
  { option: EPriceOptions.HUNDRED, label: '$100', amount: 100 },
];
