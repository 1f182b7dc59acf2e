import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { EkText, ZudButton } from '@/ui';
import { withScrollViewAndBanner } from './withScrollViewAndBanner';

interface OverDuePaymentContentProps {
  isPrimaryAccountHolder: boolean;
  /** Leads the holder to where they can pay. */
  navOnFailedPayment: () => unknown;
}

export function OverDuePaymentContent({ isPrimaryAccountHolder, navOnFailedPayment }: OverDuePaymentContentProps) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  return (
    <>
      <EkText.Bold
        testID={TEST_IDS.OverDuePaymentScreen_EkText_PaymentFailedHeaderDyn}
        role="heading"
        size={25}
        style={{ textAlign: 'center', color: colors.errorText }}
      >
        {text(EConfigurableText.PaymentFailedHeaderText, 'Payment Failed')}
      </EkText.Bold>
      {isPrimaryAccountHolder ? (
        <PrimaryUserFailedPaymentContent navOnFailedPayment={navOnFailedPayment} />
      ) : (
        <NonPrimaryFailedPaymentContent />
      )}
    </>
  );
}

export const OverDuePaymentScreen = withScrollViewAndBanner(OverDuePaymentContent);

function PrimaryUserFailedPaymentContent({
  navOnFailedPayment,
}: Pick<OverDuePaymentContentProps, 'navOnFailedPayment'>) {
  const text = useConfigurableText();
  return (
    <>
      <EkText
        testID={TEST_IDS.OverDuePaymentScreen_EkText_PaymentFailedMsgDyn}
        style={{ textAlign: 'center', marginVertical: 20 }}
      >
        {text(EConfigurableText.PaymentFailedMessage, 'Please go to User Settings to update your payment information.')}
      </EkText>
      <ZudButton
        testID={TEST_IDS.OverDuePaymentScreen_EkButton_PaymentFailedBtnDyn}
        size="sm"
        fullWidth
        label={text(EConfigurableText.PaymentFailedButton, 'User Settings')}
        onPress={navOnFailedPayment}
      />
    </>
  );
}

function NonPrimaryFailedPaymentContent() {
  const text = useConfigurableText();
  return (
    <EkText
      testID={TEST_IDS.OverDuePaymentScreen_EkTexT_PaymentFailedNonPrimaryDyn}
      style={{ textAlign: 'center', marginTop: 20 }}
    >
      {text(
        EConfigurableText.PaymentFailedMessageNonPrimary,
        'The primary account holder needs to update their payment method.',
        'mayBeEmpty',
      )}
    </EkText>
  );
}
