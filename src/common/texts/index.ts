export * from './ConfigurableText';
export * from './EConfigurableText';
