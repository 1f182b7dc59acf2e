/** The screens of the sign-in flow. Without one, the look-up shows. */
export enum EAuthScreen {
  Lookup = 0,
  NewUser = 1,
  /** Sign-up of someone whom the platform knows and who can't sign in yet. */
  UserNeedsAuth = 2,
  VerifyPhone = 3,
  ChangeEmail = 4,
  MigrationSignUp = 5,
  ReturningUser = 6,
  VerifyEmail = 7,
  ForgotPassword = 8,
  PasswordChangeNeeded = 9,
  AttendantPinLogin = 10,
}
