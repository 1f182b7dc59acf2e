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

  // Staff in the customer app
  [EConfigurableText.AttendantPersonalAccountWarningHeader]: 'Is this for you?',
  [EConfigurableText.AttendantPersonalAccountWarning]:
    'You are signed in with your own account. Customers are served in attendant mode.',

  [EConfigurableText.GuestCarNamingConvention]: 'Guest Car',
  [EConfigurableText.RfidTagInfoModal]: '[BusinessName] reads the tag on your windshield, so that the gate knows you.',

  // Home
  [EConfigurableText.WelcomeScreen]: 'Welcome to [BusinessName]',
  [EConfigurableText.LocationListTitle]: 'Washes near you',
  [EConfigurableText.JoinButton]: 'Become a Member',
  [EConfigurableText.JoinButtonAdditionalAccount]: 'Add Another Plan',
  [EConfigurableText.AboutScreenTitle]: 'About [BusinessName]',
  [EConfigurableText.AboutScreen]: 'Seven washes around the lakes, one membership for all of them.',
  [EConfigurableText.HelpTicketBodyAutoFooter]: '\\nAbout: [NeedsAssistanceOption]\\nPhone: [PhoneNumber]',
  [EConfigurableText.HelpTicketErrorMessageBody]: 'Please try again in a moment, or give us a call.',

  // Washes for later
  [EConfigurableText.RemoteWashRedeemBody]: 'Your wash waits for you. Redeem it when you are at the site.',
  [EConfigurableText.RemoteWashRedeemButton]: 'Redeem Now',
  [EConfigurableText.RemoteWashSaveForLaterButton]: 'Save for Later',

  // Menu
  [EConfigurableText.LogoutConfirmationModalBody]: 'You can sign in again at any time.',

  // Settings
  [EConfigurableText.UpdatePasswordConfirmationMessage]:
    '<p class="ql-align-center">We will send a code to [UserEmail].</p>',

  // Plans of the earlier system

  // Telling friends
  [EConfigurableText.ReferralTemplateBody]:
    'Join me at Dunbrisk! With my code [ReferralCode] we both get $[ReferralDiscount] off.',
  [EConfigurableText.ReferralTemplateEmailSubject]: '$[ReferralDiscount] off your car wash',

  // Joining a plan
  [EConfigurableText.PlanSignUpSavings]: 'Save [savings]',

  // Getting a wash
  [EConfigurableText.AddOnSelectionHeader]: 'Anything else for your car?',
  [EConfigurableText.HaveAttachmentsAttachmentList]:
    '<ul><li>Roof racks, boxes and ladders</li><li>Bike racks and trailer hitches</li><li>Loose antennas or trim</li></ul>',

  [EConfigurableText.DailyWashLimitEnabled]: 'Another wash today?',
  [EConfigurableText.DailyWashLimitDisabled]: "You have had today's wash",
  [EConfigurableText.MonthlyWashLimitEnabled]: 'Another wash this month?',
  [EConfigurableText.MonthlyWashLimitDisabled]: "You have had this month's washes",
  [EConfigurableText.PaymentFailedMessage]: 'Your last payment did not go through. You can wash again once it is made.',
  [EConfigurableText.PaymentFailedButton]: 'Pay Now',

  // The wash wallet
  [EConfigurableText.WashWalletConfirmCarModalText]: 'This wash is for your [vehicleInfo]. Are you in it?',

  // Wash codes
  [EConfigurableText.CodeScreenInformation]: '<p>Your code works once, and only at this site.</p>',
  [EConfigurableText.ReverseScanScreenInfo]:
    '<p class="ql-align-center"><span style="color: var(--zud-color-white);">Hold the code on its screen in the frame.</span></p>',
  [EConfigurableText.VOvevScanQrInstructions]: '<p>Scan the code on the gate, and it opens for you.</p>',
  [EConfigurableText.VOvevIncompleteNotAtLocation]: '<p>This wash waits for you at [LocationName].</p>',
  [EConfigurableText.VacuumCodeExplainer]: 'Each vacuum runs for eight minutes.',

  // The rewards club
  [EConfigurableText.KrsModalHeaderText]: 'Fuel Rewards',
  [EConfigurableText.KrsSignedOutHeader]: 'Connect your fuel rewards',
  [EConfigurableText.KrsSignInHeader]: 'Connect your rewards card',
  [EConfigurableText.KrsSignInSubHeader]: 'Your points at the pump, in your wash app.',
  [EConfigurableText.KrsSignInPhoneError]: 'Is [PhoneNumber] the phone on your card?',
  [EConfigurableText.KrsRegisterHeader]: 'Collect points with every visit',
  [EConfigurableText.KrsResetPinDescription]: 'We will text a new PIN to the phone on your card.',
  [EConfigurableText.KrsErrorHeader]: 'The rewards club does not answer',
  [EConfigurableText.KrsErrorBody]: 'Please try again in a few minutes.',
  [EConfigurableText.KrsScanText]: 'Show this code at the pump or the till',
  [EConfigurableText.KrsNoActivityBody]: 'Show your card whenever you fill up.',
  [EConfigurableText.KrsSignOutMessage]: 'Do you want to sign out of your rewards card?',

  // The wallet
  [EConfigurableText.WalletScreenQrCodeHeader]: 'Add cash to your wallet',
  [EConfigurableText.WalletScreenQrCodeSubHeader]: 'Scan this code at any of our cash machines.',

  // Past washes
  [EConfigurableText.UsageHistoryZeroWashText]: 'Your first wash with [BusinessName] is a few taps away.',

  // Membership
  [EConfigurableText.InAppPauseNavigationHeader]: 'Pause Your Plan',
  [EConfigurableText.CancelPlanExplanation]: 'You can wash until the end of the period that you have paid for.',

  // Gift cards
  [EConfigurableText.EndUserGiftCardSendSuccessModalHeader]: 'Your gift is on its way',
  [EConfigurableText.EndUserGiftCardSendSuccessModalBody]: 'We have sent [GiftCardAmount] to [RecipientName].',
  [EConfigurableText.EndUserGiftCardHowItWorks]:
    '<p>A gift card comes by email. It pays for washes and plans at every [BusinessName], or goes into the wallet.</p>',
  [EConfigurableText.GiftCardsRedeemScreen]: 'Its value goes into your [BusinessName] wallet.',
  [EConfigurableText.GiftCardsRedeemModal]: 'You have $[GiftCardValue] more in your [BusinessName] wallet.',
  [EConfigurableText.GiftCardNoHistoryBody]: 'Here you will find those that you send and those that you get.',

  // Sharing an account
  [EConfigurableText.UserSettingsLinkedAccountsName]: 'Linked Account',
  [EConfigurableText.LinkedAccountsScreenHeaderWithActive]: 'Who shares your garage',
  [EConfigurableText.LinkedAccountsScreenSubHeaderWithActive]: 'Share it with up to [number] people.',
  [EConfigurableText.LinkedAccountsScreenNonPrimaryHeader]: 'A garage that is shared with you',
  [EConfigurableText.LinkedAccountsScreenNonPrimarySubHeader]: 'You wash with its vehicles and plans.',
  [EConfigurableText.LinkedAccountScreenNoLinkedBody]: 'Share your garage with your family, and everybody can wash.',
  [EConfigurableText.LinkedRemoveUserConfirmation]: 'They will no longer see the garage, nor wash with it.',

  // The attendant wizard
  [EConfigurableText.AmWizardHomeHeader]: 'Welcome to [BusinessName]!',
  [EConfigurableText.AmWizardHomeSubHeader]: '<p class="ql-align-center">What can I do for you today?</p>',
  [EConfigurableText.AmWizardHomeHeaderAvdMember]: 'Welcome back, [UserName]!',
  [EConfigurableText.AmWizardHomeSubheaderAvdMember]:
    '<p class="ql-align-center">Your plan is ready. Which wash would you like?</p>',
  [EConfigurableText.AmWizardHomeHeaderAvdRetail]: 'Good to see you, [UserName]!',
  [EConfigurableText.AmWizardHomeSubheaderAvdRetail]:
    '<p class="ql-align-center">Would you like the [LastWashType] again?</p>',
  [EConfigurableText.AmWizardHomeHeaderAvdGuest]: 'Welcome to [BusinessName]!',
  [EConfigurableText.AmWizardHomeSubheaderAvdGuestNoPreviousWash]:
    '<p class="ql-align-center">Have you heard of our memberships?</p>',
  [EConfigurableText.AttendantModeTextMessage]:
    'Welcome to [BusinessName]! Please reply with your email address, and we will set up your account.',
  [EConfigurableText.AmWizardMemberAccountCreateHeader]: 'Who is joining?',
  [EConfigurableText.AmWizardMemberAccountCreateSubHeader]: '<p>We text the receipt and the app to this phone.</p>',
  [EConfigurableText.AmWizardReceiveEmailResponseHeader]: 'Please have a look at your phone',
  [EConfigurableText.AmWizardNoEmailReceivedHeader]: 'Is this right?',
  [EConfigurableText.AmWizardMigratingMemberLookupHeader]: 'Let us find your plan',
  [EConfigurableText.AmWizardMigratingMemberConfirmAccountHeader]: 'Is this your plan?',
  [EConfigurableText.AttendantWizardMigratingMemberAdditionalPlansHeader]: 'You have more plans with us',

  // Memberships of the earlier point-of-sale system
  [EConfigurableText.ZudLegacyMigrationErrorMessage]:
    '<p>Please ask the team of [BusinessName] about these memberships:</p>[Plans]',
  [EConfigurableText.PosMigrationPromptOnLpMatchBody]:
    'Its plate has a membership from our earlier system.\\nWould you like to bring it along?',
};

export function createTexts() {
  return Object.entries(TEXTS).map(([name, value__c], index) => ({
    id: index + 1,
    name,
    value__c: value__c as string | null,
  }));
}
