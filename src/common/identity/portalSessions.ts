/** Why a session of the back-office portal was revoked. */
export enum EPortalSessionRevokedReasonId {
  UserLogout = 1,
  AdminRevoked = 2,
  SessionRevokedOther = 3,
}

export enum EPortalSessionRevokedReasonLabel {
  UserLogout = 'User Logout',
  AdminRevoked = 'Admin Revoked',
  SessionRevokedOther = 'Session Revoked Other',
}

/** Why a session of the back-office portal ended. */
export enum EPortalSessionLogoutReasonId {
  UserLogout = 1,
  InactivityTimeout = 2,
  SessionExpired = 3,
  SecureSessionMissing = 4,
  AdminRevoked = 5,
  SessionRevokedOther = 6,
  SessionPolicyChanged = 7,
}
