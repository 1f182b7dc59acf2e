import type { Ref } from 'react';
import type { View } from 'react-native';
import { Paper, PaperText } from '@/attendant/counter/printers/Paper';
import { getAddressLines } from '@/attendant/counter/printers/siteLines';
import { formatPhoneNumber, type Invoice, toCents, toDollars } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';
import type { Site } from '@/features/locations/Site';

export interface WashTicketProps {
  ref: Ref<View>;
  site: Site | null | undefined;
  businessName: string | null | undefined;
  customerName: string | null | undefined;
  code: WashCode;
  /** Of the sale that the wash was part of, where it has just been made. */
  invoice?: Invoice | null;
  addOns: { name?: string | null }[];
  /** Whether the customer's plan includes the wash. */
  isMemberWash: boolean;
}

/** What a customer takes along to the tunnel. */
export function WashTicket({
  ref,
  site,
  businessName,
  customerName,
  code,
  invoice,
  addOns,
  isMemberWash,
}: WashTicketProps) {
  const { createddate, wash_type, stripe_invoice_id } = code;
  const soldAt = createddate && new Date(createddate);
  // A code that was bought earlier may have cost less than its wash: of those only members' name the price.
  const total = isMemberWash ? invoice?.total || toCents(wash_type?.price__c ?? 0) : invoice?.total;
  const payment = [
    total !== undefined && `Total: ${toDollars(total)}`,
    isMemberWash ? 'Member Wash' : stripe_invoice_id && `Invoice #: ${stripe_invoice_id}`,
  ].filter(Boolean);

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
      {payment.length > 0 && <PaperText marginBottom={8}>{payment.join('\n')}</PaperText>}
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
