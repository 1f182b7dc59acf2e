import { useEffect, useEffectEvent } from 'react';
import { ZudModal, ZudText } from '@/ui';

interface EarlierPaymentModalProps {
  isLong: boolean;
  onLong: () => void;
  onLeave: () => void;
}

/** An order waits until nobody is being charged any more. With a slow card staff can go on with another car. */
export function EarlierPaymentModal({ isLong, onLong, onLeave }: EarlierPaymentModalProps) {
  const tellThatItIsLong = useEffectEvent(onLong);
  useEffect(() => {
    const timer = setTimeout(() => tellThatItIsLong(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ZudModal
      visible={isLong}
      width="medium"
      bottomSheetConfig={{ showBottomSheetOnMobile: false }}
      header={{ titleText: 'Finishing an Earlier Payment' }}
      padding={6}
      actionsConfig={{ actions: [{ label: 'Home', mode: 'secondary-action-outlined', onPress: onLeave }] }}
    >
      <ZudText.BodyMd color="text" align="center">
        A card is still being charged. This order goes on right after.
      </ZudText.BodyMd>
    </ZudModal>
  );
}

const PATIENCE_MS = 2000;
