export * from './billingTerms';
export * from './formatCurrency';
export * from './formatInputCurrency';
export * from './MonetaryValue';
export * from './planPriceDisplay';
export * from './toDollars';
