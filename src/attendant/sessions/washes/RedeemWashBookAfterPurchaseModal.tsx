import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { ZudModal, ZudText } from '@/ui';

interface RedeemWashBookAfterPurchaseModalProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => unknown;
}

/** Whoever has just bought a wash book may use it for the car that stands there. */
export function RedeemWashBookAfterPurchaseModal({
  visible,
  onClose,
  onConfirm,
}: RedeemWashBookAfterPurchaseModalProps) {
  const washBook = useConfigurableText()(EConfigurableText.PrepaidWashesName, 'wash book');

  return (
    <ZudModal
      visible={visible}
      onDismiss={onClose}
      width="large"
      maxHeight="medium"
      bottomSheetConfig={{ showBottomSheetOnMobile: true, enablePanDownToClose: false }}
      header={{ titleText: 'Redeem a Wash?', onClose }}
      padding={6}
      actionsConfig={{
        flexDirection: 'row',
        actions: [
          { label: 'No', mode: 'secondary-action-outlined', onPress: onClose },
          { label: 'Yes', mode: 'principal-action', onPress: onConfirm },
        ],
      }}
    >
      <ZudText.BodyMd color="text" align="center">
        {`Would you like to redeem a wash from the ${washBook} for this session?`}
      </ZudText.BodyMd>
    </ZudModal>
  );
}
