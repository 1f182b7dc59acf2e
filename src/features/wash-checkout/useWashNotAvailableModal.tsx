import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useModal } from '@/core';
import { RwModalImage } from './RwModalImage';

/**
 * For a wash that the site doesn't have. The retry runs beneath a loading overlay, and ends it: by closing it, or by
 * showing another modal in its place.
 */
export function useWashNotAvailableModal() {
  const { confirm, showLoading } = useModal();
  const text = useConfigurableText();

  return (retry: () => unknown) =>
    confirm({
      content: <RwModalImage image={EBrandingImage.RemoteWashTypeNotAvailable} />,
      message: text(EConfigurableText.RemoteWashWashNotAvailableModalMessage, 'This site does not have this wash.'),
      showCancel: false,
      showCloseIcon: true,
      confirmText: 'Retry',
      autoCloseOnConfirm: false,
      onConfirm() {
        showLoading();
        retry();
      },
    });
}
