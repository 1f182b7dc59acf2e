import { TEST_IDS } from '@/core';
import { ZudButton } from '@/ui';

export interface NeedAssistanceButtonProps {
  children?: string;
  testID?: string;
}

export function NeedAssistanceButton({
  children = 'Need Assistance?',
  testID = TEST_IDS.NeedAssistance_EkButton,
  onPress,
}: NeedAssistanceButtonProps & { onPress: () => void }) {
  return (
    <ZudButton
      testID={testID}
      buttonType="text"
      colorType="primary"
      size="sm"
      fullWidth
      label={children}
      onPress={onPress}
    />
  );
}
