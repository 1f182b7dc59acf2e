import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useCallSupport } from '@/core';
import { ZudBottomSheet } from '@/ui';
import { NeedAssistanceButton, type NeedAssistanceButtonProps } from './NeedAssistanceButton';
import { NoSupportMethods } from './NoSupportMethods';

export function NeedAssistanceAnonymous(props: NeedAssistanceButtonProps) {
  const callSupport = useCallSupport();
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const askForHelp = () => {
    Keyboard.dismiss();
    if (callSupport) callSupport();
    else setIsSheetOpen(true);
  };

  return (
    <>
      <NeedAssistanceButton {...props} onPress={askForHelp} />
      {isSheetOpen && (
        <ZudBottomSheet onClose={() => setIsSheetOpen(false)}>
          <NoSupportMethods />
        </ZudBottomSheet>
      )}
    </>
  );
}
