import { EConfigurableText, EEndpointType, EKioskValidateCodeResponse, parseJson } from '@/common';
import { useApi, useConfigurableText } from '@/core';

const { AlreadyRedeemed, CodeExpired, NotFound, WrongKiosk } = EKioskValidateCodeResponse;

export function useIotWashCodeAPI() {
  const { post } = useApi(EEndpointType.User, 'iot');
  const text = useConfigurableText();

  return {
    /** Hands the code to a kiosk. A refusal fails with words for the customer. */
    sendWashCode: (codeExternalId: string, kioskId: number) =>
      post(
        'send-wash-code-for-reverse-scan',
        { codeExtId: codeExternalId, kioskId },
        {
          handleError: (_, body) => {
            throw new Error(text(...(REFUSALS[readReason(body)] ?? NOT_TAKEN)));
          },
        },
      ),
  };
}

type TextWithDefault = [name: EConfigurableText, fallback: string];

const REFUSALS: Partial<Record<string, TextWithDefault>> = {
  [AlreadyRedeemed]: [EConfigurableText.ReverseScanInvalidCodeAlreadyRedeemed, 'This wash was used already.'],
  [CodeExpired]: [EConfigurableText.ReverseScanInvalidCodeExpired, 'Your code has expired.'],
  [NotFound]: [EConfigurableText.ReverseScanInvalidCodeNotFound, 'The kiosk does not know your code.'],
  [WrongKiosk]: [EConfigurableText.ReverseScanInvalidCodeWrongKiosk, 'Your code is for another kiosk.'],
};

const NOT_TAKEN: TextWithDefault = [
  EConfigurableText.ReverseScanInvalidCodeDefaultError,
  'The kiosk did not take your code. Please try again.',
];

function readReason(body: string) {
  const answer = parseJson(body) as { error?: { message?: unknown } | null } | null | undefined;
  return String(answer?.error?.message);
}
