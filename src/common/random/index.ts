export * from './randomStrings';
