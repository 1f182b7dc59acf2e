import type { ZudAction } from '@/ui/buttons/ZudAction';
import { ZudActionButton } from '@/ui/buttons/ZudActionButton';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ModalInfoText } from './ModalInfoText';
import { ZudModal } from './ZudModal';

type ZudModalWithButtonsProps = {
  visible: boolean;
  onClose?: () => void;
  onGoBack?: () => void;
  titleText?: string;
  infoText?: string;
  buttons: ZudAction[];
};

export function ZudModalWithButtons({
  visible,
  onClose,
  onGoBack,
  titleText,
  infoText,
  buttons,
}: ZudModalWithButtonsProps) {
  return (
    <ZudModal visible={visible} width="medium" header={{ titleText, onClose, onGoBack }} padding={6}>
      <ModalInfoText text={infoText} />
      <ZudSpacer height={20} />
      {buttons.map(button => (
        <ZudContainer key={button.label} padding={2}>
          <ZudActionButton {...button} />
        </ZudContainer>
      ))}
    </ZudModal>
  );
}
