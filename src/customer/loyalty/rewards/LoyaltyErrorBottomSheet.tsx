import type { ComponentProps } from 'react';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import { ZudRetryBottomSheet } from '@/ui';

type LoyaltyErrorBottomSheetProps = Pick<ComponentProps<typeof ZudRetryBottomSheet>, 'retryAction' | 'successAction'>;

export function LoyaltyErrorBottomSheet(props: LoyaltyErrorBottomSheetProps) {
  const texts = useLoyaltyDynamicText();
  return (
    <ZudRetryBottomSheet
      {...props}
      title={texts.LOYALTY_REDEEM_ERROR_TITLE}
      body={texts.LOYALTY_REDEEM_ERROR_BODY}
      retryButtonText={texts.LOYALTY_REDEEM_ERROR_TRY_AGAIN_BUTTON}
      cancelButtonText={texts.LOYALTY_REDEEM_ERROR_CANCEL_BUTTON}
    />
  );
}
