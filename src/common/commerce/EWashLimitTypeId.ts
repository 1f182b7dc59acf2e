export enum EWashLimitTypeId {
  LimitPerApproach = 1,
  LimitPerAccount = 2,
}

export enum EWashLimitTypeLabel {
  LimitPerApproach = 'Limit per approach (user/vehicle)',
  LimitPerAccount = 'Limit per account',
}
