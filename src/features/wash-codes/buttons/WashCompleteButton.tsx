import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { ZudButtonWide } from '@/ui';

type WashCompleteButtonProps = {
  isVacuumCode: boolean;
  loading: boolean;
  disabled: boolean;
  onWashCompleted: () => unknown;
};

export function WashCompleteButton({ isVacuumCode, loading, disabled, onWashCompleted }: WashCompleteButtonProps) {
  const text = useConfigurableText();
  return (
    <ZudButtonWide
      testID={TEST_IDS.WashCompleteButton_WideButton}
      size="sm"
      label={
        isVacuumCode
          ? 'Finish Vacuuming'
          : text(EConfigurableText.WashRedemptionScreenCompletedButton, 'WASH COMPLETED')
      }
      loading={loading}
      disabled={disabled}
      onPress={onWashCompleted}
    />
  );
}
