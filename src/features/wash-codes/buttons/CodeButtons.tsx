import type { ReactElement } from 'react';
import { ECodeType } from '@/common';
import { TEST_IDS, useBrandingContext, useUserImpersonation } from '@/core';
import { useCodeScreenContext } from '@/features/wash-codes/code-screen/CodeScreenContext';
import { EkText, useAction, ZudButtonWide } from '@/ui';
import type { CodeButtonsProps } from './ButtonDisplayControl';
import { COMPLETION_FAILED, completeAtOnce } from './completion';
import { DiscardWashButton } from './DiscardWashButton';
import { WashCompleteButton } from './WashCompleteButton';

export function CodeButtons({
  onPrint = completeAtOnce,
  isSubmitting = false,
  printerMenu,
  rewardsCardButton,
}: CodeButtonsProps & { rewardsCardButton?: ReactElement }) {
  const { info } = useBrandingContext();
  const { code, codeType, loading, generatedCodeLoading, isVacuumCode, isBonusCode, ...screen } =
    useCodeScreenContext();
  // The gate has told the server already.
  const isScanCode = codeType === ECodeType.ScanCode;
  const complete = useAction(() => onPrint(() => screen.onWashComplete(isScanCode)), COMPLETION_FAILED);
  const isCompleting = loading || isSubmitting || complete.isBusy;

  return (
    <>
      {printerMenu}
      <WashCompleteButton
        isVacuumCode={isVacuumCode}
        loading={isCompleting}
        disabled={isCompleting}
        onWashCompleted={complete.run}
      />
      {info?.allow_members_to_discard_wash_codes && screen.onDiscardWash && (
        <DiscardWashButton onDiscardWash={screen.onDiscardWash} />
      )}
      {rewardsCardButton}
      {screen.hasFreeBonusWash && !isBonusCode && (
        <ZudButtonWide
          testID={TEST_IDS.CodeButtons_WideButton_BonusHardcoded}
          buttonType="outlined"
          size="sm"
          label="Bonus Self-Serve"
          disabled={generatedCodeLoading}
          loading={screen.isBonusCodeLoading()}
          onPress={() => screen.onBonusSelfServe(code.external_id__c, isScanCode)}
        />
      )}
      {isVacuumCode && (
        <>
          <ZudButtonWide
            testID={TEST_IDS.CodeButtons_WideButton_VacuumHardcoded}
            buttonType="outlined"
            size="sm"
            label="Request another Vacuum Code"
            disabled={generatedCodeLoading}
            loading={screen.isVacuumCodeLoading()}
            onPress={() => screen.onUseVacuum(code.external_id__c)}
          />
          <EkText testID={TEST_IDS.CodeButtons_EkText_VacuumText} style={{ textAlign: 'center' }}>
            Vacuum codes are good for any vacuum or combo vacuum machine including tire air
          </EkText>
        </>
      )}
      <SendCodeButton />
    </>
  );
}

/** For staff who serve a customer. */
function SendCodeButton() {
  const { impersonatingUserId } = useUserImpersonation();
  const { attendantModeConfiguration } = useBrandingContext();
  const { messageSending, phoneNumber, onSendCode } = useCodeScreenContext();
  if (!impersonatingUserId || !attendantModeConfiguration?.show_send_wash_code_button) return null;

  const isFirst = messageSending === undefined && !attendantModeConfiguration.auto_send_wash_code;
  return (
    <ZudButtonWide
      testID={TEST_IDS.CodeButtons_WideButton_SendCode}
      size="sm"
      label={messageSending ? 'Sending...' : isFirst ? 'Send wash code to customer' : 'Send wash code again'}
      disabled={messageSending}
      loading={messageSending}
      onPress={() => onSendCode(phoneNumber)}
    />
  );
}
