export * from './getContactPhoneNumber';
export * from './names';
export * from './phoneNumbers';
export * from './usZipCode';
