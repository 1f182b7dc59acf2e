import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useModal } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import { Icon } from '@/ui';

type CloseVacuumScreenIconProps = {
  code?: WashCode | false | null;
  onWashCompleted: (codeExternalId: string, skipMarkActivityAsComplete: boolean) => unknown;
  handleNavOnClose: () => unknown;
  skipMarkActivityAsComplete: boolean;
};

/** Leaves a vacuum's code for good, so it asks first. */
export function CloseVacuumScreenIcon({
  code,
  onWashCompleted,
  handleNavOnClose,
  skipMarkActivityAsComplete,
}: CloseVacuumScreenIconProps) {
  const { confirm } = useModal();
  const text = useConfigurableText();
  return (
    <Icon
      testID={TEST_IDS.WashWizardNavigator_IconButton_Exit}
      name="close"
      accessibilityLabel="Close"
      iconColor="white"
      style={{ marginHorizontal: 16 }}
      onPress={() =>
        confirm({
          headerText: 'Exit?',
          message: text(
            EConfigurableText.VaccumExitConfirmation,
            'Your code then counts as used, even if no vacuum has started.',
          ),
          onConfirm: () =>
            code ? onWashCompleted(code.external_id__c, skipMarkActivityAsComplete) : handleNavOnClose(),
        })
      }
    />
  );
}
