export * from './compareTexts';
export * from './mapFilterDefined';
export * from './stateDifference';
