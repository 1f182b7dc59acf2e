import { useRef } from 'react';
import { type PollingOptions, usePolling } from '@/attendant/live/usePolling';
import { useOnChange } from '@/core';
import { useSendAndReceiveSms } from './useSendAndReceiveSms';

interface TextQuestion {
  phoneNumber?: string;
  /** Once it's known, nobody waits for it. */
  email?: string;
  /** As ISO text. Missing until a text was sent. */
  timeTextSent?: string;
  /** What they have answered already. Another answer may follow. */
  knownReply?: string;
}

interface TextAnswer {
  /** When the text was sent that it answers. */
  timeTextSent: string;
  reply?: string;
}

/** Waits for what a customer answers to a text message. */
export function usePollSmsLog({ phoneNumber, email, timeTextSent, knownReply }: TextQuestion) {
  const { pullTextMessage } = useSendAndReceiveSms();
  const getNewReply = (answer?: TextAnswer) =>
    answer?.timeTextSent === timeTextSent && answer?.reply !== knownReply ? answer?.reply : undefined;

  const createOptions = (): PollingOptions<TextAnswer | undefined> => ({
    async fetchValue() {
      if (!phoneNumber || !timeTextSent) return undefined;
      const message = await pullTextMessage(phoneNumber, timeTextSent);
      return { timeTextSent, reply: message?.metadata?.Body?.toLowerCase() };
    },
    interval: 2500,
    timeout: 300_000,
    noInitialDelay: true,
    stopCondition: answer => !phoneNumber || !timeTextSent || !!email || !!getNewReply(answer),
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
