import { ScrollView, StyleSheet, View } from 'react-native';
import {
  EkLoadingScreen,
  openWebBrowserAsync,
  TEST_IDS,
  useFetchData,
  useModal,
  useOnChange,
  useZudTheme,
} from '@/core';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { EkChevronRight, EkText, EkTouchablePrimary, EmptyViewPlaceholder, useAction } from '@/ui';
import { fetchAndFormatInvoices, formatTitle, type PaymentHistoryEntry } from './fetchAndFormatInvoices';

export function PaymentHistoryScreen() {
  const { data: entries, error } = useFetchData(fetchAndFormatInvoices(useInvoiceEndpoints().getInvoices));
  const { showError } = useModal();

  // The load itself has reported it. Its message names the server's address, which helps no customer.
  useOnChange(() => {
    if (error) showError();
  }, [error]);

  if (error) return null;
  if (!entries) {
    return (
      <View style={styles.waiting}>
        <EkLoadingScreen />
      </View>
    );
  }
  if (entries.length === 0) return <NoPayments />;
  return (
    <ScrollView testID={TEST_IDS.PaymentHistoryScreen_ScrollView_Ancestor} contentContainerStyle={styles.list}>
      {entries.map(entry => (
        <Entry key={entry.id} entry={entry} />
      ))}
    </ScrollView>
  );
}

function NoPayments() {
  return <EmptyViewPlaceholder brandImage="Generic" title="No payments yet" message="What you pay is listed here." />;
}

function Entry({ entry }: { entry: PaymentHistoryEntry }) {
  const { colors } = useZudTheme();
  const { url, description, amount } = entry;
  const viewInvoice = useAction(openWebBrowserAsync, 'We could not open this invoice. Please try again.');

  return (
    <EkTouchablePrimary
      testID={TEST_IDS.PaymentHistoryScreen_ListItem_Invoice}
      disabled={!url}
      onPress={() => url && viewInvoice.run(url)}
    >
      <View style={[styles.row, { borderColor: colors.grayLight }]}>
        <View style={styles.texts}>
          <EkText.Bold size={16}>{formatTitle(entry)}</EkText.Bold>
          <EkText numberOfLines={2}>{description}</EkText>
        </View>
        <EkText.Bold testID={TEST_IDS.PaymentHistoryScreen_EkTextBold_Amount} size={16}>
          {amount}
        </EkText.Bold>
        {url ? <EkChevronRight color={colors.accentText} /> : null}
      </View>
    </EkTouchablePrimary>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, paddingTop: 40 },
  list: { flexGrow: 1, backgroundColor: 'white' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 64, padding: 15, borderBottomWidth: 1 },
  texts: { flex: 1, gap: 4 },
});
