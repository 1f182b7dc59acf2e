import { EConfigurableText, EScanWashCodeResult as EResult, removeNewLineEscapeChars } from '@/common';
import type { useConfigurableText } from '@/core';

export type ShownResult = Exclude<EResult, EResult.Success>;

interface ResultTexts {
  header: string;
  detail: string;
}

type GetText = ReturnType<typeof useConfigurableText>;

/** What staff read about a code that can't be used. */
export const getResultTexts = (result: ShownResult, text: GetText) => TEXTS[result](text);

const invalid = (text: GetText): ResultTexts => ({
  header: text(EConfigurableText.TunnelKioskScanCodeInvalidHeader, 'Invalid Code'),
  detail:
    removeNewLineEscapeChars(text(EConfigurableText.TunnelKioskScanCodeInvalidMessage)) ||
    'The system could not verify the scanned code. \nPlease ensure that the code is valid and try again.',
});

const notHere = (): ResultTexts => ({
  header: 'Wash not available',
  detail: 'The code is not valid for this location. Please try a different code.',
});

const TEXTS: Record<ShownResult, (text: GetText) => ResultTexts> = {
  [EResult.Expired]: text => ({
    header: text(EConfigurableText.TunnelKioskScanCodeExpiredHeader, 'Code Expired'),
    detail: removeNewLineEscapeChars(text(EConfigurableText.TunnelKioskScanCodeExpiredMessage)),
  }),
  [EResult.NotFound]: text => ({
    header: text(EConfigurableText.TunnelKioskScanCodeNotFoundHeader, 'Code Not Found'),
    detail: text(
      EConfigurableText.TunnelKioskScanCodeNotFoundMessage,
      'The code you scanned was not found. Please ensure that the code was scanned correctly.',
      'mayBeEmpty',
    ),
  }),
  [EResult.Invalid]: invalid,
  [EResult.WashCodeBatchError]: invalid,
  [EResult.FleetSubscriptionNotActive]: invalid,
  [EResult.CodeNotRedeemed]: invalid,
  [EResult.WashBookZeroBalance]: text => ({
    header: text(EConfigurableText.KioskWashbookNoWashesTitle, 'No Washes Remaining'),
    detail: text(
      EConfigurableText.KioskWashbookNoWashesBody,
      'The wash card that you scanned does not have any washes remaining.  Please purchase a wash.',
      'mayBeEmpty',
    ),
  }),
  [EResult.ReedemingAtWrongLocation]: notHere,
  [EResult.WashNotAvailableAtLocation]: notHere,
  [EResult.WashCodeBatchFleetPaymentError]: text => ({
    header: 'Failed to Process Payment',
    detail: text(
      EConfigurableText.GenerateWashCodePaymentFailed,
      'We could not process the payment for this code. Please contact support for assistance.',
      'mayBeEmpty',
    ),
  }),
  [EResult.AlreadyRedeemed]: text => ({
    header: text(EConfigurableText.TunnelKioskAlreadyScannedCodeHeader, 'Already Redeemed'),
    detail: text(
      EConfigurableText.TunnelKioskAlreadyScannedCodeMessage,
      'This code has already been redeemed.',
      'mayBeEmpty',
    ),
  }),
};
