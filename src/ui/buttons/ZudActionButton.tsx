import { TEST_IDS } from '@/core';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { getButtonTypeAndColor, type ZudAction } from './ZudAction';
import { ZudButton } from './ZudButton';
import { ZudButtonWide } from './ZudButtonWide';
import { ZudWideFormSubmitButton } from './ZudWideFormSubmitButton';

export function ZudActionButton({ mode, hide: _, isWide = true, submitButtonConfig, onPress, ...button }: ZudAction) {
  const look = getButtonTypeAndColor(mode);
  const Button = isWide ? ZudButtonWide : ZudButton;

  return (
    <ZudContainer testID={TEST_IDS.ZudActionButton_View} fullWidth alignItems="center">
      {submitButtonConfig ? (
        <ZudWideFormSubmitButton {...look} {...button} {...submitButtonConfig} />
      ) : (
        <Button {...look} {...button} onPress={onPress} />
      )}
    </ZudContainer>
  );
}
