import { useState } from 'react';
import { EEndpointType, EForgotPinFailReason } from '@/common';
import { useApi, useLatestRequest, useModal } from '@/core';

export enum EForgotPinView {
  Form = 'Form',
  Success = 'Success',
}

export interface ForgotPinValues {
  /** Whether a new PIN or the present one is sent. */
  option: 'reset' | 'send';
  email: string;
}

/** Has an attendant's PIN sent to their e-mail. */
export function useForgotPin() {
  const { post } = useApi(EEndpointType.Anonymous, 'pin-login');
  const { showError } = useModal();
  const requests = useLatestRequest();
  const [submitting, setSubmitting] = useState(false);
  const [submittedEmail, setSubmittedEmail] = useState('');

  return {
    view: submittedEmail ? EForgotPinView.Success : EForgotPinView.Form,
    submitting,
    submittedEmail,

    async handleSubmit({ option, email: typed }: ForgotPinValues) {
      const resetPin = option === 'reset';
      const email = typed.trim().toLowerCase();
      const failure = `There was an error ${resetPin ? 'resetting' : 'sending'} your PIN, please try again or contact support.`;

      const isAwaited = requests.begin();
      setSubmitting(true);
      const answer = await post<ForgotPinAnswer>('forgot-pin', { email, resetPin }).catch(() => undefined);
      if (!isAwaited()) return;

      setSubmitting(false);
      if (answer?.success) setSubmittedEmail(email);
      else showError(REFUSALS[answer?.reason ?? ''] ?? failure);
    },

    resetModal() {
      requests.outdate();
      setSubmittedEmail('');
      setSubmitting(false);
    },
  };
}

type ForgotPinAnswer = { success: boolean; reason?: EForgotPinFailReason } | undefined;

const REFUSALS: Partial<Record<string, string>> = {
  [EForgotPinFailReason.InvalidEmail]: 'Invalid email address',
  [EForgotPinFailReason.PinNotSet]: 'No PIN has been set for this account. Please log in to set a PIN.',
};
