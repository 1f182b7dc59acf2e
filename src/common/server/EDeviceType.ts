export enum EDeviceType {
  // The server spells it so.
  iOS = 'iOs',
  Android = 'Android',
}
