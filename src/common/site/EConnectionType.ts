export enum EConnectionType {
  USB = 1,
  WIFI = 2,
}

export enum EConnectionTypeLabel {
  USB = 'USB',
  WIFI = 'WIFI',
}

export const ConnectionTypeMap = new Map([
  [EConnectionType.USB, EConnectionTypeLabel.USB],
  [EConnectionType.WIFI, EConnectionTypeLabel.WIFI],
]);
