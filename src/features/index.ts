/** The names of the shared features, under one roof. The apps import files: this would run every feature at once. */
export { toDollars } from '@/common';
export { ESupportContactMethods, PrecompiledScreen, useCallSupport, useContactSupport } from '@/core';
export {
  ALL_BAR_CODE_SETTINGS,
  blobToBase64,
  CameraPermissionPanel as OCRScanCapturePermissions,
  CODE_128_AND_QR_SCAN_SETTINGS,
  CodeScanDottedOverlay,
  CodeScanShadedOverlay,
  ExpiringSoonHeader,
  PickListValueDropdown,
  QR_CODE_SCAN_SETTINGS,
  SignatureInput,
  SummaryBalance,
  SummaryCard,
  signatureImage,
  ToggleFlashButton,
  useCapturePhoto as useCapturePhotoWithVisionCamera,
  usePhotoCameraStyles as useVisionCameraStyles,
  useZudScanCameraStyles as useZudExpoCameraStyles,
  useZudScanCameraWithContainerStyles as useZudExpoCameraWithContainerStyles,
  ZudPhotoCamera as ZudVisionCamera,
  ZudScanCamera as ZudExpoCamera,
  ZudScanCameraNavSafe as ZudExpoCameraNavSafe,
  ZudScanCameraWithContainer as ZudExpoCameraWithContainer,
} from '@/ui';
export { AccountSharingAddUserForm } from './account-sharing/adding/AccountSharingAddUserForm';
export { AccountSharingAddUsersGlobal } from './account-sharing/adding/AccountSharingAddUsersGlobal';
export { AcountSharingWizardSteps } from './account-sharing/adding/AcountSharingWizardSteps';
export { AddEditUserModal } from './account-sharing/adding/AddEditUserModal';
export { UserCard } from './account-sharing/adding/UserCard';
export { EUserEmailValidation, useAccountEmailValidation } from './account-sharing/adding/useAccountEmailValidation';
export { AccountSharingCheckoutGlobal } from './account-sharing/checkout/AccountSharingCheckoutGlobal';
export { AccountSharingItemsCard } from './account-sharing/checkout/AccountSharingItemsCard';
export {
  AccountSharingTotalCard,
  AdditionalUsersRow,
  NewMonthlyPaymentRow,
} from './account-sharing/checkout/AccountSharingTotalCard';
export { useAccountSharingInvoiceGlobal } from './account-sharing/checkout/useAccountSharingInvoiceGlobal';
export {
  useCalculateAdditionalUsersCostGlobal,
  useCalculateSharedAccountSubscriptionCostGlobal,
} from './account-sharing/checkout/userCosts';
export { EkAccountShareLimitReachedGlobal } from './account-sharing/EkAccountShareLimitReachedGlobal';
export { AccountSharingHomeGlobal } from './account-sharing/home/AccountSharingHomeGlobal';
export { AccountWithNoUsersContent } from './account-sharing/home/AccountWithNoUsersContent';
export { AccountWithUsersContext } from './account-sharing/home/AccountWithUsersContext';
export { AsAddButton, SignUpButton } from './account-sharing/home/homeButtons';
export { AccountUserListRow } from './account-sharing/users/AccountUserListRow';
export { AccountUsersList } from './account-sharing/users/AccountUsersList';
export { AsAccountPill } from './account-sharing/users/AsAccountPill';
export { AccountPickerBottomSheet } from './accounts/AccountPickerBottomSheet';
export { AccountPickerBottomSheetBase } from './accounts/AccountPickerBottomSheetBase';
export { AccountPickerBottomSheetHeader } from './accounts/AccountPickerBottomSheetHeader';
export { AccountPickerBottomSheetHeaderWithEdit } from './accounts/AccountPickerBottomSheetHeaderWithEdit';
export { SelectedAccountBarGlobal } from './accounts/SelectedAccountBarGlobal';
export { AttendantPinInputTemplate } from './attendant-pin/AttendantPinInputTemplate';
export { ForgotPinButtonWithModal } from './attendant-pin/ForgotPinButtonWithModal';
export { ConnectedReaderStatus } from './card-reader/ConnectedReaderStatus';
export { BillCountsProgressCard } from './cash-counts/BillCountsProgressCard';
export {
  apiCentsToDollars,
  dollarsToApiCents,
  getHasVariance,
  getVarianceFromDollarAmounts,
} from './cash-counts/cashAmounts';
export {
  convertDenominationCountsToApiDenominations,
  convertDenominationsToDoubleCount,
  convertDoubleDenominationCountToDenominations,
} from './cash-counts/countRecords';
export { DenominationCountInputList } from './cash-counts/DenominationCountInputList';
export { DenominationCountVarianceTable } from './cash-counts/DenominationCountVarianceTable';
export {
  getCentsFromDenominationCounts,
  getDefaultBillCounts,
  getDefaultDenominationCounts,
  getDollarAmountFromDenominationCounts,
  getTotalCountFromDenominationCounts,
} from './cash-counts/denominationCounts';
export {
  _ALL_DENOMINATION_OPTIONS,
  _ALL_DENOMINATION_SHORT_OPTIONS,
  _BILL_DENOMINATIONS,
  _COIN_DENOMINATIONS,
  EDenominationCents,
  isCoinDenomination,
} from './cash-counts/denominations';
export { AaaMembershipNumberSheet } from './checkout/aaa/AaaMembershipNumberSheet';
export { AddPromotionButtons } from './checkout/aaa/AddPromotionButtons';
export { useAddAaaMembershipNumber } from './checkout/aaa/useAddAaaMembershipNumber';
export { useShowAddPromotionButtons } from './checkout/aaa/useShowAddPromotionButtons';
export { useGiftCard } from './checkout/adjustments/useGiftCard';
export { useGiftCardState } from './checkout/adjustments/useGiftCardState';
export { AddRemoveGiftCardButton } from './checkout/gift-cards/AddRemoveGiftCardButton';
export { AddRemoveGiftCardCard } from './checkout/gift-cards/AddRemoveGiftCardCard';
export { ApplyGiftCardModal } from './checkout/gift-cards/ApplyGiftCardModal';
export { EApplyGiftCardModalView } from './checkout/gift-cards/EApplyGiftCardModalView';
export { EnterGiftCardCode } from './checkout/gift-cards/EnterGiftCardCode';
export { OldAddRemoveGiftCardButton } from './checkout/gift-cards/OldAddRemoveGiftCardButton';
export { ScanGiftCardCode } from './checkout/gift-cards/ScanGiftCardCode';
export { useGetGiftCardModalActions } from './checkout/gift-cards/useGetGiftCardModalActions';
export { useHandleApplyGiftCardToInvoice } from './checkout/gift-cards/useHandleApplyGiftCardToInvoice';
export {
  RetailWashInvoiceContext,
  RetailWashInvoiceContextProvider,
  useRetailWashInvoiceContext,
} from './checkout/invoices/RetailWashInvoiceContext';
export { RetailWashInvoiceProvider } from './checkout/invoices/RetailWashInvoiceProvider';
export { CheckoutItemRow, CheckoutItems } from './checkout/items/CheckoutItems';
export { CheckoutScreenCard } from './checkout/items/CheckoutScreenCard';
export { CheckoutDetailsCard } from './checkout/prepaid-promotions/CheckoutDetailsCard';
export { PrepaidPromotionCard } from './checkout/prepaid-promotions/PrepaidPromotionCard';
export { PrepaidPromotionCheckout } from './checkout/prepaid-promotions/PrepaidPromotionCheckout';
export { PrepaidPromotionCheckoutContent } from './checkout/prepaid-promotions/PrepaidPromotionCheckoutContent';
export { PrepaidPromotionCheckoutNew } from './checkout/prepaid-promotions/PrepaidPromotionCheckoutNew';
export {
  PrepaidPromotionInvoiceContext,
  PrepaidPromotionInvoiceContextProvider,
  PrepaidPromotionInvoiceProvider,
  usePrepaidPromotionInvoiceContext,
} from './checkout/prepaid-promotions/PrepaidPromotionInvoiceProvider';
export {
  GiftCardPriceRow,
  PromoPriceRow,
  TipPriceRow,
  WalletBalancePriceRow,
} from './checkout/price-rows/adjustmentRows';
export { EkPriceRow, EkPriceRowCustom } from './checkout/price-rows/EkPriceRow';
export {
  AccountCreditsRow,
  AmountDueRow,
  OldGiftCardPriceRow,
  PreTaxAmountRow,
  SurchargeRow,
  TaxPriceRow,
  TipPriceRowWithRemove,
  TipRow,
  TotalRow,
} from './checkout/price-rows/invoiceRows';
export { PriceRow } from './checkout/price-rows/PriceRow';
export { PriceRowButton } from './checkout/price-rows/PriceRowButton';
export { PromoPriceRowOld } from './checkout/price-rows/PromoPriceRowOld';
export { AddRemoveCouponButton } from './checkout/promo-codes/AddRemoveCouponButton';
export { AddRemoveDiscountsCard } from './checkout/promo-codes/AddRemoveDiscountsCard';
export { AddRemovePromoCodeButton } from './checkout/promo-codes/AddRemovePromoCodeButton';
export { EnterPromoCodeManually } from './checkout/promo-codes/EnterPromoCodeManually';
export { EPromotionCodeModalView } from './checkout/promo-codes/EPromotionCodeModalView';
export { PromoCodePicker } from './checkout/promo-codes/PromoCodePicker';
export { PromotionCodeModal } from './checkout/promo-codes/PromotionCodeModal';
export { ScanPromoCodeView } from './checkout/promo-codes/ScanPromoCodeView';
export { useGetPromoCodeModalActions } from './checkout/promo-codes/useGetPromoCodeModalActions';
export { PromoCodeIneligibleWashTypeModal } from './checkout/scanned-promo-codes/PromoCodeIneligibleWashTypeModal';
export { PromoCodeInvalidModal } from './checkout/scanned-promo-codes/PromoCodeInvalidModal';
export { PromoCodeValidModal } from './checkout/scanned-promo-codes/PromoCodeValidModal';
export { usePromoCodeModals } from './checkout/scanned-promo-codes/usePromoCodeModals';
export {
  DueNextBillingDateRow,
  InvoiceLineItemCreditRow,
  ReferralPriceRow,
  SubscriptionPriceSubtotalRow,
  TotalPreTaxPriceRow,
} from './checkout/subscription-totals/subscriptionRows';
export {
  ExistingSubAmountDueSection,
  NewSubAmountDueSection,
  SubscriptionSubtotalSection,
} from './checkout/subscription-totals/subscriptionSections';
export { AddRemoveTipButton } from './checkout/tips/AddRemoveTipButton';
export { AddRemoveTipCard } from './checkout/tips/AddRemoveTipCard';
export { MobileAppDiscountsRow, PPWSubtotalRow, PrepaidWashRow } from './checkout/totals/payPerWashRows';
export { DEFAULT_STORED_WASH_STATE } from './checkout/totals/StoredWashStateProvider';
export { useSurchargeConfiguration, useSurchargeFromInvoice } from './checkout/totals/surcharge';
export { TotalCard, TotalCardOld } from './checkout/totals/TotalCard';
export { AmountDueSection, PPWSubtotalSection, TotalSection } from './checkout/totals/totalSections';
export { useTotalCardData } from './checkout/totals/useTotalCardData';
export { AddRemoveWalletBalanceButton } from './checkout/wallet/AddRemoveWalletBalanceButton';
export { AddRemoveWalletBalanceCard } from './checkout/wallet/AddRemoveWalletBalanceCard';
export { InternetConnectivityHandler } from './connectivity/InternetConnectivityHandler';
export { ManageVehicleScrollView } from './garage/add/ManageVehicleScrollView';
export { SkipAddVehicle } from './garage/add/SkipAddVehicle';
export { VehicleDetails } from './garage/card/VehicleDetails';
export { VehicleDetailsWithPressable } from './garage/card/VehicleDetailsWithPressable';
export { GarageEditCard } from './garage/GarageEditCard';
export { IntegrationVehicleCard } from './garage/integration/IntegrationVehicleCard';
export { AddVehicleFab } from './garage/list/AddVehicleFab';
export { GarageHomeScreenGlobal } from './garage/list/GarageHomeScreenGlobal';
export { GarageScreen } from './garage/list/GarageScreen';
export { GarageSearchHeader } from './garage/list/GarageSearchHeader';
export { ActiveDiscountCard } from './garage/manage/ActiveDiscountCard';
export { ActivePlanCard } from './garage/manage/ActivePlanCard';
export { GarageEditPlanAndPayment } from './garage/manage/GarageEditPlanAndPayment';
export { GarageManageVehicleScreenGlobal } from './garage/manage/GarageManageVehicleScreenGlobal';
export { PaymentFailedIndicator } from './garage/manage/PaymentFailedIndicator';
export { PaymentMethodCardGlobal } from './garage/manage/PaymentMethodCardGlobal';
export {
  GiftCardBalanceCheckContext,
  GiftCardBalanceCheckContextProvider,
  useGiftCardBalanceCheckContext,
} from './gift-cards/balance/GiftCardBalanceCheckContext';
export { useGiftCardBalanceCheckState } from './gift-cards/balance/useGiftCardBalanceCheckState';
export {
  GiftCardPurchaseContext,
  GiftCardPurchaseContextProvider,
  useGiftCardPurchaseContext,
} from './gift-cards/purchase/GiftCardPurchaseContext';
export { useGetGiftCardPromotions } from './gift-cards/purchase/useGetGiftCardPromotions';
export { useGiftCardInvoice } from './gift-cards/purchase/useGiftCardInvoice';
export { useGiftCardPurchaseContextValues } from './gift-cards/purchase/useGiftCardPurchaseContextValues';
export {
  _NO_GIFT_CARD_PURCHASE_SELECTIONS,
  useGiftCardPurchaseSelections,
} from './gift-cards/purchase/useGiftCardPurchaseSelections';
export { GiftCardEmailNotSentModal } from './gift-cards/review/GiftCardEmailNotSentModal';
export { GiftCardPurchaseSummaryCard } from './gift-cards/review/GiftCardPurchaseSummaryCard';
export { GiftCardRecipientSummaryCard } from './gift-cards/review/GiftCardRecipientSummaryCard';
export { GiftCardReviewPaymentScreenGlobal } from './gift-cards/review/GiftCardReviewPaymentScreenGlobal';
export { GiftCardSendSuccessModal } from './gift-cards/review/GiftCardSendSuccessModal';
export { SuccessModal } from './gift-cards/review/SuccessModal';
export { useGiftCardReviewPayment } from './gift-cards/review/useGiftCardReviewPayment';
export { GiftCardAmountPicker } from './gift-cards/steps/GiftCardAmountPicker';
export { GiftCardAmountSelectedPromotion } from './gift-cards/steps/GiftCardAmountSelectedPromotion';
export { GiftCardPromotionCard } from './gift-cards/steps/GiftCardPromotionCard';
export { GiftCardRecipientInformationForm } from './gift-cards/steps/GiftCardRecipientInformationForm';
export { GiftCardRecipientInfoScreenGlobal } from './gift-cards/steps/GiftCardRecipientInfoScreenGlobal';
export { GiftCardSelectPromotion } from './gift-cards/steps/GiftCardSelectPromotion';
export { GiftCardSelectPromotionScreenGlobal } from './gift-cards/steps/GiftCardSelectPromotionScreenGlobal';
export { EPriceOptions } from './gift-cards/steps/giftCardPresets';
export { EMemberLookupType } from './legacy-migration/EMemberLookupType';
export {
  useMigrationMembershipBillingCycleAnchor,
  useMigrationMembershipFoundBillingCycleAnchorDateString,
  useMigrationMembershipFoundPriceAmount,
  useMigrationMembershipProductPrice,
} from './legacy-migration/found-plan/billingOfPlan';
export { MigrationConfirmPrepaidPlanPageGlobal } from './legacy-migration/found-plan/MigrationConfirmPrepaidPlanPageGlobal';
export { MigrationMembershipFoundCard } from './legacy-migration/found-plan/MigrationMembershipFoundCard';
export {
  MigrationMembershipFoundContent,
  MigrationMembershipFoundContentLayout,
} from './legacy-migration/found-plan/MigrationMembershipFoundContent';
export { MigrationPrepaidPlanInfo } from './legacy-migration/found-plan/MigrationPrepaidPlanInfo';
export { useMigrationMembershipFoundDetails } from './legacy-migration/found-plan/useMigrationMembershipFoundDetails';
export { useMigrationMembershipFoundName } from './legacy-migration/found-plan/useMigrationMembershipFoundName';
export { MigrationLayoutFooter } from './legacy-migration/layout/MigrationLayoutFooter';
export { MigrationContextProvider, useMigrationContext } from './legacy-migration/MigrationContext';
export { MigrationProvider } from './legacy-migration/MigrationProvider';
export { LicensePlateLookup } from './legacy-migration/member-lookup/LicensePlateLookup';
export { MemberInputLookupLayout } from './legacy-migration/member-lookup/MemberInputLookupLayout';
export { MemberLookupFormLayout } from './legacy-migration/member-lookup/MemberLookupFormLayout';
export { MembershipLookupChips } from './legacy-migration/member-lookup/MembershipLookupChips';
export { RFIDLookup } from './legacy-migration/member-lookup/RFIDLookup';
export { UserInfoLookup } from './legacy-migration/member-lookup/UserInfoLookup';
export { useClearValueOnUnFocus } from './legacy-migration/member-lookup/useClearValueOnUnFocus';
export { useGetChipConfigurations } from './legacy-migration/member-lookup/useGetChipConfigurations';
export { useRfidLabel } from './legacy-migration/member-lookup/useRfidLabel';
export { VinLookup } from './legacy-migration/member-lookup/VinLookup';
export {
  FIND_PLANS_BY_USER_INFO_MIN_SEARCH_CHARACTERS,
  useFindMigratedPlansByUserInfo,
} from './legacy-migration/search/useFindMigratedPlansByUserInfo';
export {
  throwMigrationMembershipLookupTypeNotFoundError,
  useFindLegacyPlanData,
} from './legacy-migration/useFindLegacyPlanData';
export {
  withMigratedPlanDataSuccess,
  withMigrationPosPlan,
  withMigrationRouteParams,
} from './legacy-migration/withMigrationPosPlan';
export { ZudLegacyMigratorGlobal } from './legacy-migration/ZudLegacyMigratorGlobal';
export { ComingSoonPill } from './locations/ComingSoonPill';
export { EkLocationsList } from './locations/EkLocationsList';
export { LocationsScrollableList } from './locations/LocationsScrollableList';
export { LocationsScrollableListWrapper } from './locations/LocationsScrollableListWrapper';
export { LocationsSearchableMapList } from './locations/LocationsSearchableMapList';
export { NoLocationsMock } from './locations/NoLocationsMock';
export { ServicePills } from './locations/ServicePills';
export { useRefreshLocations } from './locations/useRefreshLocations';
export { useRenderLocation } from './locations/useRenderLocation';
export { useSortAndTakeLocations } from './locations/useSortAndTakeLocations';
export { MemoizedZudLocationCard, ZudLocationCard } from './locations/ZudLocationCard';
export { ZudLocationInfo } from './locations/ZudLocationInfo';
export { PlanCancellationScreenGlobal } from './membership-management/cancellation/PlanCancellationScreenGlobal';
export { ManageMembershipScreenGlobal } from './membership-management/options/ManageMembershipScreenGlobal';
export { ManageMembershipPausePlanScreenGlobal } from './membership-management/pause/ManageMembershipPausePlanScreenGlobal';
export { useRetentionOffer } from './membership-management/retention/RetentionOfferContext';
export { RetentionOfferLayout } from './membership-management/retention/RetentionOfferLayout';
export { RetentionOfferProvider } from './membership-management/retention/RetentionOfferProvider';
export { RetentionOfferRespondPopup } from './membership-management/retention/RetentionOfferRespondPopup';
export { RetentionOfferScreenGlobal } from './membership-management/retention/RetentionOfferScreenGlobal';
export { useApplyPromoCodeToSubscription } from './membership-management/retention/useApplyPromoCodeToSubscription';
export { ManagePaymentMethodsGlobal } from './payment-methods/ManagePaymentMethodsGlobal';
export { PaymentMethodActions } from './payment-methods/PaymentMethodActions';
export { PaymentScreen } from './plans/checkout/PaymentScreen';
export { CardBanner } from './plans/picker/CardBanner';
export { CardHeader } from './plans/picker/CardHeader';
export { calculateUpsellProducts } from './plans/picker/calculateUpsellProducts';
export { EPlanPickerImageType } from './plans/picker/EPlanPickerImageType';
export { getTermLabel } from './plans/picker/getTermLabel';
export { PlanCard } from './plans/picker/PlanCard';
export { PlanPicker } from './plans/picker/PlanPicker';
export { PriceCard } from './plans/picker/PriceCard';
export { PriceList } from './plans/picker/PriceList';
export { ProductList } from './plans/picker/ProductList';
export { RichTextDescription } from './plans/picker/RichTextDescription';
export { lowestMonthlyPriceAmmount, lowestPrice, smallestTermPrice } from './plans/picker/termPrices';
export { useGetPlanUpsellMappings } from './plans/picker/useGetPlanUpsellMappings';
export { usePlanCards } from './plans/picker/usePlanCards';
export { usePriceCards } from './plans/picker/usePriceCards';
export { PlanSignupCheckoutSummaryGlobal } from './plans/signature/PlanSignupCheckoutSummaryGlobal';
export { PlanSignupConfirmCheckoutRouterGlobal } from './plans/signature/PlanSignupConfirmCheckoutRouterGlobal';
export { PrepaidSubscriptionPaymentDisplay } from './plans/wizard-tabs/PrepaidSubscriptionPaymentDisplay';
export { EkTextPopup } from './popups/EkTextPopup';
export { EkTextPopupPageView } from './popups/EkTextPopupPageView';
export { usePrepaidPromotionContext } from './prepaid-promotions/PrepaidPromotionContext';
export { PrepaidPromotionProvider } from './prepaid-promotions/PrepaidPromotionProvider';
export { usePrepaidPromotionCheckoutGlobal } from './prepaid-promotions/purchase/usePrepaidPromotionCheckoutGlobal';
export { AddRecipientModal } from './prepaid-promotions/recipients/AddRecipientModal';
export { PrepaidPromotionSummaryCard } from './prepaid-promotions/recipients/PrepaidPromotionSummaryCard';
export { RecipientItem } from './prepaid-promotions/recipients/RecipientItem';
export { useAllocationManager } from './prepaid-promotions/recipients/useAllocationManager';
export { SelectPromotionStep } from './prepaid-promotions/SelectPromotionStep';
export { usePlanSelections } from './prepaid-promotions/usePlanSelections';
export { useWashTypeSelections } from './prepaid-promotions/useWashTypeSelections';
export { validatePromotionQuantity } from './prepaid-promotions/validatePromotionQuantity';
export { getPriceInfo, getPriceInfoForPrice, getPriceInfoForTierPrice } from './products/prices/getPriceInfo';
export { formatInterval, getDetailedLabel, getSimpleLabel } from './products/prices/intervalLabels';
export { getPeriodEndLabel, getProratedDueLabel } from './products/prices/periodLabels';
export { EReceiptType } from './receipts/EReceiptType';
export { TextReceipt } from './receipts/TextReceipt';
export { TextReceiptModal } from './receipts/TextReceiptModal';
export { useSendReceipt } from './receipts/useSendReceipt';
export { useTextReceipt } from './receipts/useTextReceipt';
export { NeedAssistanceMenu } from './support/NeedAssistanceMenu';
export { NeedAssistanceMethodBottomSheet } from './support/NeedAssistanceMethodBottomSheet';
export { NeedsAssistanceOptionsDropdown } from './support/NeedsAssistanceOptionsDropdown';
export { SupportMenu } from './support/SupportMenu';
export { useNeedsAssistanceMethods } from './support/useNeedsAssistanceMethods';
export { BlurredCameraOverlay } from './vehicle-capture/BlurredCameraOverlay';
export { EScanType } from './vehicle-capture/EScanType';
export { OCRScan, OCRScanContent } from './vehicle-capture/OCRScan';
export { OCRScanCaptureSkipButton } from './vehicle-capture/OCRScanCaptureSkipButton';
export {
  OCRScanFlowContext,
  OCRScanFlowContextProvider,
  useOCRScanFlowContext,
} from './vehicle-capture/OCRScanFlowContext';
export { OCRScanFlowProvider } from './vehicle-capture/OCRScanFlowProvider';
export { OCRScanIdentified } from './vehicle-capture/OCRScanIdentified';
export { OCRScanLoading } from './vehicle-capture/OCRScanLoading';
export { OCRScanLookupIconButton } from './vehicle-capture/OCRScanLookupIconButton';
export { OCRScanManualEntry } from './vehicle-capture/OCRScanManualEntry';
export { OCRScanNotFound } from './vehicle-capture/OCRScanNotFound';
export { OCRScanRouter } from './vehicle-capture/OCRScanRouter';
export { OcrCaptureImage } from './vehicle-capture/OcrCaptureImage';
export { OcrScanCapture } from './vehicle-capture/OcrScanCapture';
export { processBarcodeResult } from './vehicle-capture/processBarcodeResult';
export { useOCR } from './vehicle-capture/useOCR';
export { ZudOcrScanBarCode } from './vehicle-capture/ZudOcrScanBarCode';
export { ZudOcrScanImage } from './vehicle-capture/ZudOcrScanImage';
export { RwModalIcon } from './wash-checkout/RwModalIcon';
export { RetailCheckout, RetailCheckoutContent } from './wash-checkout/summary/RetailCheckout';
export { useNoMemberWashesRemainingModal } from './wash-checkout/useNoMemberWashesRemainingModal';
export { useWashNotAvailableModal } from './wash-checkout/useWashNotAvailableModal';
export { AddOnList } from './wash-choice/add-ons/AddOnList';
export { AddOnTile } from './wash-choice/add-ons/AddOnTile';
export { EAddOnPickerImageType } from './wash-choice/add-ons/maybeGetAddOnFullImage';
export { SelectAddOns } from './wash-choice/add-ons/SelectAddOns';
export { useAddOnTiles } from './wash-choice/add-ons/useAddOnTiles';
export { HaveAttachments } from './wash-choice/HaveAttachments';
export { useInvalidAddOnCombinations } from './wash-choice/useInvalidAddOnCombinations';
export { WashSelectionFooter } from './wash-choice/WashSelectionFooter';
export { EWashTypeImageType } from './wash-choice/wash-types/getWashTypeImageUrl';
export { SelectWashTypes } from './wash-choice/wash-types/SelectWashTypes';
export { WashTypeCard } from './wash-choice/wash-types/WashTypeCard';
export { WashTypeCardList } from './wash-choice/wash-types/WashTypeCardList';
export { ScannedCodeCodeScreenGlobal } from './wash-codes/code-screen/ScannedCodeCodeScreenGlobal';
export { useBrightnessEffect } from './wash-codes/code-screen/useBrightnessEffect';
export { VOvevScanQRCodeScreen } from './wash-codes/gates/VOvevScanQRCodeScreen';
export { KioskCodeScannerGlobal } from './wash-codes/reverse-scan/KioskCodeScannerGlobal';
export { useReverseScan } from './wash-codes/reverse-scan/useReverseScan';
export { CloseVacuumScreenIcon } from './wash-codes/vacuums/CloseVacuumScreenIcon';
export { EdgeDeviceVacuumScanCodeScreenGlobal } from './wash-codes/vacuums/EdgeDeviceVacuumScanCodeScreenGlobal';
export { EVacuumScanCodeScreen } from './wash-codes/vacuums/EVacuumScanCodeScreen';
export { LoadingVacuumScreen } from './wash-codes/vacuums/LoadingVacuumScreen';
export { ScanCodeScreen } from './wash-codes/vacuums/ScanCodeScreen';
export { VacuumStartedScreen } from './wash-codes/vacuums/VacuumStartedScreen';
export { EWashWalletScreen } from './wash-wallet/EWashWalletScreen';
export { useGetWashWalletSummaryCardsGlobal } from './wash-wallet/useGetWashWalletSummaryCardsGlobal';
export { useSelectWashWalletWashGlobal } from './wash-wallet/useSelectWashWalletWashGlobal';
export { useWashWalletModals } from './wash-wallet/useWashWalletModals';
export { WashWalletBalanceScreenGlobal } from './wash-wallet/WashWalletBalanceScreenGlobal';
export { WashWalletRouter } from './wash-wallet/WashWalletRouter';
export { WashWalletSelectWash } from './wash-wallet/WashWalletSelectWash';
export { WashWalletSelectWashScreenGlobal } from './wash-wallet/WashWalletSelectWashScreenGlobal';
export { WashWalletSummaryCard } from './wash-wallet/WashWalletSummaryCard';
export { WashWalletWashCard } from './wash-wallet/WashWalletWashCard';
