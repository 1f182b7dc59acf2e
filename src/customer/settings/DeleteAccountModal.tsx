import { SmsVerificationScreen } from '@/customer/phone-verification/SmsVerificationScreen';
import { useSmsVerificationContext } from '@/features/phone-verification/SmsVerificationContext';
import { EkModal } from '@/ui';
import type { useDeleteAccount } from './useDeleteAccount';

type DeleteAccountModalProps = Omit<ReturnType<typeof useDeleteAccount>, 'tryAndDeleteAccount'>;

/** Each opening sends a code. */
export function DeleteAccountModal({
  awaitingVerification,
  cancelDeleteAccount,
  handleVerified,
}: DeleteAccountModalProps) {
  const { phoneNumber } = useSmsVerificationContext();

  return (
    <EkModal
      visible={awaitingVerification}
      accessibilityLabel="Verify Phone Number"
      onBack={cancelDeleteAccount}
      // Without a number there is no form either, whose "Cancel" would lead out.
      onClose={phoneNumber ? undefined : cancelDeleteAccount}
    >
      <SmsVerificationScreen useInModal handleVerified={handleVerified} customCancelAction={cancelDeleteAccount} />
    </EkModal>
  );
}
