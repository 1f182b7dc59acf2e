export enum ESecondaryLaneTunnelSessionStatusId {
  None = 1,
  PendingAccess = 2,
  AccessGranted = 3,
  AccessDenied = 4,
}

export enum ESecondaryLaneTunnelSessionStatusLabel {
  None = 'None',
  PendingAccess = 'Pending Access',
  AccessGranted = 'Access Granted',
  AccessDenied = 'Access Denied',
}
