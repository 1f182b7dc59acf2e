import { useRef } from 'react';
import { type PollingOptions, usePolling } from '@/attendant/live/usePolling';
import { useOnChange } from '@/core';
import { type TextReply, useSendAndReceiveSms } from './useSendAndReceiveSms';

interface TextQuestion {
  phoneNumber?: string;
  /** Once it's known, nobody waits for it. */
  email?: string;
  /** As ISO text. Missing until a text was sent. */
  timeTextSent?: string;
  /** What they have answered already. Another answer may follow. */
  knownReply?: string;
}

/** Waits for what a customer answers to a text message. */
export function usePollSmsLog({ phoneNumber, email, timeTextSent, knownReply }: TextQuestion) {
  const { pullTextMessage } = useSendAndReceiveSms();
  const getNewReply = (answer: TextReply) => {
    const reply = answer?.metadata?.Body?.toLowerCase();
    return reply === knownReply ? undefined : reply;
  };

  const createOptions = (): PollingOptions<TextReply> => ({
    fetchValue: async () => (phoneNumber && timeTextSent ? pullTextMessage(phoneNumber, timeTextSent) : undefined),
    interval: 2500,
    timeout: 300_000,
    noInitialDelay: true,
    stopCondition: reply => !phoneNumber || !timeTextSent || !!email || !!getNewReply(reply),
  });
  const [, pollingValue, setOptions] = usePolling(createOptions());

  const question = [phoneNumber, email, timeTextSent, knownReply].join();
  const asked = useRef(question);
  useOnChange(() => {
    if (asked.current === question) return;
    asked.current = question;
    setOptions(createOptions());
  }, [question]);

  return { reply: getNewReply(pollingValue) };
}
