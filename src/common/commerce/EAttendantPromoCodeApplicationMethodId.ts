/** Which memberships an attendant may sell with their own promo code. */
export enum EAttendantPromoCodeApplicationMethodId {
  DoNotApply = 1,
  ApplyOnlyToNewMemberships = 2,
  ApplyOnlyToMigratingMemberships = 3,
  ApplyToBothNewAndMigratingMemberships = 4,
}

export enum EAttendantPromoCodeApplicationMethodLabel {
  DoNotApply = 'DO_NOT_APPLY',
  ApplyOnlyToNewMemberships = 'APPLY_ONLY_TO_NEW_MEMBERSHIPS',
  ApplyOnlyToMigratingMemberships = 'APPLY_ONLY_TO_MIGRATING_MEMBERSHIPS',
  ApplyToBothNewAndMigratingMemberships = 'APPLY_TO_BOTH_NEW_AND_MIGRATING_MEMBERSHIPS',
}
