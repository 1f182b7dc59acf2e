import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { ZudButtonWide } from '@/ui';

type KrsButtonProps = {
  /** Without a card the customer signs in to the rewards club first. */
  hasCard: boolean;
  onPress: () => void;
};

/** The way to the customer's rewards card. The customer app alone has it, and hands it to the code screen. */
export function KrsButton({ hasCard, onPress }: KrsButtonProps) {
  const text = useConfigurableText();
  return (
    <ZudButtonWide
      testID={TEST_IDS.CodeButtons_WideButton_KrsWashScreen}
      buttonType="outlined"
      size="sm"
      label={
        hasCard
          ? text(EConfigurableText.KrsWashCodeShowCard, 'Show My Rewards Card')
          : text(EConfigurableText.KrsWashCodeSignIn, 'Connect My Rewards Card')
      }
      onPress={onPress}
    />
  );
}
