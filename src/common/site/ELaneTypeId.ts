export enum ELaneTypeId {
  Primary = 1,
  Secondary = 2,
  InteriorConveyor = 3,
}

export enum ELaneTypeLabel {
  Primary = 'Primary',
  Secondary = 'Secondary',
  InteriorConveyor = 'Interior Conveyor',
}
