import { useState } from 'react';
import { useContactSupport, useNeedsAssistanceContext, useOnChange } from '@/core';
import { ZudBottomSheet } from '@/ui';
import { NeedAssistanceMethodBottomSheet } from './NeedAssistanceMethodBottomSheet';
import { NoSupportMethods } from './NoSupportMethods';

/** Offers the ways to reach support. A single way is taken at once. */
export function SupportMenu({ closeOpenModal, onClose }: { closeOpenModal?: () => void; onClose: () => void }) {
  const supportMethods = useContactSupport(closeOpenModal);
  const { setCancellationSupportData } = useNeedsAssistanceContext();
  const [hasSingleMethod] = useState(supportMethods.length === 1);

  const close = () => {
    setCancellationSupportData(undefined);
    onClose();
  };

  useOnChange(() => {
    if (!hasSingleMethod) return;
    supportMethods[0]?.action();
    close();
  }, [hasSingleMethod]);

  if (hasSingleMethod) return null;
  return (
    <ZudBottomSheet onClose={close}>
      {supportMethods.length ? (
        <NeedAssistanceMethodBottomSheet
          supportMethods={supportMethods}
          setIsSupportOptionsVisible={isVisible => !isVisible && close()}
        />
      ) : (
        <NoSupportMethods />
      )}
    </ZudBottomSheet>
  );
}
