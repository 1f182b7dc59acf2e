import type { Ref } from 'react';
import type { View } from 'react-native';
import { Paper, PaperText } from '@/attendant/counter/printers/Paper';
import { getAddressLines } from '@/attendant/counter/printers/siteLines';
import { formatPhoneNumber, toCents, toDollars } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import type { Site } from '@/features/locations/Site';

export interface WashTicketProps {
  ref: Ref<View>;
  site: Site | null | undefined;
  businessName: string | null | undefined;
  customerName: string | null | undefined;
  code: WashCode;
  addOns: { name?: string | null }[];
  /** Whether the customer's plan includes the wash. */
  isMemberWash: boolean;
}

/** What a customer takes along to the tunnel. */
export function WashTicket({ ref, site, businessName, customerName, code, addOns, isMemberWash }: WashTicketProps) {
  const { createddate, wash_type, stripe_invoice_id } = code;
  const soldAt = createddate && new Date(createddate);
  const price = isMemberWash ? 0 : wash_type?.price__c;

  return (
    <Paper ref={ref}>
      <PaperText fontWeight="bold" textAlign="center" lineHeight={40} marginBottom={16}>
        {[site?.name, getAddressLines(site), formatPhoneNumber(site?.phone_number__c)].join('\n')}
      </PaperText>
      {soldAt && (
        <PaperText marginBottom={8}>
          {soldAt.toLocaleDateString()} at {soldAt.toLocaleTimeString()}
        </PaperText>
      )}
      <PaperText marginBottom={8}>{customerName || 'Guest Customer'}</PaperText>
      <PaperText marginBottom={8}>
        Total: {price ? toDollars(toCents(price)) : ''}
        {isMemberWash ? '\nMember Wash' : stripe_invoice_id && `\nInvoice #: ${stripe_invoice_id}`}
      </PaperText>
      <PaperText fontSize={58} fontWeight="600" textAlign="center" marginVertical={8}>
        {wash_type?.name?.toUpperCase()}
      </PaperText>
      {addOns.length > 0 && (
        <PaperText fontWeight="600" textAlign="center">
          {addOns.map(({ name }) => `+ ${name}`.toUpperCase()).join('\n')}
        </PaperText>
      )}
      <PaperText fontWeight="600" textAlign="center" marginTop={24}>
        Thank you for visiting {businessName}
      </PaperText>
    </Paper>
  );
}
