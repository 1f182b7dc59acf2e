/** The consents that a user is asked for. */
export enum EAcknowledgmentKey {
  BayAttachments = 'BAY_ATTACHMENTS',
  LinkedAccounts = 'LINKED_ACCOUNTS',
  TermsAndConditions = 'TERMS_AND_CONDITIONS',
  TunnelAttachments = 'TUNNEL_ATTACHMENTS',
  AttendantModeSignUp = 'ATTENDANT_MODE_SIGN_UP',
  SelfSignUp = 'SELF_SIGN_UP',
}

/** How a consent is given: with a drawn signature, or with a confirm box and an agree button. */
export enum EAcknowledgementSignature {
  Written = 'Written',
  Button = 'Button',
}
