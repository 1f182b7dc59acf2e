import type { Ref } from 'react';
import { View } from 'react-native';
import { Paper, PaperText } from '@/attendant/counter/printers/Paper';
import { getAddressLines } from '@/attendant/counter/printers/siteLines';
import type { Site } from '@/features/locations/Site';
import { describeReceipt, type ReceiptInput } from './describeReceipt';

type InvoiceReceiptProps = ReceiptInput & { ref: Ref<View>; location: Site | null | undefined };

export function InvoiceReceipt({ ref, location, ...input }: InvoiceReceiptProps) {
  const { date, summary, items, totals } = describeReceipt(input);
  return (
    <Paper ref={ref}>
      <PaperText fontWeight="bold" textAlign="center" lineHeight={38} marginBottom={16}>
        {`${input.companyName} - ${location?.name ?? ''}\n${getAddressLines(location)}\n${location?.phone_number__c ?? ''}`}
      </PaperText>
      <PaperText fontSize={38} fontWeight="bold" marginBottom={20}>
        {date}
      </PaperText>
      <SectionTitle title="SUMMARY" />
      {summary.map(([label, value]) => (
        <Row key={label} label={`${label}:`} value={value} />
      ))}
      <SectionTitle title="ITEMS" />
      {items.map(({ description, amount, quantity }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines have no id, and never change places
        <View key={index} style={{ marginBottom: 12 }}>
          <Row label={description ?? ''} value={amount} isAmount />
          <PaperText marginLeft={8}>{quantity}</PaperText>
        </View>
      ))}
      <Rule />
      {totals.map(([label, value]) => (
        <Row key={label} label={`${label}:`} value={value} isAmount />
      ))}
    </Paper>
  );
}

function SectionTitle({ title }: { title: string }) {
  return (
    <>
      <PaperText fontSize={36} fontWeight="bold" marginTop={16} marginBottom={8}>
        {title}
      </PaperText>
      <Rule />
    </>
  );
}

const Rule = () => <View style={{ height: 2, marginVertical: 8, backgroundColor: '#000000' }} />;

function Row({ label, value, isAmount }: { label: string; value: string; isAmount?: boolean }) {
  // Beside a long text the short one would be broken within its word.
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginBottom: 6 }}>
      <PaperText flexShrink={isAmount ? 1 : 0}>{label}</PaperText>
      <PaperText flexShrink={isAmount ? 0 : 1} textAlign="right" fontWeight={isAmount ? 'bold' : 'normal'}>
        {value}
      </PaperText>
    </View>
  );
}
