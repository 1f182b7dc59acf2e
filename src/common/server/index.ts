export * from './applications';
export * from './Compressor';
export * from './DynamicQuery';
export * from './DynamicSql';
export * from './EDeviceType';
export * from './EEndpointType';
export * from './EOtaStatus';
export * from './requestSources';
