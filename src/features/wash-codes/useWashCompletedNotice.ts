import { EBrandingImage, EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText, useModal, useZudThemeContext } from '@/core';

/** Gives the message that the wash is done; `onClose` runs when the customer closes it. */
export function useWashCompletedNotice() {
  const { inform, close } = useModal();
  const { images } = useZudThemeContext();
  const { info } = useBrandingContext();
  const text = useConfigurableText();

  return (onClose: () => unknown) =>
    inform({
      image: images[EBrandingImage.WashClean],
      titleText: '',
      // A function, so that a "$" in the name stays one.
      bodyText: text(
        EConfigurableText.WashCompleted,
        'Thank you for washing with [BusinessName]. See you soon!',
      ).replace('[BusinessName]', () => info?.name || 'our carwash'),
      onClose: () => {
        onClose();
        close();
      },
    });
}
