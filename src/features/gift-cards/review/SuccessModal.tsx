import { View } from 'react-native';
import { EkLoadingScreen, ELoaderOptions } from '@/core';
import { type ZudAction, ZudModal, ZudText } from '@/ui';

type SuccessModalProps = {
  visible: boolean;
  onClose?: () => void;
  onGoBack?: () => void;
  /** By default "Okay", which closes the modal. */
  actions?: ZudAction[];
  modalHeaderText?: string;
  bodyHeaderText?: string;
  bodyText?: string;
};

/** Tells with an animation that all went well. */
export function SuccessModal({
  visible,
  onClose,
  onGoBack,
  actions = [{ label: 'Okay', mode: 'principal-action', onPress: onClose }],
  modalHeaderText = 'Success',
  bodyHeaderText,
  bodyText,
}: SuccessModalProps) {
  return (
    <ZudModal
      visible={visible}
      width="large"
      header={{ titleText: modalHeaderText, onClose, onGoBack }}
      actionsConfig={{ actions }}
      bottomSheetConfig={{ showBottomSheetOnMobile: false }}
      padding={4}
      gap={2}
    >
      <View style={{ width: 220, height: 220, alignSelf: 'center' }}>
        <EkLoadingScreen animationKey={ELoaderOptions.Success} loop={false} />
      </View>
      {!!bodyHeaderText && (
        <ZudText.BodyLg fontWeight="bold" color="primaryDark" align="center">
          {bodyHeaderText}
        </ZudText.BodyLg>
      )}
      {!!bodyText && (
        <ZudText.BodyMd color="black" align="center">
          {bodyText}
        </ZudText.BodyMd>
      )}
    </ZudModal>
  );
}
