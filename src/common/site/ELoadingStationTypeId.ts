export enum ELoadingStationTypeId {
  Tunnel = 1,
  InteriorService = 2,
}

export enum ELoadingStationTypeLabel {
  Tunnel = 'Tunnel',
  InteriorService = 'Interior Service',
}
