import { useState } from 'react';
import { Keyboard } from 'react-native';
import { TEST_IDS, useCallSupport } from '@/core';
import { ZudBottomSheet, ZudButton } from '@/ui';
import { NoSupportMethods } from './NoSupportMethods';

interface NeedAssistanceAnonymousProps {
  children?: string;
  testID?: string;
}

export function NeedAssistanceAnonymous({
  children = 'Need Assistance?',
  testID = TEST_IDS.NeedAssistance_EkButton,
}: NeedAssistanceAnonymousProps) {
  const callSupport = useCallSupport();
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  const askForHelp = () => {
    Keyboard.dismiss();
    if (callSupport) callSupport();
    else setIsSheetOpen(true);
  };

  return (
    <>
      <ZudButton
        testID={testID}
        buttonType="text"
        colorType="primary"
        size="sm"
        fullWidth
        label={children}
        onPress={askForHelp}
      />
      {isSheetOpen && (
        <ZudBottomSheet onClose={() => setIsSheetOpen(false)}>
          <NoSupportMethods />
        </ZudBottomSheet>
      )}
    </>
  );
}
