export { Blocker } from './async/Blocker';
export { LazyAsync } from './async/LazyAsync';
export { EEMailProvider, EEmailStatus } from './back-office/EEmailStatus';
export {
  EEmailTemplateTypeId,
  EEmailTemplateTypeLabel,
  emailTemplateTypeAllowCreateMappings,
  mapEmailTemplateTypeIdToLabel,
} from './back-office/EEmailTemplateTypeId';
export { EEmailTemplateVariableId, EEmailTemplateVariableLabel } from './back-office/EEmailTemplateVariableId';
export {
  EEmailTopicId,
  EEmailTopicLabel,
  mapEmailTopicIdToLabel,
  mapEmailTopicLabelToId,
} from './back-office/EEmailTopicId';
export { EFilterOperator, filterOperatorDict } from './back-office/EFilterOperator';
export { EPicklistId } from './back-office/EPicklistId';
export {
  EProcessingStatusId,
  EProcessingStatusLabel,
  mapProcessingStatusIdToLabel,
  mapProcessingStatusLabelToId,
} from './back-office/EProcessingStatusId';
export { ERegionId, ERegionLabel, mapRegionIdToLabel } from './back-office/ERegionId';
export {
  EReportCategoryId,
  EReportCategoryLabel,
  mapReportCategoryIdToLabel,
  mapReportCategoryLabelToId,
} from './back-office/EReportCategoryId';
export { ESmsSearchMethod } from './back-office/ESmsSearchMethod';
export { ETextMessageStatusIds, ETextMessageStatusKey } from './back-office/ETextMessageStatusIds';
export { ETimeframe, timeFrameInDaysDict } from './back-office/ETimeframe';
export {
  EMAIL_TEMPLATE_TYPE_TO_UNLAYER_MERGE_TAGS_MAPPING,
  type UnlayerMergeTag,
} from './back-office/emailTemplateMergeTags';
export {
  EEmployeeLaborPunchTypeKey,
  EEmployeeLaborPunchTypeLabel,
  EEmployeePayTypeKey,
  EEmployeePayTypeLabel,
  EEmployeeSyncStatus,
  EMPLOYEE_LABOR_PUNCH_TYPE_MAPPING,
  EMPLOYEE_PAY_TYPE_MAPPING,
} from './back-office/employees';
export {
  EMachineLearningModelTypeIdLocation,
  EMachineLearningModelTypeIdSubscription,
  EMachineLearningModelTypeLabelLocation,
  EMachineLearningModelTypeLabelSubscription,
} from './back-office/machineLearningModelTypes';
export type { AccountVehicle } from './billing/AccountVehicle';
export { CardImages } from './billing/CardImages';
export { calculatePosMigrationNextBillingDate } from './billing/calculatePosMigrationNextBillingDate';
export {
  calculateSubscriptionCheckoutSummaryFromInvoice,
  type SubscriptionCheckoutSummary,
} from './billing/calculateSubscriptionCheckoutSummaryFromInvoice';
export { canApplyToPayPerWash, canApplyToSubscription } from './billing/couponCategories';
export {
  createPaymentInformationMetadata,
  type PaymentInformation,
  STRIPE_PAYMENT_METADATA_ACCOUNT_KEY,
  STRIPE_PAYMENT_METADATA_LOCATION_KEY,
} from './billing/createPaymentInformationMetadata';
export { createPaymentIntentMetadata } from './billing/createPaymentIntentMetadata';
export { EBalanceType } from './billing/EBalanceType';
export { EIntervalType } from './billing/EIntervalType';
export { EInvoiceCollectionMethods } from './billing/EInvoiceCollectionMethods';
export {
  EInvoicePaymentReceiptStatusId,
  EInvoicePaymentReceiptStatusLabel,
} from './billing/EInvoicePaymentReceiptStatusId';
export { ELegacyMemberMigrationId, ELegacyMemberMigrationLabel } from './billing/ELegacyMemberMigrationId';
export {
  EMigrationAssistanceImportStatusId,
  EMigrationAssistanceImportStatusLabel,
} from './billing/EMigrationAssistanceImportStatusId';
export { EPaymentGateway } from './billing/EPaymentGateway';
export { EPaymentMethodApproachId, EPaymentMethodApproachLabel } from './billing/EPaymentMethodApproachId';
export { EPaymentSource } from './billing/EPaymentSource';
export { EPaymentTypeId, EPaymentTypeLabel } from './billing/EPaymentTypeId';
export { EPlanIntervalId, EPlanIntervalLabel, PLAN_INTERVAL_MAPPING } from './billing/EPlanIntervalId';
export { ERefundReason, ERefundReasonLabel, mapRefundReasonToLabel } from './billing/ERefundReason';
export {
  ERetentionOfferTypeId,
  ERetentionOfferTypeLabel,
  RETENTION_OFFER_TYPE_MAPPING,
} from './billing/ERetentionOfferTypeId';
export { EStripeCouponDuration } from './billing/EStripeCouponDuration';
export { EStripeIntervalId, STRIPE_INTERVAL_MAPPING } from './billing/EStripeIntervalId';
export {
  EReadableSubscriptionStatus,
  EStripeSubscriptionStatus,
  STRIPE_SUBSCRIPTION_STATUS_MAPPING,
} from './billing/EStripeSubscriptionStatus';
export { ESubscriptionSource } from './billing/ESubscriptionSource';
export { DATABASE_SUBSCRIPTION_STATUS_MAPPINGS, ESubscriptionStatus } from './billing/ESubscriptionStatus';
export { EUserCommentSource } from './billing/EUserCommentSource';
export { findPresentItem } from './billing/findPresentItem';
export { getCardBrandImageUrl } from './billing/getCardBrandImageUrl';
export { getPlanIntervalData, type PlanIntervalData } from './billing/getPlanIntervalData';
export { getPlanIntervalIdFromStripeInterval } from './billing/getPlanIntervalIdFromStripeInterval';
export {
  EInvoiceStatus,
  type Invoice,
  type InvoiceLineItem,
  type InvoiceLineMetadata,
  isDraft,
  isPaid,
} from './billing/Invoice';
export {
  createInvoiceMetadata,
  getInvoiceCouponMetadata,
  type InvoiceMetadata,
  parseInvoiceMetadata,
} from './billing/invoiceMetadata';
export {
  calculateSubscriptionNumber,
  getAccountVehiclesForMultiDiscount,
  getPricesWithTierAmount,
  type SubscriptionNumberInput,
  type TierAmountInput,
} from './billing/multiVehicleDiscount';
export type { Price, PriceMetadata, PriceTier } from './billing/Price';
export { type CouponContext, parseCouponMetadata } from './billing/parseCouponMetadata';
export {
  EPauseStatus,
  getIsSubscriptionPaused,
  getPauseData,
  getPauseDataFromMetadata,
  type PauseData,
} from './billing/pauseData';
export { isPrepaidTermPlanChangeRestricted, isPrepaidTermReactivateRestricted } from './billing/prepaidTerms';
export {
  getStripeBaseTierUnitAmountInCents,
  getStripeDisplayOverride,
  getStripePaymentLabel,
  getStripePaymentTermLabel,
  parseStripePriceMetadata,
} from './billing/priceMetadata';
export {
  STRIPE_METADATA_AAA_MEMBERSHIP_NUMBER,
  STRIPE_METADATA_ACCOUNT_ID,
  STRIPE_METADATA_APP_ID,
  STRIPE_METADATA_CREATED_BY_ID,
  STRIPE_METADATA_IS_MIGRATED_PREPAID_PLAN,
  STRIPE_METADATA_KIOSK_ID,
  STRIPE_METADATA_LOCATION_ID,
  STRIPE_METADATA_POS_PLAN_ID,
  STRIPE_METADATA_PRICE_ID,
  STRIPE_METADATA_SIGNUP_TYPE,
  STRIPE_METADATA_SIGNUP_ZIP,
  STRIPE_METADATA_TAX_LOCATION_OVERRIDE_ID,
  STRIPE_METADATA_VEHICLE_ID,
  type StripeMetadata,
} from './billing/StripeMetadata';
export type { Subscription } from './billing/Subscription';
export { AutoCancelMetadata, PauseMetadata, SubscriptionMetadata } from './billing/SubscriptionMetadata';
export { stringToNumber } from './billing/stringToNumber';
export {
  calculateHasJoined,
  calculateIsActiveStatus,
  calculateIsActiveSubscription,
  calculateIsPastDue,
  calculateIsSubscriptionStatusActiveStatus,
  calculateSubscriptionStatus,
  getIsAccountActive,
} from './billing/subscriptionStatus';
export { calculateTieredAmount, findPriceAtQuantity } from './billing/tieredPrices';
export type { BrandImage, BrandImageOverride } from './branding/BrandImage';
export { darken, lighten, toRgba, transparentize } from './branding/colorOperations';
export { EBrandingImage } from './branding/EBrandingImage';
export { EButtonActionOptions } from './branding/EButtonActionOptions';
export { EDisplayTileType } from './branding/EDisplayTileType';
export { EExternalUrlType } from './branding/EExternalUrlType';
export { EHomeScreenButtonAction, EHomeScreenButtonFilter } from './branding/EHomeScreenButton';
export { EHomeScreenOverlayConfigOptions } from './branding/EHomeScreenOverlayConfigOptions';
export { EImageCategory } from './branding/EImageCategory';
export { EkColors } from './branding/EkColors';
export { ELottieAnimations } from './branding/ELottieAnimations';
export { EStatusBarFontColorOptions } from './branding/EStatusBarFontColorOptions';
export { getReadableTextColor } from './branding/getReadableTextColor';
export { getZudColors } from './branding/getZudColors';
export type { LottieAnimation, LottieAnimationOverride } from './branding/LottieAnimation';
export { normalizeHexString } from './branding/normalizeHexString';
export { EAccountApproach } from './commerce/EAccountApproach';
export { EAddOnType } from './commerce/EAddOnType';
export {
  EAttendantPromoCodeApplicationMethodId,
  EAttendantPromoCodeApplicationMethodLabel,
} from './commerce/EAttendantPromoCodeApplicationMethodId';
export {
  EDroptopDiscountTypeId,
  EDroptopDiscountTypeLabel,
  getDroptopDiscountTypeId,
  getDroptopDiscountTypeLabel,
} from './commerce/EDroptopDiscountTypeId';
export {
  EGiftCardTransactionTypeId,
  EGiftCardTransactionTypeLabel,
  GIFT_CARD_TRANSACTION_TYPE_FILTER_OPTIONS,
} from './commerce/EGiftCardTransactionTypeId';
export { EGiftCardTypeId, EGiftCardTypeLabel, mapGiftCardTypeToLabel } from './commerce/EGiftCardTypeId';
export { ELimitActivityType } from './commerce/ELimitActivityType';
export { ELoyaltyRedemptionType } from './commerce/ELoyaltyRedemptionType';
export { ELoyaltyTransactionCategory } from './commerce/ELoyaltyTransactionCategory';
export {
  EMobileUserActivityStatusId,
  EMobileUserActivityStatusLabel,
  mapStatusIdToLabel,
} from './commerce/EMobileUserActivityStatusId';
export { EProductCategory } from './commerce/EProductCategory';
export { EProductCategoryId } from './commerce/EProductCategoryId';
export { ERemoteWashesCsrEndpoint, REMOTE_WASHES_CSR_BASE_ENDPOINT } from './commerce/ERemoteWashesCsrEndpoint';
export { ERemoteWashStatus } from './commerce/ERemoteWashStatus';
export {
  EStoredWashSource,
  EStoredWashSourceId,
  mapStoredWashSourceIdToStoredWashSource,
  mapStoredWashSourceToStoredWashSourceId,
} from './commerce/EStoredWashSource';
export { EStoredWashTransactionType } from './commerce/EStoredWashTransactionType';
export { ETaxRateBehavior } from './commerce/ETaxRateBehavior';
export { ETransactionTypeId, ETransactionTypeLabel } from './commerce/ETransactionTypeId';
export { ETransactionTypeKey } from './commerce/ETransactionTypeKey';
export { EWalletTransactionCategory } from './commerce/EWalletTransactionCategory';
export { EWashLimitTypeId, EWashLimitTypeLabel } from './commerce/EWashLimitTypeId';
export { EWashTypeServices } from './commerce/EWashTypeServices';
export { EWashTypesCleaningCategory } from './commerce/EWashTypesCleaningCategory';
export { formatAddOns } from './commerce/formatAddOns';
export { getTransactionFirstCredit } from './commerce/getTransactionFirstCredit';
export {
  createGiftCardInvoiceMetadata,
  GIFT_CARD_CODE_KEY,
  GIFT_CARD_KEY,
  GIFT_CARD_TYPE_KEY,
  type GiftCardData,
  type GiftCardInvoiceMetadata,
  getGiftCardDataFromMetadata,
  getGiftCardTypeIdFromMetadata,
} from './commerce/giftCardMetadata';
export {
  mapProductCategoryIdToProductCategory,
  mapProductCategoryToProductCategoryId,
} from './commerce/mapProductCategory';
export {
  toDisplayDate,
  toDisplayDateAndTime,
  toDisplayTime,
  toMonthDate,
  toMonthOrdinalDay,
  toMonthOrdinalDayYear,
  toShortMonthYear,
  toShortWeekdayMonthDay,
  toShortWeekdayMonthDayYear,
} from './dates/displayDates';
export { formatExpirationDateMMDDYYYY } from './dates/formatExpirationDateMMDDYYYY';
export { getIsDateAfter } from './dates/getIsDateAfter';
export { getIsDateBefore } from './dates/getIsDateBefore';
export { getTimezoneOffsetFromLongitude } from './dates/getTimezoneOffsetFromLongitude';
export { generateLast30DaysAsSelectOptions, startOfDayLocal } from './dates/recentDays';
export { noteServerTime, serverNow } from './dates/serverNow';
export { getMinutesBetweenDates, getSecondsBetweenDates } from './dates/timeBetweenDates';
export {
  getDaysInMilliseconds,
  getDaysSince,
  getHoursSince,
  getMinutesSince,
  getWeeksInMilliseconds,
  getYearsInMilliseconds,
} from './dates/timeSpans';
export { type DateInput, toDate } from './dates/toDate';
export { convertUTCSecondsToDate, unixToUtc } from './dates/unixTime';
export {
  EActionDataConfigurationActionValue,
  EActionDataConfigurationEvaluationValue,
  EActionDataConfigurationKey,
  EActionDataInputsKey,
  EActionDataKey,
  EActionDataTypeValue,
} from './engagement/actionData';
export {
  ECustomerJourneyActionType,
  ECustomerJourneyStatus,
  ECustomerJourneyTrigger,
  ECustomerJourneyUserFlowIdentifierType,
} from './engagement/customerJourneys';
export { EAudience } from './engagement/EAudience';
export { EContactSourceId, EContactSourceLabel } from './engagement/EContactSourceId';
export {
  EAudienceFilter,
  EContactStatusFilterId,
  EContactStatusFilterLabel,
  mapAudienceFiltersToContactStatusFilter,
  mapContactStatusFilterIdToLabel,
  mapContactStatusFilterToAudienceFilters,
} from './engagement/EContactStatusFilterId';
export {
  ECustomerTypeId,
  ECustomerTypeLabel,
  mapCustomerTypeIdToLabel,
  mapCustomerTypeLabelToId,
} from './engagement/ECustomerTypeId';
export { EDealCategory } from './engagement/EDealCategory';
export { EDealType } from './engagement/EDealType';
export { EPopupTrigger } from './engagement/EPopupTrigger';
export { EPopupType } from './engagement/EPopupType';
export { EQuestionType } from './engagement/EQuestionType';
export { ECreditType, EPrizeType } from './engagement/games';
export { EBarcodeMMSPosition, EMessageTopic, EMessageType, EMobileUserMessageEventType } from './engagement/messages';
export {
  ERealTimeOfferTypeId,
  ERealTimeOfferTypeLabel,
  ESessionRealTimeOfferStatusId,
  ESessionRealTimeOfferStatusLabel,
  REAL_TIME_OFFER_TYPE_OPTIONS,
} from './engagement/realTimeOffers';
export { consoleLog } from './errors/consoleLog';
export { EErrorId } from './errors/EErrorId';
export { EErrorIdInternal } from './errors/EErrorIdInternal';
export { getError, type PlatformError } from './errors/getError';
export {
  type DisplayError,
  getPrepaidWashPurchaseDisplayError,
  getPrepaidWashPurchaseDisplayValidationMessage,
  getPurchaseLimitErrorMessage,
  handlePassThroughError,
  handlePrepaidWashLimitExceededError,
  type PurchaseLimitData,
} from './errors/prepaidPurchaseErrors';
export { EAccountType, EAccountTypeId, getAccountTypeFromId, getAccountTypeIdFromType } from './identity/accountTypes';
export { EAcknowledgementSignature, EAcknowledgmentKey } from './identity/acknowledgments';
export {
  EAuthPermissionDisplayLabel,
  EAuthPermissionId,
  EUserPermission,
  mapAuthPermissionIdToDisplayLabel,
  mapAuthPermissionIdToPermission,
  mapPermissionToAuthPermissionId,
} from './identity/authPermissions';
export { EAuthRole, EAuthRoleLabel, userPermissionsPriority } from './identity/authRoles';
export {
  EAuthRoleEditAccess,
  ECsrPlanModificationAccess,
  ELocationHierarchyPermissionAccessType,
} from './identity/backOfficeAccess';
export {
  COGNITO_ERROR_CODES,
  ECognitoCustomAuthClientMetadataKey,
  ECognitoCustomAuthType,
  EUserStatusType,
} from './identity/cognito';
export { EGuestType } from './identity/EGuestType';
export { ELogInResult } from './identity/ELogInResult';
export { PASSWORD_VALIDATORS } from './identity/passwordValidators';
export {
  EPortalSessionLogoutReasonId,
  EPortalSessionRevokedReasonId,
  EPortalSessionRevokedReasonLabel,
} from './identity/portalSessions';
export { EAuthMfaMode, TWILIO_MFA_ERROR_MARKERS } from './identity/secondFactor';
export { isRecord } from './json/isRecord';
export { parseJson } from './json/parseJson';
export { compareTexts } from './lists/compareTexts';
export { mapFilterDefined } from './lists/mapFilterDefined';
export { compareObjects, getStateDifference } from './lists/stateDifference';
export {
  formatInterval,
  formatPaymentTermBreakdownLabel,
  formatPaymentTermLabel,
  formatPricePerPlanInterval,
  getDaysInTerm,
  getPriceInfo,
  getTermLabel,
} from './money/billingTerms';
export { formatCurrency } from './money/formatCurrency';
export { formatInputCurrency } from './money/formatInputCurrency';
export { formatNumber } from './money/formatNumber';
export { EMonetaryType, MonetaryValue } from './money/MonetaryValue';
export {
  EPlanSignUpPriceToDisplay,
  getLowestPrice,
  getLowestPriceDisplay,
  getPlanPriceDisplay,
  getShortestTermDisplay,
  getShortestTermPrice,
} from './money/planPriceDisplay';
export { toCents } from './money/toCents';
export { toCurrency } from './money/toCurrency';
export { toDollars } from './money/toDollars';
export { withDecimalPoint } from './money/withDecimalPoint';
export { getContactPhoneNumber, type MobileUserWithPhoneNumbers } from './people/getContactPhoneNumber';
export { formatDisplayNameFromFirstLast, formatTunnelSessionUserName } from './people/names';
export {
  BLOCKED_PHONE_NUMBER_MESSAGE,
  formatPhoneNumber,
  normalizePhoneNumber,
  phoneRegExp,
  removeSpacesAndDashesFromPhone,
  VOIP_PHONE_NUMBER_MESSAGE,
} from './people/phoneNumbers';
export { US_ZIP_CODE_VALIDATION_MESSAGE, usZipCodeRegExp } from './people/usZipCode';
export { EPromoCodeValidationStatus } from './promotions/EPromoCodeValidationStatus';
export { type DiscountRowText, EDiscountStyle, getDiscoutnRowText } from './promotions/getDiscoutnRowText';
export { mapPromoCodeStatusToErrorMessage } from './promotions/mapPromoCodeStatusToErrorMessage';
export type { PrepaidPlanPromotion, PrepaidPromotionDetail, PrepaidWashPromotion } from './promotions/PrepaidPromotion';
export {
  getPromoAmountOffFromStripePromo,
  getPromoCodeAmountOffLabel,
  type PromoCodeDiscount,
  type StripePromoDiscount,
} from './promotions/promoCodeLabels';
export {
  getPlanPromotionCostData,
  getWashPromotionCostData,
  type PricedPlan,
  type PromotionCost,
} from './promotions/promotionCosts';
export type { StripeCoupon, StripePromotionCode } from './promotions/StripePromotionCode';
export { EPromoCodeDiscountType, EScanPromoCodeRedemptionType } from './promotions/scannedPromoCodes';
export {
  calculatePromotionType,
  getNumberOfWashesTotal,
  getTotalPriceBasedOnPromotionType,
  getWashTypePrice,
  type WashTypePricing,
} from './promotions/washPromotionPrices';
export {
  generateRandomAlpha,
  generateRandomAlphaNumeric,
  generateRandomAlphaNumericLower,
  generateRandomAlphaNumericUpper,
  generateRandomAlphaNumericUpperFiltered,
  generateRandomAlphaUpper,
  generateRandomNumeric,
  getRandomIndex,
} from './random/randomStrings';
export {
  EAppId,
  EAppIdFriendlyLabel,
  EAppIdId,
  EAppIdLabel,
  getAppIdFromRequestSourceId,
  getRequestSourceIdFromAppId,
  mapAppIdIdToAppId,
  mapAppIdIdToAppIdLabel,
  mapAppIdLabelToAppId,
  SALES_CHANNEL_OPTIONS,
} from './server/applications';
export { type CompressedValue, Compressor } from './server/Compressor';
export type {
  DynamicQuery,
  DynamicQueryColumn,
  DynamicQueryCondition,
  DynamicQueryJoin,
  DynamicQueryOrder,
  DynamicQueryValue,
} from './server/DynamicQuery';
export { DynamicSql } from './server/DynamicSql';
export { EDeviceType } from './server/EDeviceType';
export { EEndpointType } from './server/EEndpointType';
export { EOtaStatus } from './server/EOtaStatus';
export { ERequestSourceId, ERequestSourceLabel, REQUEST_SOURCE_FILTER_OPTIONS } from './server/requestSources';
export type { AttendantWizardOption } from './site/AttendantWizardOption';
export { type CashFlowTotals, calculateNetAmount } from './site/calculateNetAmount';
export { EAddVehicleOnSignupApproach } from './site/EAddVehicleOnSignupApproach';
export { EAttendantModeWizardOptionKey } from './site/EAttendantModeWizardOptionKey';
export { EAttendantModeWizardRetailWashApproach } from './site/EAttendantModeWizardRetailWashApproach';
export { EBillRecyclerDenomination } from './site/EBillRecyclerDenomination';
export { EBillRecyclerEventTypeId, EBillRecyclerEventTypeLabel } from './site/EBillRecyclerEventTypeId';
export { ECameraTypeId, ECameraTypeKey, mapCameraTypeIdToKey, mapCameraTypeStringToId } from './site/ECameraTypeId';
export { ECashEventTypeId, ECashEventTypeLabel } from './site/ECashEventTypeId';
export { ECashSourceTypeId, ECashSourceTypeLabel } from './site/ECashSourceTypeId';
export { ECellularGeneration } from './site/ECellularGeneration';
export { ECodeType } from './site/ECodeType';
export { ConnectionTypeMap, EConnectionType, EConnectionTypeLabel } from './site/EConnectionType';
export { EGateStatusId, EGateStatusLabel, mapGateStatusIdToLabel } from './site/EGateStatusId';
export { EIntegrationKeys } from './site/EIntegrationKeys';
export { EIntegrationStatus } from './site/EIntegrationStatus';
export {
  EInteriorServiceTunnelSessionStatusId,
  EInteriorServiceTunnelSessionStatusLabel,
} from './site/EInteriorServiceTunnelSessionStatusId';
export { EKioskFontSize } from './site/EKioskFontSize';
export { EKioskImageCategoryId, EKioskImageCategoryLabel } from './site/EKioskImageCategoryId';
export { EKioskReconciliationType } from './site/EKioskReconciliationType';
export { EKioskTypeId, EKioskTypeLabel, mapKioskTypeIdToLabel, mapKioskTypeLabelToId } from './site/EKioskTypeId';
export { EKioskValidateCodeResponse } from './site/EKioskValidateCodeResponse';
export { EKioskVoltageInputType } from './site/EKioskVoltageInputType';
export { ELaneTypeId, ELaneTypeLabel } from './site/ELaneTypeId';
export { ELoadingStationTypeId, ELoadingStationTypeLabel } from './site/ELoadingStationTypeId';
export { ERedemptionMethod } from './site/ERedemptionMethod';
export { EResponseType } from './site/EResponseType';
export { EScanWashCodeResult } from './site/EScanWashCodeResult';
export {
  ESecondaryLaneTunnelSessionStatusId,
  ESecondaryLaneTunnelSessionStatusLabel,
} from './site/ESecondaryLaneTunnelSessionStatusId';
export { ESessionType, getSessionType } from './site/ESessionType';
export { ETunnelSessionScanFieldId, ETunnelSessionScanFieldLabel } from './site/ETunnelSessionScanFieldId';
export {
  ETunnelSessionStatusId,
  ETunnelSessionStatusLabel,
  mapSessionStatusIdToLabel,
} from './site/ETunnelSessionStatusId';
export { EVacuumMode } from './site/EVacuumMode';
export { EVoltageOutputMode } from './site/EVoltageOutputMode';
export {
  EWashCodeBatchTypeId,
  EWashCodeBatchTypeLabel,
  mapWashCodeBatchTypeIdToLabel,
  mapWashCodeBatchTypeLabelToId,
} from './site/EWashCodeBatchTypeId';
export { EWashFilterStatus } from './site/EWashFilterStatus';
export { EWebhookEvent } from './site/EWebhookEvent';
export { EWebhookStatus } from './site/EWebhookStatus';
export {
  ABANDONED_EXTERIOR_STATUS_IDS,
  ACTIVE_EXTERIOR_STATUS_IDS,
  COMPLETED_EXTERIOR_STATUS_IDS,
} from './site/exteriorStatusGroups';
export { getTown } from './site/getTown';
export {
  EKioskHomeScreenImageMapActionId,
  EKioskHomeScreenImageMapActionLabel,
  EKioskPlanSelectionScreenImageMapActionId,
  EKioskPlanSelectionScreenImageMapActionLabel,
  EKioskWashSelectionScreenImageMapActionId,
  EKioskWashSelectionScreenImageMapActionLabel,
} from './site/kioskImageMapActions';
export {
  EWashModeDetailDisplayLabel,
  EWashModeDetailDisplayTypeId,
  EWashModeSelectionDisplayLabel,
  EWashModeSelectionDisplayTypeId,
} from './site/washModeDisplay';
export type { ConfigurableText, ConfigurableTextOverride } from './texts/ConfigurableText';
export { EConfigurableText } from './texts/EConfigurableText';
export { escapeHtml } from './texts/escapeHtml';
export { getProperArticle, startsWithVowel } from './texts/getProperArticle';
export { removeNewLineEscapeChars } from './texts/removeNewLineEscapeChars';
export {
  ATTENDANT_SCORE_CARD_BASE_ROUTE,
  ECashPaymentType,
  EFindPlanResultStatus,
  EFindPosPlanResultFailReason,
  EForgotPinFailReason,
  EGiftCardPurchaseType,
  EPaymentErrors,
  EPrepaidPromotionType,
  EPriceType,
  ERefundFailReson,
  ERemovePaymentMethodStatus,
  EScanCodeType,
  ESmsMessageType,
  EWashWalletUserEndpoint,
  EZudUserLegacyMigrationStatusId,
  SUBSCRIPTION_METADATA_KEYS,
} from './unconfirmed';
export { _CUSTOM_ITEMS_BODY, _CUSTOM_ITEMS_COLOR } from './vehicles/customVehicleItems';
export { EEvoxImageType } from './vehicles/EEvoxImageType';
export { EIntegrationStrategy } from './vehicles/EIntegrationStrategy';
export { ERfidChangeEventType, ERfidChangeEventTypeLabel } from './vehicles/ERfidChangeEventType';
export {
  compactPlate,
  getCustomLicensePlateNumberLengthRegex,
  LICENSE_PLATE_DEFAULT_MAX_LENGTH,
  LICENSE_PLATE_DEFAULT_MIN_LENGTH,
  licensePlateNumberAllowedCharsRegex,
} from './vehicles/licensePlate';
export {
  acceptAllRegex,
  drbRegex,
  getAcceptedRfidPatterns,
  icsRegex,
  integrationRegexArr,
  integrationRegexDict,
  sonnysRegex,
  validateRFID,
  vOvevRegex,
} from './vehicles/rfidPatterns';
export { isValidLicensePlateState, states } from './vehicles/states';
export { regexValidateValidYear, vehicleYearMax } from './vehicles/vehicleYear';
export {
  STRICT_VIN_REGEX_STRING,
  VIN_REGEX,
  VIN_REGEX_STRING,
  vinRegExpArray,
  vinRegexReplacement,
} from './vehicles/vin';
