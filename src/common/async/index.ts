export * from './Blocker';
export * from './LazyAsync';
