export enum EInteriorServiceTunnelSessionStatusId {
  /** The session has no interior service. */
  None = 1,
  Pending = 2,
  AtLoadingBelt = 3,
  InProgress = 4,
  Completed = 5,
  Removed = 6,
}

export enum EInteriorServiceTunnelSessionStatusLabel {
  None = 'None',
  Pending = 'Pending',
  AtLoadingBelt = 'At Loading Belt',
  InProgress = 'In Progress',
  Completed = 'Completed',
  Removed = 'Removed',
}
