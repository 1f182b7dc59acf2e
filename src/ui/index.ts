export { LottiePlayer } from '@/core';
export { BottomSheetContext, type BottomSheetContextValue } from './bottom-sheet/BottomSheetContext';
export { BottomSheetProvider } from './bottom-sheet/BottomSheetProvider';
export { BottomSheetWithForm } from './bottom-sheet/BottomSheetWithForm';
export { BottomSheetWithTextInput } from './bottom-sheet/BottomSheetWithTextInput';
export { SheetScrollView } from './bottom-sheet/SheetScrollView';
export { SheetTextInput } from './bottom-sheet/SheetTextInput';
export { type BottomSheetHandle, ZudBottomSheet, type ZudBottomSheetProps } from './bottom-sheet/ZudBottomSheet';
export { ZudBottomSheetChildInputHandler } from './bottom-sheet/ZudBottomSheetChildInputHandler';
export { ZudRetryBottomSheet } from './bottom-sheet/ZudRetryBottomSheet';
export { getButtonIconSize, getButtonSize, getIconButtonIconSize, type ZudButtonSize } from './buttons/buttonSizes';
export { EkBlueTextButton } from './buttons/EkBlueTextButton';
export { EkButton, type EkButtonMode, type EkButtonProps } from './buttons/EkButton';
export { EkFlexButton } from './buttons/EkFlexButton';
export { EkFormSubmitIconButton } from './buttons/EkFormSubmitIconButton';
export { EkIconButton, type EkIconButtonProps } from './buttons/EkIconButton';
export { EkShareButton } from './buttons/EkShareButton';
export { MatButton, type MatButtonColor, type MatButtonVariant } from './buttons/MatButton';
export { PressableButton } from './buttons/PressableButton';
export { useAction } from './buttons/useAction';
export { getButtonLabelColor, useGetButtonStyles, type ZudButtonType } from './buttons/useGetButtonStyles';
export { type ModeStylesOptions, useModeStyles } from './buttons/useModeStyles';
export { useOneAtATime } from './buttons/useOneAtATime';
export {
  type FormOperations,
  type FormSubmitOptions,
  useFormSubmit,
  withFormSubmit,
  type ZudFormSubmitProps,
} from './buttons/withFormSubmit';
export { getButtonTypeAndColor, type ZudAction, type ZudActionMode } from './buttons/ZudAction';
export { ZudActionButton } from './buttons/ZudActionButton';
export { ZudActionButtonList } from './buttons/ZudActionButtonList';
export { ZudButton } from './buttons/ZudButton';
export { ZudButtonBase, type ZudButtonProps } from './buttons/ZudButtonBase';
export { ZudButtonWide } from './buttons/ZudButtonWide';
export { ZudFab } from './buttons/ZudFab';
export { SUBMIT_BUTTON_DEFAULTS, ZudFormSubmitButton } from './buttons/ZudFormSubmitButton';
export { ZudIconButton, type ZudIconButtonProps } from './buttons/ZudIconButton';
export { ZudListItemActionButton } from './buttons/ZudListItemActionButton';
export { ZudSelectableButton, type ZudSelectableButtonProps } from './buttons/ZudSelectableButton';
export { ZudSelectableButtonList } from './buttons/ZudSelectableButtonList';
export { ZudTouchableOverlay } from './buttons/ZudTouchableOverlay';
export { ZudTouchableRipple } from './buttons/ZudTouchableRipple';
export { ZudWideFormSubmitButton } from './buttons/ZudWideFormSubmitButton';
export { blobToBase64 } from './camera/blobToBase64';
export { CameraPermissionPanel } from './camera/CameraPermissionPanel';
export { CodeScanDottedOverlay } from './camera/CodeScanDottedOverlay';
export { CodeScanShadedOverlay } from './camera/CodeScanShadedOverlay';
export { ALL_BAR_CODE_SETTINGS, CODE_128_AND_QR_SCAN_SETTINGS, QR_CODE_SCAN_SETTINGS } from './camera/scanSettings';
export { ToggleFlashButton } from './camera/ToggleFlashButton';
export { useCapturePhoto } from './camera/useCapturePhoto';
export { useGetCameraPermissions } from './camera/useGetCameraPermissions';
export { type CameraOrientation, usePhotoCameraStyles } from './camera/usePhotoCameraStyles';
export { ZudFormScanCodeButton } from './camera/ZudFormScanCodeButton';
export { ZudPhotoCamera } from './camera/ZudPhotoCamera';
export { useZudScanCameraStyles, ZudScanCamera, type ZudScanCameraProps } from './camera/ZudScanCamera';
export { ZudScanCameraNavSafe, type ZudScanCameraNavSafeProps } from './camera/ZudScanCameraNavSafe';
export { useZudScanCameraWithContainerStyles, ZudScanCameraWithContainer } from './camera/ZudScanCameraWithContainer';
export { ZudScanCodeButton, type ZudScanCodeButtonProps } from './camera/ZudScanCodeButton';
export { ExpiringSoonHeader } from './cards/ExpiringSoonHeader';
export { getResponsiveFontSize } from './cards/getResponsiveFontSize';
export { NoActivityCard } from './cards/NoActivityCard';
export { SummaryBalance } from './cards/SummaryBalance';
export { SummaryCard } from './cards/SummaryCard';
export { useCardStyles } from './cards/useCardStyles';
export { useZudCardWithBackgroundStyles } from './cards/useZudCardWithBackgroundStyles';
export { ZudCard, type ZudCardProps } from './cards/ZudCard';
export { ZudCardActionIcon } from './cards/ZudCardActionIcon';
export { CARD_BORDER_COLOR, ZudCardBase } from './cards/ZudCardBase';
export { ZudCardColoredHeader } from './cards/ZudCardColoredHeader';
export { ZudCardHeader, type ZudCardHeaderProps } from './cards/ZudCardHeader';
export { ZudCardImageWithPill } from './cards/ZudCardImageWithPill';
export { ZudCardPressIcon } from './cards/ZudCardPressIcon';
export { ZudCardBottom, ZudCardContent, ZudCardLeft, ZudCardRight, ZudCardTop } from './cards/ZudCardSlots';
export { ZudCardWithHeader } from './cards/ZudCardWithHeader';
export { ZudCardWithHeaderAndFooter } from './cards/ZudCardWithHeaderAndFooter';
export { ZudImageWithPill, type ZudImageWithPillProps } from './cards/ZudImageWithPill';
export { ZudInfoCard } from './cards/ZudInfoCard';
export { ZudInfoList } from './cards/ZudInfoList';
export { ZudListCardRow } from './cards/ZudListCardRow';
export { ZudListCardWithHeader } from './cards/ZudListCardWithHeader';
export { ZudListItemCard } from './cards/ZudListItemCard';
export { ZudNoteCard } from './cards/ZudNoteCard';
export { ZudPressableCard } from './cards/ZudPressableCard';
export { ZudRow } from './cards/ZudRow';
export { Checkboxes } from './choices/Checkboxes';
export { EkFormSelectInput } from './choices/EkFormSelectInput';
export { EkInputLayOut } from './choices/EkInputLayOut';
export { EkSwitch, type EkSwitchProps } from './choices/EkSwitch';
export { FormCheckbox } from './choices/FormCheckbox';
export { FormSwitch } from './choices/FormSwitch';
export { NetPromoterScore } from './choices/NetPromoterScore';
export { NetPromotorScoreInput } from './choices/NetPromotorScoreInput';
export { RadioButtonPicker } from './choices/RadioButtonPicker';
export { RadioButtons } from './choices/RadioButtons';
export { Select } from './choices/Select';
export { ZudCheckbox, type ZudCheckboxProps } from './choices/ZudCheckbox';
export { ZudFormCheckbox } from './choices/ZudFormCheckbox';
export { ZudFormSelectInput } from './choices/ZudFormSelectInput';
export { ZudSelectInput, type ZudSelectInputProps } from './choices/ZudSelectInput';
export { ZudSwitch } from './choices/ZudSwitch';
export { CounterInput, useCounterInputStyles } from './counters/CounterInput';
export { ZudCounter, type ZudCounterProps } from './counters/ZudCounter';
export { ZudCounterLarge } from './counters/ZudCounterLarge';
export { ZudCounterSmall } from './counters/ZudCounterSmall';
export { ZudFormCounter } from './counters/ZudFormCounter';
export { ZudDatePicker, type ZudDatePickerProps } from './date-picker/ZudDatePicker';
export { ZudFormDatePicker, type ZudFormDatePickerProps } from './date-picker/ZudFormDatePicker';
export { acceptField } from './form/acceptField';
export { EkFormValidation } from './form/EkFormValidation';
export { FormComponent, type FormComponentProps } from './form/FormComponent';
export { FormLayout } from './form/FormLayout';
export { FormRow } from './form/FormRow';
export { GroupLabel } from './form/GroupLabel';
export { HelpText } from './form/HelpText';
export { refuseField } from './form/refuseField';
export { useAutoFocusInput } from './form/useAutoFocusInput';
export { useFormComponentSubmit } from './form/useFormComponentSubmit';
export { type FieldBinding, type FieldRules, type FormFieldProps, useFormField } from './form/useFormField';
export { useGetValuesOnFormUnMount } from './form/useGetValuesOnFormUnMount';
export { useSubmit } from './form/useSubmit';
export { useUpdatedDefaultValueEffect } from './form/useUpdatedDefaultValueEffect';
export { withForm } from './form/withForm';
export { Icon } from './icons/Icon';
export { useZudIconSize, ZudIcon, type ZudIconSize } from './icons/ZudIcon';
export { ZudTileIcon } from './icons/ZudTileIcon';
export { EkFullWidthImage } from './images/EkFullWidthImage';
export { EkLocationImage } from './images/EkLocationImage';
export { EkLogoCard } from './images/EkLogoCard';
export { EkTextBanner, EkTextBannerBig } from './images/EkTextBanner';
export { EkTransparentImageBackground } from './images/EkTransparentImageBackground';
export { useGetImageHeight } from './images/useGetImageHeight';
export { useRandomImageUrl } from './images/useRandomImageUrl';
export { ZudBrandImage } from './images/ZudBrandImage';
export { ZudExpandable } from './images/ZudExpandable';
export { ZudImage, type ZudImageProps } from './images/ZudImage';
export { ZudLoadingIndicator } from './images/ZudLoadingIndicator';
export { ZudSkeleton } from './images/ZudSkeleton';
export { readAmount } from './inputs/currencyText';
export { EkFormCurrencyInput } from './inputs/EkFormCurrencyInput';
export { EkFormTextInput, type EkFormTextInputProps } from './inputs/EkFormTextInput';
export { getInputHeight, getInputLineHeight } from './inputs/getInputHeight';
export { OldZudIconButton, type OldZudIconButtonProps } from './inputs/OldZudIconButton';
export { PasswordInput } from './inputs/PasswordInput';
export { VerificationItem, VerificationList } from './inputs/VerificationList';
export { ZudFormCurrencyInput, type ZudFormCurrencyInputProps } from './inputs/ZudFormCurrencyInput';
export { ZudFormNumberInput } from './inputs/ZudFormNumberInput';
export { ZudFormPasswordInput, type ZudFormPasswordInputProps } from './inputs/ZudFormPasswordInput';
export { ZudFormTextInput, type ZudFormTextInputProps } from './inputs/ZudFormTextInput';
export { ZudFormTextInputOld } from './inputs/ZudFormTextInputOld';
export { ZudHelperText } from './inputs/ZudHelperText';
export { ZudInputLayout, type ZudInputLayoutProps } from './inputs/ZudInputLayout';
export { type ZudSearchFilter, ZudSearchFilterInput, type ZudSearchFilterOption } from './inputs/ZudSearchFilterInput';
export {
  type FormatValue,
  getKeyboardType,
  NO_OUTLINE,
  ZudTextInput,
  type ZudTextInputProps,
} from './inputs/ZudTextInput';
export { dismissKeyboard, keepKeyboard } from './keyboard/dismissKeyboard';
export { EkKeyboardAwareModal } from './keyboard/EkKeyboardAwareModal';
export { EkKeyboardAwareScrollView } from './keyboard/EkKeyboardAwareScrollView';
export { ZudKeyboardAwareScrollContainer } from './keyboard/ZudKeyboardAwareScrollContainer';
export { ZudKeyboardAwareScrollView } from './keyboard/ZudKeyboardAwareScrollView';
export { ZudFormKeypad, type ZudKeypadSubmitResult } from './keypad/ZudFormKeypad';
export { ZudKeyboardButton } from './keypad/ZudKeyboardButton';
export { ZudNumericKeypad } from './keypad/ZudNumericKeypad';
export { ZudPinStatusIndicator } from './keypad/ZudPinStatusIndicator';
export { ZudPinStatusIndicators } from './keypad/ZudPinStatusIndicators';
export { EkSeparator } from './layout/EkSeparator';
export { EkShowForTallPhone } from './layout/EkShowForTallPhone';
export { EkVisible } from './layout/EkVisible';
export { type BorderRadiusName, getBorderRadius } from './layout/getBorderRadius';
export { getColor } from './layout/getColor';
export { getReadableColorKey } from './layout/getReadableColorKey';
export { getSpacing, SPACING_MULTIPLE } from './layout/getSpacing';
export { getTransparency, type Transparency } from './layout/getTransparency';
export { getZudColorKey, getZudFontColor, type ZudColorType, type ZudShade } from './layout/getZudFontColor';
export { LayoutHeader } from './layout/LayoutHeader';
export { mergeStyles } from './layout/mergeStyles';
export { renderConditionally } from './layout/renderConditionally';
export { StatusBarBackground, useDrawBehindStatusBar } from './layout/StatusBarBackground';
export { StatusBarPlaceholder } from './layout/StatusBarPlaceholder';
export { TopBar } from './layout/TopBar';
export { type DeviceType, getDeviceType, useGetDeviceType } from './layout/useGetDeviceType';
export { useGetZudColor } from './layout/useGetZudColor';
export { useStyles } from './layout/useStyles';
export { createClass, useZudClasses } from './layout/useZudClasses';
export {
  useBorderStyles,
  useColorStyles,
  useFlexStyles,
  useLayoutStyles,
  usePaddingStyles,
  usePositionStyles,
  useZudContainerStyles,
  type ZudContainerStyleProps,
} from './layout/useZudContainerStyles';
export { ZudActionButtonFooter } from './layout/ZudActionButtonFooter';
export { ZudColoredHeader } from './layout/ZudColoredHeader';
export { ZudContainer, type ZudContainerProps } from './layout/ZudContainer';
export { ZudDivider } from './layout/ZudDivider';
export { OldZudFooter, ZudFooter } from './layout/ZudFooter';
export { ZudFragment } from './layout/ZudFragment';
export { ZudPage, ZudPageContent, ZudPageFooter, ZudPageHeader } from './layout/ZudPage';
export { ZudScrollContainer } from './layout/ZudScrollContainer';
export { ZudSpacer } from './layout/ZudSpacer';
export { ZudTabletSpacingContainer } from './layout/ZudTabletSpacingContainer';
export { EkList } from './lists/EkList';
export { EkListCard } from './lists/EkListCard';
export { OptionsList } from './lists/OptionsList';
export { OptionsListItem, type OptionsListOption } from './lists/OptionsListItem';
export { OptionsListItemIcon } from './lists/OptionsListItemIcon';
export { type OptionStyles, useOptionsListItemStyles } from './lists/useOptionsListItemStyles';
export { ZudClickableList, type ZudClickableListItem } from './lists/ZudClickableList';
export { ZudFlatList } from './lists/ZudFlatList';
export { ZudHorizontalScrollView } from './lists/ZudHorizontalScrollView';
export { ZudNoItemsPlaceholder } from './lists/ZudNoItemsPlaceholder';
export { ActionCompleteModal } from './modal/ActionCompleteModal';
export { ConfirmModal } from './modal/ConfirmModal';
export { DoubleTapShield } from './modal/DoubleTapShield';
export { EkErrorModal } from './modal/EkErrorModal';
export { EkGarageGrowingInfoModal } from './modal/EkGarageGrowingInfoModal';
export { EkModal, type EkModalProps, getModalWidth, MODAL_MAX_WIDTH, MODAL_WITH_PERCENT_NUMBER } from './modal/EkModal';
export { EkTransparentLoadingModal } from './modal/EkTransparentLoadingModal';
export { InformationModal } from './modal/InformationModal';
export { LoadingModal } from './modal/LoadingModal';
export { LottieAnimationModal } from './modal/LottieAnimationModal';
export { ModalProvider } from './modal/ModalProvider';
export { ZudConfirmationModal } from './modal/ZudConfirmationModal';
export { ZudConfirmationModalWithDropdown } from './modal/ZudConfirmationModalWithDropdown';
export { type ZudActionsConfig, ZudModal, type ZudModalProps } from './modal/ZudModal';
export { ZudModalActionContent } from './modal/ZudModalActionContent';
export { ZudModalBase } from './modal/ZudModalBase';
export { ZudModalComponentDivider } from './modal/ZudModalComponentDivider';
export { ZudModalConfirmCancel } from './modal/ZudModalConfirmCancel';
export { ZudModalContainerAction } from './modal/ZudModalContainerAction';
export { ZudModalContainerPopup } from './modal/ZudModalContainerPopup';
export { ZudModalHeader, type ZudModalHeaderProps } from './modal/ZudModalHeader';
export { ZudModalListWithSearch } from './modal/ZudModalListWithSearch';
export { ZudModalWithButtons } from './modal/ZudModalWithButtons';
export { type ZudModalStep, ZudMultiStepModal } from './modal/ZudMultiStepModal';
export { EUserSettingsScreens } from './navigation/EUserSettingsScreens';
export {
  AttendantModeWizardHeaderRight,
  EkWizardHeaderRight,
  getEkWizardHeaderRight,
  getNavigationDefaultHeaderLeft,
  getWizardHeaderLeft,
  HeaderButton,
} from './navigation/headerButtons';
export {
  getRootNavigation,
  goBackToPreviousStack,
  popToTopRoute,
  removeLastRoute,
  resetRouteState,
  resetToCustom,
  resetToOnly,
} from './navigation/routeActions';
export {
  getAttendantAppMenuScreenOptions,
  getEkDefaultScreenOptions,
  getMenuScreenOptions,
  getZudMenuScreenOptions,
} from './navigation/screenOptions';
export { useBackKey } from './navigation/useBackKey';
export { useCloseWizard } from './navigation/useCloseWizard';
export { useIsFocusedEffect, useIsUnFocusedEffect } from './navigation/useIsFocusedEffect';
export { useReturns } from './navigation/useReturns';
export { ZudMenu } from './notices/ZudMenu';
export { ZudMenuItem } from './notices/ZudMenuItem';
export { ZudSnackbar } from './notices/ZudSnackbar';
export { ZudStickyNote } from './notices/ZudStickyNote';
export { EkInformationalPageView } from './pages/EkInformationalPageView';
export { EkPageSwiper } from './pages/EkPageSwiper';
export { EkSwiper } from './pages/EkSwiper';
export { EkWebView } from './pages/EkWebView';
export { LoopingSlides } from './pages/LoopingSlides';
export { PageWithSlides } from './pages/PageWithSlides';
export { ZudInformationalScreenLayout } from './pages/ZudInformationalScreenLayout';
export { EkPill } from './pills/EkPill';
export { ZudCircle } from './pills/ZudCircle';
export { ZudIconBadge } from './pills/ZudIconBadge';
export { ZudImagePill } from './pills/ZudImagePill';
export { ZudLargeTransparentIconPill } from './pills/ZudLargeTransparentIconPill';
export { ZudPill, type ZudPillProps } from './pills/ZudPill';
export { ZudPillWithText, type ZudPillWithTextProps } from './pills/ZudPillWithText';
export { ZudStatusIndicator } from './pills/ZudStatusIndicator';
export { ZudTextWithCircle } from './pills/ZudTextWithCircle';
export { EkBackButton } from './primitives/EkBackButton';
export { EkBanner } from './primitives/EkBanner';
export { EkBrandImage } from './primitives/EkBrandImage';
export { EkCard } from './primitives/EkCard';
export { EkCardButton } from './primitives/EkCardButton';
export { EkCardButtonBase, type EkCardButtonBaseProps } from './primitives/EkCardButtonBase';
export { EkCardButtonText } from './primitives/EkCardButtonText';
export { EkCheckbox } from './primitives/EkCheckbox';
export { EkChevronDown, EkChevronRight } from './primitives/EkChevrons';
export { EkChip } from './primitives/EkChip';
export { EkDisplayTile } from './primitives/EkDisplayTile';
export { EkGoToButton } from './primitives/EkGoToButton';
export { EkHeader } from './primitives/EkHeader';
export { EkLogo } from './primitives/EkLogo';
export { EkTile } from './primitives/EkTile';
export {
  EkTouchableAccent,
  EkTouchablePrimary,
  type EkTouchableProps,
  EkTouchableSuccess,
  transparentAccent,
  transparentPrimary,
  transparentSuccess,
} from './primitives/EkTouchables';
export { EmptyViewPlaceholder } from './primitives/EmptyViewPlaceholder';
export { combineComponents, type Wrapper } from './providers/combineComponents';
export { combineComponentsWithPerformanceLogging, withPerformanceLogging } from './providers/withPerformanceLogging';
export { withProviders } from './providers/withProviders';
export {
  useFetchDataDynamic,
  useFetchDataDynamicCallback,
  useFetchDataDynamicCount,
  useFetchDataDynamicSql,
  useFetchDataDynamicSqlCount,
} from './queries/dynamicQueries';
export { PickListValueDropdown } from './queries/PickListValueDropdown';
export {
  OTHER_PICKLIST_KEY,
  type PicklistValue,
  useFetchPicklistDropdownValues,
  useFetchPicklistValues,
} from './queries/picklists';
export { EkRefreshControl } from './refresh/EkRefreshControl';
export { GlobalRefreshProvider } from './refresh/GlobalRefreshProvider';
export { PageRefreshProvider } from './refresh/PageRefreshProvider';
export { RefreshContext, RefreshContextProvider, useRefreshContext } from './refresh/RefreshContext';
export { usePullToRefresh } from './refresh/usePullToRefresh';
export { useRefreshEffect } from './refresh/useRefreshEffect';
export { SignatureInput } from './signature/SignatureInput';
export { signatureImage } from './signature/signatureImage';
export { useMergeState } from './state/useMergeState';
export { useObservable } from './state/useObservable';
export { ZudLabelValue, type ZudLabelValueDetail } from './tables/ZudLabelValue';
export { ZudLabelValueList } from './tables/ZudLabelValueList';
export { ZudLabelValueSkeleton } from './tables/ZudLabelValueSkeleton';
export { ZudTable, type ZudTableColumn } from './tables/ZudTable';
export { Tab, type TabProps } from './tabs/Tab';
export { TabPanel, TabPanels } from './tabs/TabPanels';
export { Tabs, type TabsProps } from './tabs/Tabs';
export { ZudTab, type ZudTabProps } from './tabs/ZudTab';
export { ZudTabPanel } from './tabs/ZudTabPanel';
export { ZudTabPanels } from './tabs/ZudTabPanels';
export { ZudTabs } from './tabs/ZudTabs';
export { ZudTabOld, ZudTabPanelOld, ZudTabPanelsOld, ZudTabsOld } from './tabs/ZudTabsOld';
export { EkHyperlink } from './text/EkHyperlink';
export { EkText, type EkTextProps } from './text/EkText';
export { EkTitle } from './text/EkTitle';
export { EkRichText } from './text/rich-text/EkRichText';
export { TextWithIcon } from './text/TextWithIcon';
export { useHasLargeText } from './text/useHasLargeText';
export { getThemeFont, NORMALIZATION_SCALES, useTextStyles } from './text/useTextStyles';
export {
  BUTTON_LG_FONT_SIZE,
  BUTTON_MD_FONT_SIZE,
  BUTTON_SM_FONT_SIZE,
  BUTTON_XL_FONT_SIZE,
  BUTTON_XXL_FONT_SIZE,
  CAPTION_SM_FONT_SIZE,
  useZudFontSize,
  type ZudTextType,
} from './text/useZudFontSize';
export { useZudFontStyle, type ZudFontWeight } from './text/useZudFontStyle';
export {
  BodyLg,
  BodyMd,
  BodySm,
  BodyXl,
  BodyXsm,
  BodyXxl,
  BodyXxsm,
  BodyXxxl,
  BodyXxxxl,
  ButtonTextLg,
  ButtonTextMd,
  ButtonTextSm,
  ButtonTextXl,
  ButtonTextXXl,
  CaptionLg,
  CaptionMd,
  CaptionSm,
  CaptionXl,
  H1,
  H1_Old,
  H2,
  H3,
  H4,
  H5,
  H6,
  NavHeader,
  ZudText,
} from './text/ZudText';
export { LIGHTEN_DISABLED_VALUE, ZudTextBase, type ZudTextProps } from './text/ZudTextBase';
export { ZudTextOld } from './text/ZudTextOld';
export { EkIconLabelTile } from './tiles/EkIconLabelTile';
export { EkTileButton } from './tiles/EkTileButton';
export { ETileType } from './tiles/ETileType';
export { ZudTile } from './tiles/ZudTile';
export { ZudTileButton } from './tiles/ZudTileButton';
export { ZudTileDivider } from './tiles/ZudTileDivider';
export { ZudTileLabel } from './tiles/ZudTileLabel';
export { ZudTilePressable } from './tiles/ZudTilePressable';
export { StatelessWizard } from './wizard/StatelessWizard';
export {
  Bar,
  BORDER_WIDTH,
  CIRCLE_SIZE,
  CircleBase,
  CircleComplete,
  CircleText,
  getActiveColorFromTheme,
  useBarWidth,
} from './wizard/StepIndicators';
export { Wizard } from './wizard/Wizard';
export {
  useWizardContext,
  WizardContext,
  WizardContextProvider,
  type WizardContextValue,
} from './wizard/WizardContext';
export { WizardProvider } from './wizard/WizardProvider';
export type { WizardTab } from './wizard/WizardTab';
export {
  ZudIntervalConnector,
  ZudIntervalConnectorCircle,
  ZudIntervalConnectors,
} from './wizard/ZudIntervalConnectors';
export { type ProgressBarColorType, ZudIntervalProgressBar } from './wizard/ZudIntervalProgressBar';
export { ZudProgressTracker } from './wizard/ZudProgressTracker';
