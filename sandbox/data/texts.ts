import { EConfigurableText } from '@/common';

/** Only what the app has no wording of its own for, or where this tenant's differs from it. */
const TEXTS: Partial<Record<(typeof EConfigurableText)[keyof typeof EConfigurableText], string>> = {
  // Before signing in
  [EConfigurableText.SignInHeader]: 'Welcome back',
  [EConfigurableText.SignInSubHeader]: 'Enter your password to continue to [BusinessName].',
  [EConfigurableText.NewUserHeader]: 'Welcome to [BusinessName]',
  [EConfigurableText.NewUserSubHeader]: 'Choose a password for your new account.',
  [EConfigurableText.MigratingUserHeader]: 'Good to see you again',
  [EConfigurableText.MigratingUserSubHeader]:
    'We have moved to a new app. Choose a password to take your account along.',
  [EConfigurableText.ChangeEmailHeader]: 'Is this still your email?',
  [EConfigurableText.ChangeEmailSubHeader]: 'We send receipts and codes to it.',
  [EConfigurableText.VerifyEmailHeader]: 'Check your email',
  [EConfigurableText.VerifyEmailSubHeader]: 'We have sent a code to [Email].',
  [EConfigurableText.ForgotPasswordHeader]: 'Choose a new password',
  [EConfigurableText.ForgotPasswordSubHeader]: 'We have sent a code to [Email].',
  [EConfigurableText.PasswordChangeNeededHeader]: 'Choose a new password',
  [EConfigurableText.PhoneValidationHeader]: 'Verify your phone number',
  [EConfigurableText.PhoneValidationSubHeader]: 'So that your account stays yours.',
  [EConfigurableText.UserInfoFormHeader]: 'Nice to meet you[Name]',
  [EConfigurableText.UserInfoFormSubHeader]: 'A few details, and your first wash is ready.',
  [EConfigurableText.LockedAccountHeader]: 'Your account is locked',
  [EConfigurableText.LockedAccountText]: 'Please contact us, and we will sort it out together.',

  [EConfigurableText.GuestCarNamingConvention]: 'Guest Car',

  // Home
  [EConfigurableText.WelcomeScreen]: 'Welcome to [BusinessName]',
  [EConfigurableText.LocationListTitle]: 'Washes near you',
  [EConfigurableText.NonmemberByUserHomeScreenMembershipButton]: 'Become a Member',
  [EConfigurableText.NonmemberByUserHomeScreenPayPerWashButton]: 'Get a Wash',
  [EConfigurableText.JoinButton]: 'Become a Member',
  [EConfigurableText.JoinButtonAdditionalAccount]: 'Add Another Plan',
  [EConfigurableText.AboutScreenTitle]: 'About [BusinessName]',
  [EConfigurableText.AboutScreen]: 'Seven washes around the lakes, one membership for all of them.',
  [EConfigurableText.NoHelpOptions]: 'Please ask one of our attendants at the wash.',
  [EConfigurableText.HelpTicketScreenHeader]: 'How can we help?',
  [EConfigurableText.HelpTicketBodyAutoFooter]: '\\nAbout: [NeedsAssistanceOption]\\nPhone: [PhoneNumber]',
  [EConfigurableText.HelpTicketErrorMessageHeader]: 'Your ticket was not sent',
  [EConfigurableText.HelpTicketErrorMessageBody]: 'Please try again in a moment, or give us a call.',

  // Menu
  [EConfigurableText.LogoutConfirmationModalHeader]: 'Log out?',
  [EConfigurableText.LogoutConfirmationModalBody]: 'You can sign in again at any time.',

  // Getting a wash
  [EConfigurableText.HaveAttachmentsHeader]: '<h2 class="ql-align-center">Is anything attached to your vehicle?</h2>',
  [EConfigurableText.HaveAttachmentsAttachmentList]:
    '<ul><li>Roof racks, boxes and ladders</li><li>Bike racks and trailer hitches</li><li>Loose antennas or trim</li></ul>',

  // Membership
  [EConfigurableText.CancelPlanScreenTitle]: 'Cancel your plan?',
  [EConfigurableText.CancelPlanExplanation]: 'You can wash until the end of the period that you have paid for.',
  [EConfigurableText.UserSettingsLinkedAccountsName]: 'Linked Account',
  [EConfigurableText.VacuumActivatedTitle]: 'Your vacuum is running',
};

export function createTexts() {
  return Object.entries(TEXTS).map(([name, value__c], index) => ({
    id: index + 1,
    name,
    value__c: value__c as string | null,
  }));
}
