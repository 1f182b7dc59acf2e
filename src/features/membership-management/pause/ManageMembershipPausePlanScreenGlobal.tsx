import { ScrollView, StyleSheet, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { EkAutoScaledImage, useConfigurableText, useZudThemeContext } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import {
  EkText,
  EkTransparentLoadingModal,
  OldZudFooter,
  withForm,
  ZudFormSelectInput,
  ZudFormSubmitButton,
  ZudPage,
} from '@/ui';
import { PausePlanDetailCard } from './PausePlanDetailCard';
import type { PauseDurationOption } from './pauseDates';
import type { PauseFormValues } from './usePauseMembershipGlobal';

interface ManageMembershipPausePlanScreenGlobalProps {
  loading: boolean;
  durationOptions: PauseDurationOption[];
  planName: string;
  /** The end of the current billing cycle. */
  nextInvoiceDate: string;
  billingResumes: string;
  updateBillingPreview: (duration: number | null) => void;
  handlePauseMembership: (values: PauseFormValues) => unknown;
}

/** A member chooses for how long their plan rests. */
export const ManageMembershipPausePlanScreenGlobal = withForm({}, PausePlanForm);

function PausePlanForm({
  loading,
  durationOptions,
  planName,
  nextInvoiceDate,
  billingResumes,
  updateBillingPreview,
  handlePauseMembership,
}: ManageMembershipPausePlanScreenGlobalProps) {
  const text = useConfigurableText();
  const { uri } = useZudThemeContext().images[EBrandingImage.PauseMembership];

  return (
    <ZudPage
      footer={{
        children: (
          <OldZudFooter>
            <ZudFormSubmitButton
              label="confirm"
              disabled={loading}
              loading={loading}
              submitFormAction={handlePauseMembership}
            />
            <NeedAssistanceComponent />
          </OldZudFooter>
        ),
      }}
    >
      <EkTransparentLoadingModal visible={loading} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {uri && <EkAutoScaledImage source={{ uri }} width={120} />}
        <EkText.Bold role="heading" size={18} style={styles.heading}>
          {text(EConfigurableText.InAppPauseScreenHeader, 'Please select your pause duration and view details below')}
        </EkText.Bold>
        <View style={styles.duration}>
          <ZudFormSelectInput
            name={'pauseDuration' satisfies keyof PauseFormValues}
            label={text(EConfigurableText.InAppPauseScreenBillingCyclesToPauseInputLabel, 'Pause Duration')}
            items={durationOptions}
            rules={REQUIRED}
            handleChange={updateBillingPreview}
          />
        </View>
        <PausePlanDetailCard
          currentPlan={planName}
          currentBillingCylcle={nextInvoiceDate}
          billingResumes={billingResumes}
        />
      </ScrollView>
    </ZudPage>
  );
}

const REQUIRED = { required: true };

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', alignItems: 'center', gap: 20, padding: 20 },
  heading: { textAlign: 'center', color: 'black' },
  duration: { width: '100%' },
});
