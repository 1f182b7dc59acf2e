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

  // Staff in the customer app
  [EConfigurableText.AttendantPersonalAccountWarningHeader]: 'Is this for you?',
  [EConfigurableText.AttendantPersonalAccountWarning]:
    'You are signed in with your own account. Customers are served in attendant mode.',

  [EConfigurableText.GuestCarNamingConvention]: 'Guest Car',
  [EConfigurableText.RfidTagInfoModal]: '[BusinessName] reads the tag on your windshield, so that the gate knows you.',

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

  // Washes for later
  [EConfigurableText.RemoteWashRedeemHeader]: 'Thank you!',
  [EConfigurableText.RemoteWashRedeemBody]: 'Your wash waits for you. Redeem it when you are at the site.',
  [EConfigurableText.RemoteWashRedeemButton]: 'Redeem Now',
  [EConfigurableText.RemoteWashSaveForLaterButton]: 'Save for Later',

  // Menu
  [EConfigurableText.LogoutConfirmationModalHeader]: 'Log out?',
  [EConfigurableText.LogoutConfirmationModalBody]: 'You can sign in again at any time.',

  // Settings
  [EConfigurableText.UpdatePasswordConfirmationMessage]:
    '<p class="ql-align-center">We will send a code to [UserEmail].</p>',

  // Plans of the earlier system
  [EConfigurableText.PosMigrationBanner]: 'Already one of our members?',
  [EConfigurableText.PosMigrationLookupMembershipHeader]: 'Find Your Plan',
  [EConfigurableText.PosMigrationAttendantModeLookupMembershipHeader]: 'Find the Plan',
  [EConfigurableText.PosMigrationMembershipNotFoundError]: 'We could not find this plan.',
  [EConfigurableText.PosMigrationMembershipCancelledError]: 'This plan was cancelled. Please choose a new one.',
  [EConfigurableText.PosMigrationUnknownPlanError]: 'We could not find out what this plan costs. Please contact us.',
  [EConfigurableText.PosMigrationInactivePlanError]: 'This plan is no longer sold. Please choose a new one.',

  // Telling friends
  [EConfigurableText.ReferralTemplateBody]:
    'Join me at Dunbrisk! With my code [ReferralCode] we both get $[ReferralDiscount] off.',
  [EConfigurableText.ReferralTemplateEmailSubject]: '$[ReferralDiscount] off your car wash',

  // Joining a plan
  [EConfigurableText.PlanSignUpSavings]: 'Save [savings]',

  // Getting a wash
  [EConfigurableText.AddOnSelectionHeader]: 'Anything else for your car?',
  [EConfigurableText.HaveAttachmentsHeader]: '<h2 class="ql-align-center">Is anything attached to your vehicle?</h2>',
  [EConfigurableText.HaveAttachmentsAttachmentList]:
    '<ul><li>Roof racks, boxes and ladders</li><li>Bike racks and trailer hitches</li><li>Loose antennas or trim</li></ul>',

  [EConfigurableText.RemoteWashSelectLocationHeader]: 'Choose a Site',
  [EConfigurableText.RemoteWashSelectedLocationTooFarAway]:
    'Washes are sold ahead for the sites around you. Please choose a closer one.',
  [EConfigurableText.DailyWashLimitEnabled]: 'Another wash today?',
  [EConfigurableText.DailyWashLimitDisabled]: "You have had today's wash",
  [EConfigurableText.MonthlyWashLimitEnabled]: 'Another wash this month?',
  [EConfigurableText.MonthlyWashLimitDisabled]: "You have had this month's washes",
  [EConfigurableText.PaymentFailedMessage]: 'Your last payment did not go through. You can wash again once it is made.',
  [EConfigurableText.PaymentFailedButton]: 'Pay Now',

  // The wash wallet
  [EConfigurableText.WashWalletNavigationHeader]: 'Wash Wallet',
  [EConfigurableText.WashWalletConfirmCarModalText]: 'This wash is for your [vehicleInfo]. Are you in it?',
  [EConfigurableText.RemoteWashNotOnSiteModalMessage]: 'You are not at one of our sites yet.',
  [EConfigurableText.RemoteWashLocationClosedModalMessage]: 'This site is closed at the moment.',
  [EConfigurableText.RemoteWashWashNotAvailableModalMessage]: 'This site does not have this wash.',
  [EConfigurableText.RemoteWashNoMemberWashesRemaining]: 'This wash was used already.',

  // Wash codes
  [EConfigurableText.WashCompleted]: 'Thank you for washing with [BusinessName]. See you soon!',
  [EConfigurableText.CodeScreenInformation]: '<p>Your code works once, and only at this site.</p>',
  [EConfigurableText.KrsWashCodeShowCard]: 'Show My Rewards Card',
  [EConfigurableText.KrsWashCodeSignIn]: 'Connect My Rewards Card',
  [EConfigurableText.ReverseScanWashCompleteScreenButton]: 'Scan the Kiosk Instead',
  [EConfigurableText.ReverseScanScreenHeader]: 'Scan the Kiosk',
  [EConfigurableText.ReverseScanScreenInfo]:
    '<p class="ql-align-center"><span style="color: var(--zud-color-white);">Hold the code on its screen in the frame.</span></p>',
  [EConfigurableText.ReverseScanScreenCancelButton]: 'Back to My Code',
  [EConfigurableText.ReverseScanInvalidCodeAlreadyRedeemed]: 'This wash was used already.',
  [EConfigurableText.ReverseScanInvalidCodeExpired]: 'Your code has expired.',
  [EConfigurableText.ReverseScanInvalidCodeNotFound]: 'The kiosk does not know your code.',
  [EConfigurableText.ReverseScanInvalidCodeWrongKiosk]: 'This kiosk stands at another site. Your code is still good.',
  [EConfigurableText.ReverseScanInvalidCodeDefaultError]: 'The kiosk did not take your code. Please try again.',
  [EConfigurableText.VOvevScanQrInstructions]: '<p>Scan the code on the gate, and it opens for you.</p>',
  [EConfigurableText.VOvevScanQrWrongCode]: 'This is not the code of a gate.',
  [EConfigurableText.VOvevScanQrError]: 'The gate did not open. Please try the other one.',
  [EConfigurableText.VOvevCheckoutHeader]: '<p>The gate has your code. Drive in when it opens.</p>',
  [EConfigurableText.VOvevIncompleteButton]: 'Scan the Gate',
  [EConfigurableText.VOvevIncompleteNotAtLocation]: '<p>This wash waits for you at [LocationName].</p>',
  [EConfigurableText.VacuumActivatedTitle]: 'Your vacuum is running',
  [EConfigurableText.VacuumFinishedButton]: 'I Am Done',
  [EConfigurableText.VacuumNewCodeButton]: 'Start Another Vacuum',
  [EConfigurableText.VacuumCodeExplainer]: 'Each vacuum runs for eight minutes.',
  [EConfigurableText.VaccumExitConfirmation]: 'You will lose your vacuum code.',

  // The rewards club
  [EConfigurableText.KrsModalHeaderText]: 'Fuel Rewards',
  [EConfigurableText.KrsSignedOutHeader]: 'Connect your fuel rewards',
  [EConfigurableText.KrsSignIn]: 'Sign In',
  [EConfigurableText.KrsSignUp]: 'Register',
  [EConfigurableText.KrsSignInHeader]: 'Connect your rewards card',
  [EConfigurableText.KrsSignInSubHeader]: 'Your points at the pump, in your wash app.',
  [EConfigurableText.KrsCardsFound]: 'We have found these cards:',
  [EConfigurableText.KrsSignInCardInput]: 'Card or phone number',
  [EConfigurableText.KrsSignInPhoneError]: 'Is [PhoneNumber] the phone on your card?',
  [EConfigurableText.KrsRegisterHeader]: 'Collect points with every visit',
  [EConfigurableText.KrsRegisterCardInput]: 'Card number',
  [EConfigurableText.KrsResetPinDescription]: 'We will text a new PIN to the phone on your card.',
  [EConfigurableText.KrsErrorHeader]: 'The rewards club does not answer',
  [EConfigurableText.KrsErrorBody]: 'Please try again in a few minutes.',
  [EConfigurableText.KrsScanText]: 'Show this code at the pump or the till',
  [EConfigurableText.KrsNoActivityHeadline]: 'No points yet',
  [EConfigurableText.KrsNoActivityBody]: 'Show your card whenever you fill up.',
  [EConfigurableText.KrsNoActivityButton]: 'Show My Card',
  [EConfigurableText.KrsSignOutMessage]: 'Do you want to sign out of your rewards card?',

  // The wallet
  [EConfigurableText.WalletScreenQrCodeHeader]: 'Add cash to your wallet',
  [EConfigurableText.WalletScreenQrCodeSubHeader]: 'Scan this code at any of our cash machines.',

  // Past washes
  [EConfigurableText.UsageHistoryZeroWashText]: 'Your first wash with [BusinessName] is a few taps away.',

  // Membership
  [EConfigurableText.InAppPauseNavigationHeader]: 'Pause Your Plan',
  [EConfigurableText.CancelPlanScreenTitle]: 'Cancel your plan?',
  [EConfigurableText.CancelPlanExplanation]: 'You can wash until the end of the period that you have paid for.',

  // Gift cards
  [EConfigurableText.EndUserGiftCardSendSuccessModalHeader]: 'Your gift is on its way',
  [EConfigurableText.EndUserGiftCardSendSuccessModalBody]: 'We have sent [GiftCardAmount] to [RecipientName].',
  [EConfigurableText.EndUserGiftCardHowItWorks]:
    '<p>A gift card comes by email. It pays for washes and plans at every [BusinessName], or goes into the wallet.</p>',
  [EConfigurableText.GiftCardsRedeemScreen]: 'Its value goes into your [BusinessName] wallet.',
  [EConfigurableText.GiftCardsRedeemModal]: 'You have $[GiftCardValue] more in your [BusinessName] wallet.',
  [EConfigurableText.GiftCardNoHistoryTitle]: 'No gift cards yet',
  [EConfigurableText.GiftCardNoHistoryBody]: 'Here you will find those that you send and those that you get.',

  // Sharing an account
  [EConfigurableText.UserSettingsLinkedAccountsName]: 'Linked Account',
  [EConfigurableText.LinkedAccountsScreenHeaderWithActive]: 'Who shares your garage',
  [EConfigurableText.LinkedAccountsScreenSubHeaderWithActive]: 'Share it with up to [number] people.',
  [EConfigurableText.LinkedAccountsScreenNonPrimaryHeader]: 'A garage that is shared with you',
  [EConfigurableText.LinkedAccountsScreenNonPrimarySubHeader]: 'You wash with its vehicles and plans.',
  [EConfigurableText.LinkedAccountScreenNoLinkedHeader]: 'Wash together',
  [EConfigurableText.LinkedAccountScreenNoLinkedBody]: 'Share your garage with your family, and everybody can wash.',
  [EConfigurableText.LinkedAccoutsPayPerUserNoSubcription]: 'With a plan you can share your garage.',
  [EConfigurableText.LinkedSelectActivePlanPrompt]: 'Choose a Plan',
  [EConfigurableText.LinkedAccountSubscriptionPaused]: 'You can add people when your plan goes on.',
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

  [EConfigurableText.AttendantModeNotAtLocationMessage]:
    'This tablet is at none of our sites.\\n[AttendantModeName] opens again as soon as it is.',

  // Memberships of the earlier point-of-sale system
  [EConfigurableText.ZudLegacyMigrationErrorMessage]:
    '<p>Please ask the team of [BusinessName] about these memberships:</p>[Plans]',
  [EConfigurableText.PosMigrationPromptOnLpMatchHeader]: 'We know this car!',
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
