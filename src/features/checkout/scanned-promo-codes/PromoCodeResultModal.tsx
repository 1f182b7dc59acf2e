import type { PropsWithChildren } from 'react';
import type { ZudColorKey } from '@/core';
import { ZudContainer, ZudIcon, ZudModal, ZudText } from '@/ui';

/** What the three outcomes of a scanned promo code share. */
export type PromoCodeResultModalProps = { visible: boolean; onClose: () => void };

type ModalButton = { label: string; onPress: () => void };

type FrameProps = PropsWithChildren<
  PromoCodeResultModalProps & {
    icon: string;
    iconColor: ZudColorKey;
    title: string;
    filledButton: ModalButton;
    outlinedButton: ModalButton;
  }
>;

export function PromoCodeResultModal({
  visible,
  onClose,
  icon,
  iconColor,
  title,
  filledButton,
  outlinedButton,
  children,
}: FrameProps) {
  return (
    <ZudModal
      visible={visible}
      width="medium"
      onDismiss={onClose}
      padding={4}
      gap={4}
      accessibilityLabel={title}
      actionsConfig={{
        flexDirection: 'column',
        actions: [
          { ...filledButton, mode: 'primary' },
          { ...outlinedButton, mode: 'secondary-action-outlined' },
        ],
      }}
    >
      <ZudContainer alignItems="center" gap={2}>
        <ZudIcon icon={icon} color={iconColor} size="lg" />
        <ZudText.H4 fontWeight="bold" color="primaryDark" align="center" role="heading">
          {title}
        </ZudText.H4>
      </ZudContainer>
      {children}
    </ZudModal>
  );
}

export function ResultMessage({ children }: { children: string }) {
  return (
    <ZudText.BodySm color="info" align="center">
      {children}
    </ZudText.BodySm>
  );
}
