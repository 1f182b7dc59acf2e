import { EConfigurableText, EEndpointType, EKioskValidateCodeResponse, parseJson } from '@/common';
import { useApi, useConfigurableText } from '@/core';

const { AlreadyRedeemed, CodeExpired, NotFound, WrongKiosk } = EKioskValidateCodeResponse;

export function useIotWashCodeAPI() {
  const { post } = useApi(EEndpointType.User, 'iot');
  const text = useConfigurableText();

  return {
    /** Hands the code to a kiosk. A refusal fails with the tenant's words for it. */
    sendWashCode: (codeExternalId: string, kioskId: number) =>
      post(
        'send-wash-code-for-reverse-scan',
        { codeExtId: codeExternalId, kioskId },
        {
          handleError: (_, body) => {
            throw new Error(text(REFUSALS[readReason(body)] ?? EConfigurableText.ReverseScanInvalidCodeDefaultError));
          },
        },
      ),
  };
}

const REFUSALS: Partial<Record<string, EConfigurableText>> = {
  [AlreadyRedeemed]: EConfigurableText.ReverseScanInvalidCodeAlreadyRedeemed,
  [CodeExpired]: EConfigurableText.ReverseScanInvalidCodeExpired,
  [NotFound]: EConfigurableText.ReverseScanInvalidCodeNotFound,
  [WrongKiosk]: EConfigurableText.ReverseScanInvalidCodeWrongKiosk,
};

function readReason(body: string) {
  const answer = parseJson(body) as { error?: { message?: unknown } | null } | null | undefined;
  return String(answer?.error?.message);
}
