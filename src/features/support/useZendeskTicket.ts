import { EConfigurableText, EPicklistId } from '@/common';
import { useConfigurableText, useNeedsAssistanceContext, useZendeskApi } from '@/core';
import { useFetchPicklistValues } from '@/ui';
import { createTicket, type TicketInput } from './createTicket';

export interface TicketValues {
  needsAssistanceOptionId: number;
  subject: string;
  message: string;
}

/** Files tickets with the operator's help desk. */
export function useZendeskTicket() {
  const { post } = useZendeskApi();
  const { needsAssistanceUser } = useNeedsAssistanceContext();
  const text = useConfigurableText();
  const { data, isError, retry } = useFetchPicklistValues(EPicklistId.NeedAssistanceOptions);

  const send = (input: Omit<TicketInput, 'texts'>) => {
    const texts = {
      subjectPrefix: text(EConfigurableText.HelpTicketSubjectAutoPrefix),
      footer: text(EConfigurableText.HelpTicketBodyAutoFooter),
    };
    return post('create-zendesk-ticket', { ticket: createTicket({ ...input, texts }) });
  };

  return {
    needsAssistanceData: data ?? undefined,
    /** Without the options nobody can say what they need. */
    isError,
    retry,

    submitZendeskTicket: ({ needsAssistanceOptionId, subject, message }: TicketValues) => {
      const option = data?.find(({ id }) => id === needsAssistanceOptionId);
      return send({ subject, message, option, requester: needsAssistanceUser });
    },

    /** For someone whom an attendant speaks with. */
    submitZendeskTicketAttendant: (
      { subject, message }: Omit<TicketValues, 'needsAssistanceOptionId'>,
      { email, name, phone }: { email: string; name: string; phone: string },
    ) => send({ subject, message, requester: { email__c: email, name, phone_number__c: phone } }),
  };
}
