/**
 * Whether a link may hand this to a screen. Anyone can write a link, and a screen that gets a record where it takes a
 * text breaks.
 */
export function isLinkParameter(name: string, value: unknown) {
  const kind = KINDS[name];
  return kind ? typeof value === kind : ['string', 'number', 'boolean'].includes(typeof value);
}

/** By name: a parameter is of the same kind wherever it is taken. */
const KINDS: Partial<Record<string, 'string' | 'number' | 'boolean' | 'record'>> = {
  title: 'string',
  subject: 'string',
  key: 'string',
  customButtonText: 'string',

  dealId: 'string',
  dealName: 'string',
  dealCode: 'string',
  subscriptionUpgradeDealId: 'string',
  locationId: 'string',
  locationName: 'string',
  licensePlateNumber: 'string',
  licensePlateState: 'string',

  prepaidPlanId: 'number',
  priceId: 'number',
  duration: 'number',

  selectMode: 'string',
  filterMode: 'string',
  origin: 'string',
  allowAddVehicle: 'boolean',
  goToPlanSignupOnComplete: 'boolean',
  disableAccountDropdown: 'boolean',
  openInMapsAppOnSelect: 'boolean',
  skipVehicleSelection: 'boolean',
  allowSkip: 'boolean',
  addVehicle: 'boolean',
  disableAnimation: 'boolean',
  autoSelectWashService: 'boolean',

  // Links carry no records.
  paymentDetails: 'record',
  code: 'record',
  location: 'record',
  survey: 'record',
  linkedAccountsToAdd: 'record',

  // Of a place within a place.
  screen: 'string',
  initial: 'boolean',
};
