import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { usePollSmsLog } from '@/attendant/new-customer/texting/usePollSmsLog';
import { useSendAndReceiveSms } from '@/attendant/new-customer/texting/useSendAndReceiveSms';
import { serverNow } from '@/common';
import { useOnChange } from '@/core';
import { isPhoneNumber } from '@/features/phone-verification/usePhoneCheck';
import { refuseField, useOneAtATime } from '@/ui';

/** Asks the customer by text for their e-mail address, and puts what they answer into the form, unless it was typed. */
export function useReturnEmail() {
  const form = useFormContext<{ phoneNumber?: string; email?: string }>();
  const phoneNumber: string = useWatch({ name: 'phoneNumber' }) ?? '';
  const email: string = useWatch({ name: 'email' }) ?? '';
  const { pushTextMessage } = useSendAndReceiveSms();
  const { isBusy, run } = useOneAtATime();
  const [timeTextSent, setTimeTextSent] = useState<string>();
  // Put in once: staff may delete what is no e-mail address.
  const [knownReply, setKnownReply] = useState<string>();
  const { reply } = usePollSmsLog({ phoneNumber, email, timeTextSent, knownReply });

  useOnChange(() => {
    if (!reply) return;
    setKnownReply(reply);
    form.setValue('email', reply, { shouldValidate: true, shouldDirty: true });
  }, [reply]);

  return {
    timeTextSent,
    isSending: isBusy,
    canSend: isPhoneNumber(phoneNumber) && !isBusy,
    send: () =>
      run(async () => {
        const time = new Date(serverNow()).toISOString();
        const failure = await pushTextMessage(phoneNumber);
        // The e-mail address can still be typed, and the sign-up go on.
        if (failure) refuseField(form, 'phoneNumber', failure);
        else {
          setKnownReply(undefined);
          setTimeTextSent(time);
        }
      }),
  };
}
