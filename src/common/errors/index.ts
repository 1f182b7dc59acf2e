export * from './consoleLog';
export * from './EErrorId';
export * from './EErrorIdInternal';
export * from './getError';
export * from './prepaidPurchaseErrors';
