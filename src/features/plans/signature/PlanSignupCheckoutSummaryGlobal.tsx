import { type PropsWithChildren, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toDisplayDate, toDollars } from '@/common';
import { TEST_IDS, useZudTheme } from '@/core';
import type { PromotionDetails } from '@/features/checkout/promo-validation/PromoCodeValidationResult';
import { VehicleDetailsWithPressable } from '@/features/garage/card/VehicleDetailsWithPressable';
import type { VehicleMemberPillData } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import type { Product } from '@/features/products/Product';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { EkRichText, EkText, ZudButtonWide, ZudCard, ZudIconButton, ZudSkeleton } from '@/ui';
import { SignatureCard, type SignatureCardProps } from './SignatureCard';

export interface PlanSignupCheckoutSummaryProps {
  vehicle?: GarageVehicle | null;
  membershipPillData: VehicleMemberPillData;
  onVehiclePress?: () => void;
  product: Product;
  priceDisplayText?: string;
  onEditPlanPress?: () => void;
  durationText?: string;
  email: string;
  /** Missing where there is nothing to sign. */
  signatureCardProps?: Pick<SignatureCardProps, 'setCaptureSignature' | 'acceptTermsText'> & { signature?: string };
  /** While the terms load. */
  signatureLoading: boolean;
  /** The customer has agreed to the present terms before. */
  acknowledgmentAccepted: boolean;
  confirmButtonText: string;
  submit: (signature?: string) => unknown;
  loading: boolean;
  disableSubmit?: boolean;
  /** What stands in the way. */
  validationMessage?: string;
}

/** What the customer is about to buy, their signature, and the button that confirms it. */
export function PlanSignupCheckoutSummaryGlobal({
  vehicle,
  membershipPillData,
  onVehiclePress,
  product,
  priceDisplayText,
  onEditPlanPress,
  durationText,
  email,
  signatureCardProps,
  signatureLoading,
  acknowledgmentAccepted,
  confirmButtonText,
  submit,
  loading,
  disableSubmit = false,
  validationMessage,
}: PlanSignupCheckoutSummaryProps) {
  const { colors } = useZudTheme();
  const { promotionDetails } = usePlanSignup();
  const signature = signatureCardProps?.signature;
  const isReady = !signatureCardProps || !!signature || acknowledgmentAccepted || !!validationMessage;
  const page = useRef<ScrollView>(null);

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={page}
        testID={TEST_IDS.CheckoutSummary_View_Ancestor}
        contentContainerStyle={styles.summary}
        // On a small phone the place to sign, which is last, would be out of view.
        onContentSizeChange={() => {
          if (!isReady) page.current?.scrollToEnd();
        }}
      >
        {vehicle && (vehicle.accountVehicle.vehicle?.vif_id ?? 0) > 0 && (
          <VehicleDetailsWithPressable
            garageVehicle={vehicle}
            membershipPillData={membershipPillData}
            perspective="ThreeQuarterCropped"
            isSelected
            onPress={onVehiclePress}
            {...(onVehiclePress && { actionIcon: 'pencil-outline', actionText: 'Edit Vehicle' })}
          />
        )}
        <Row label="Plan">
          <View style={styles.plan}>
            <EkText.Bold testID={TEST_IDS.CheckoutSummary_EkText_PlanName} style={styles.value}>
              {product.name}
            </EkText.Bold>
            {!!priceDisplayText && (
              <EkText testID={TEST_IDS.CheckoutSummary_EkText_Price} size={12} style={styles.price}>
                {priceDisplayText}
              </EkText>
            )}
            {onEditPlanPress && (
              <ZudIconButton
                icon="pencil-outline"
                accessibilityLabel="Edit Plan"
                buttonType="text"
                colorType="primary"
                size="sm"
                onPress={onEditPlanPress}
              />
            )}
          </View>
        </Row>
        {!!durationText && <TextRow label="Duration" value={durationText} />}
        <TextRow label="Email" value={email} testID={TEST_IDS.CheckoutSummary_EkText_UserEmail} />
        {promotionDetails && <Promotion {...promotionDetails} />}
        {signatureCardProps ? (
          <SignatureCard
            acceptTermsText={signatureCardProps.acceptTermsText}
            setCaptureSignature={signatureCardProps.setCaptureSignature}
            signatureUri={signature}
            enableEdit={!!signature}
            disabled={loading}
          />
        ) : (
          signatureLoading && <ZudSkeleton height={180} />
        )}
      </ScrollView>
      <View style={styles.footer}>
        <ZudButtonWide
          label={confirmButtonText}
          loading={loading}
          disabled={disableSubmit || loading || !isReady}
          onPress={() => submit(signature)}
        />
        {!!validationMessage && (
          <EkText size={12} style={[styles.validation, { color: colors.errorText }]}>
            {validationMessage}
          </EkText>
        )}
      </View>
    </View>
  );
}

function Promotion({
  promotionalPriceInCents,
  promotionEndDate,
  priceAfterPromotionInCents,
  dealFinePrint,
}: PromotionDetails) {
  const { colors } = useZudTheme();
  return (
    <>
      {promotionalPriceInCents != null && (
        <TextRow label="Promotional Price" value={toDollars(promotionalPriceInCents)} />
      )}
      {!!promotionEndDate && <TextRow label="Promotion End Date" value={toDisplayDate(promotionEndDate)} />}
      {priceAfterPromotionInCents != null && (
        <TextRow label="Plan Price After Promotion Ends" value={toDollars(priceAfterPromotionInCents)} />
      )}
      {!!dealFinePrint && (
        <ZudCard padding={3} gap={2}>
          <EkText.Bold style={{ color: colors.accentText }}>Deal Terms</EkText.Bold>
          <EkRichText html={dealFinePrint} />
        </ZudCard>
      )}
    </>
  );
}

function TextRow({ label, value, testID }: { label: string; value: string; testID?: string }) {
  return (
    <Row label={label}>
      <EkText testID={testID} style={styles.value}>
        {value}
      </EkText>
    </Row>
  );
}

function Row({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View testID={TEST_IDS.CheckoutSummary_View_InfoContainer} style={styles.row}>
      <EkText testID={TEST_IDS.CheckoutSummary_EkText_Plan}>{label}:</EkText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  summary: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: 16, gap: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  plan: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
  },
  value: { flexShrink: 1, textAlign: 'right' },
  price: { fontStyle: 'italic' },
  footer: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: 16, gap: 8 },
  validation: { textAlign: 'center' },
});
