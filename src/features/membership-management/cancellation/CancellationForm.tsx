import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useConfigurableText, useZudThemeContext } from '@/core';
import { useCancelPlanDoNotCancelText } from '@/features/garage/manage/useCancelPlanDoNotCancelText';
import { useSubscriptionPeriodEndDate } from '@/features/garage/manage/useSubscriptionPeriodEndDate';
import { useNeedsAssistanceMethods } from '@/features/support/useNeedsAssistanceMethods';
import {
  EkTransparentLoadingModal,
  useGetDeviceType,
  useSubmit,
  ZudActionButtonFooter,
  ZudFormSelectInput,
  ZudFormTextInput,
  ZudKeyboardAwareScrollContainer,
  ZudPage,
  ZudText,
} from '@/ui';
import {
  type Cancellation,
  type CancellationReason,
  type CancellationValues,
  useSubmitCancellation,
} from './useSubmitCancellation';

interface CancellationFormProps extends Cancellation {
  cancelationReasons: CancellationReason[];
  /** Off where there are none. */
  asksForReason: boolean;
  isPrepaidTermReactivateRestricted?: boolean;
}

export function CancellationForm({
  cancelationReasons,
  asksForReason,
  isPrepaidTermReactivateRestricted = false,
  ...cancellation
}: CancellationFormProps) {
  const { isTablet } = useGetDeviceType();
  const text = useConfigurableText();
  const navigation = useNavigation();
  const { uri } = useZudThemeContext().images[EBrandingImage.CancelMembership];
  const { SupportMenu, handleOnPress } = useNeedsAssistanceMethods();
  const periodEnd = useSubscriptionPeriodEndDate(cancellation.selectedSubscription);
  const keepPlan = useCancelPlanDoNotCancelText(periodEnd, text(EConfigurableText.CancelPlanDoNotCancelButton));
  const { isBusy, button } = useSubmit<CancellationValues>({
    submitFormAction: useSubmitCancellation(cancellation, cancelationReasons, handleOnPress),
    failureMessage: 'Something went wrong. Please try again.',
    checkIsDirty: false,
  });

  return (
    <ZudPage
      footer={{
        children: (
          <ZudActionButtonFooter
            flexDirection={isTablet ? 'row' : 'column'}
            actions={[
              {
                label: keepPlan || 'Do Not Cancel',
                mode: 'secondary-action-outlined',
                hide: isPrepaidTermReactivateRestricted,
                disabled: isBusy,
                loading: isBusy,
                onPress: navigation.goBack,
              },
              {
                ...button,
                label: text(EConfigurableText.CancelPlanProceedButton, 'Proceed'),
                mode: 'principal-action',
              },
            ]}
          />
        ),
      }}
    >
      <EkTransparentLoadingModal visible={isBusy} testID={TEST_IDS.PlanCancellationScreen_EkTransparentLoadingModal} />
      <View style={styles.page}>
        <ZudKeyboardAwareScrollContainer accessibilityLabel="Plan cancellation screen keyboard aware scrollable container">
          <View style={styles.content}>
            <View accessibilityLabel="Cancel plan screen title">
              <ZudText.H5 accessibilityRole="header" color="black" fontWeight="bold" align="center">
                {text(EConfigurableText.CancelPlanScreenTitle, 'Cancel your plan?', 'mayBeEmpty')}
              </ZudText.H5>
            </View>
            <View style={styles.image}>{uri && <EkAutoScaledImage source={{ uri }} height={100} />}</View>
            {asksForReason && (
              <ZudFormSelectInput
                name={'reason' satisfies keyof CancellationValues}
                label={text(EConfigurableText.CancelPlanReasonWhy, 'Why are you canceling?')}
                placeholder={text(EConfigurableText.CancelPlanReasonWhyPlaceholder, 'Why are you canceling?')}
                items={cancelationReasons}
                rules={REQUIRED}
              />
            )}
            <ZudFormTextInput
              name={'comment' satisfies keyof CancellationValues}
              label={text(EConfigurableText.CancelPlanFeedback, 'Any other feedback you would like to share?')}
              placeholder={text(EConfigurableText.CancelPlanFeedbackPlaceholder, 'Tell us more')}
              numberOfLines={4}
            />
            <ZudText.BodySm color="info">{text(EConfigurableText.CancelPlanExplanation)}</ZudText.BodySm>
          </View>
        </ZudKeyboardAwareScrollContainer>
      </View>
      <SupportMenu />
    </ZudPage>
  );
}

const REQUIRED = { required: true };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 16, padding: 20 },
  image: { minHeight: 100, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
});
