import type { PropsWithChildren } from 'react';
import { ZudBottomSheet } from '@/ui/bottom-sheet/ZudBottomSheet';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudModalContainerPopup } from './ZudModalContainerPopup';

type ZudModalContainerActionProps = PropsWithChildren<{
  visible: boolean;
  /** Of the popup, on tablets. */
  onDismiss?: () => void;
  /** Of the sheet, on phones. */
  onClose?: () => void;
  enablePanDownToClose?: boolean;
}>;

export function ZudModalContainerAction({
  visible,
  onDismiss,
  onClose,
  enablePanDownToClose,
  children,
}: ZudModalContainerActionProps) {
  const { isTablet } = useGetDeviceType();
  if (isTablet) {
    return (
      <ZudModalContainerPopup visible={visible} onDismiss={onDismiss}>
        {children}
      </ZudModalContainerPopup>
    );
  }
  return visible ? (
    <ZudBottomSheet onClose={onClose} enablePanDownToClose={enablePanDownToClose}>
      {children}
    </ZudBottomSheet>
  ) : null;
}
