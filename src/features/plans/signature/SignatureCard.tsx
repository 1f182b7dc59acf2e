import { Image, StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkText, ZudCard, ZudIconButton } from '@/ui';
import { SignatureButton } from './SignatureButton';

export interface SignatureCardProps {
  /** What the customer is to sign. */
  acceptTermsText: string;
  /** An image of the signature. */
  signatureUri?: string;
  setCaptureSignature: (isCapturing: boolean) => void;
  enableEdit?: boolean;
  disabled?: boolean;
}

export function SignatureCard({
  acceptTermsText,
  signatureUri,
  setCaptureSignature,
  enableEdit = false,
  disabled = false,
}: SignatureCardProps) {
  const sign = () => setCaptureSignature(true);
  return (
    <ZudCard padding={3} gap={3} testID={TEST_IDS.CheckoutSummary_View_SigContainer}>
      <View style={styles.title}>
        <EkText.Bold testID={TEST_IDS.CheckoutSummary_EkText_Signature}>CUSTOMER SIGNATURE</EkText.Bold>
        {enableEdit && (
          <ZudIconButton
            icon="pencil-outline"
            accessibilityLabel="Sign again"
            buttonType="text"
            colorType="primary"
            size="sm"
            disabled={disabled}
            onPress={sign}
          />
        )}
      </View>
      {signatureUri ? (
        <Image
          source={{ uri: signatureUri }}
          accessibilityLabel="Your signature"
          resizeMode="contain"
          style={styles.signature}
        />
      ) : (
        <SignatureButton label={acceptTermsText} disabled={disabled} onPress={sign} />
      )}
    </ZudCard>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  signature: { width: '100%', height: 140, borderWidth: 1, borderColor: 'lightgrey' },
});
