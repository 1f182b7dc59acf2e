export * from './mapFilterDefined';
export * from './stateDifference';
