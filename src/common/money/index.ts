export * from './billingTerms';
export * from './MonetaryValue';
export * from './planPriceDisplay';
export * from './toDollars';
