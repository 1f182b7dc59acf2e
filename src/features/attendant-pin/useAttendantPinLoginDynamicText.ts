import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';

export const DEFAULT_ATTENDANT_PIN_INVALID = 'Invalid PIN. Please try again.';

/** The words around the PIN pad. */
export function useAttendantPinLoginDynamicText({ pinLength }: { pinLength?: number | null }) {
  const configurableText = useConfigurableText();
  // An emptied text counts as missing.
  const text = (name: EConfigurableText, fallback: string) =>
    configurableText(name, fallback).replace('[PINLength]', String(pinLength || ''));

  return {
    attendantPinLoginTitle: text(EConfigurableText.AttendantPinLoginTitle, 'Enter Attendant PIN'),
    attendantPinLoginSubtitle: text(
      EConfigurableText.AttendantPinLoginSubtitle,
      'Please enter your [PINLength]-digit PIN to access attendant mode',
    ),
    attendantPinInvalidText: text(EConfigurableText.AttendantPinInvalid, DEFAULT_ATTENDANT_PIN_INVALID),
    attendantPinSwitchTitle: text(EConfigurableText.AttendantPinSwitchTitle, 'Enter PIN to Switch'),
    attendantPinSwitchSubtitle: text(
      EConfigurableText.AttendantPinSwitchSubtitle,
      'Please enter your [PINLength]-digit PIN to switch users',
    ),
  };
}
