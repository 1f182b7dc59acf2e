import { useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import type { PaymentSheetError } from './PaymentSheet';

export interface StandInSheetProps {
  merchant: string;
  /** In cents. Missing where a card is only saved. */
  amount?: number;
  address: string;
  onClose: (error?: PaymentSheetError) => void;
}

/**
 * Does in the browser what the payment provider's sheet does on a phone. That one stays open when a card is declined; this
 * one closes, so that the app's own way of telling it can be seen.
 */
export function StandInSheet({ merchant, amount, address, onClose }: StandInSheetProps) {
  const [isBusy, setIsBusy] = useState(false);
  const price = amount === undefined ? undefined : `$${(amount / 100).toFixed(2)}`;

  const use = async (card: TestCard) => {
    setIsBusy(true);
    onClose(await charge(address, card));
  };

  return (
    <Modal transparent visible aria-label="Payment" animationType="fade" onRequestClose={() => onClose(CANCELED)}>
      <View style={styles.backdrop}>
        <View style={styles.sheet}>
          <Text style={styles.merchant}>{merchant}</Text>
          {price && <Text style={styles.amount}>{price}</Text>}
          <Text style={styles.card}>Visa •••• 4242</Text>
          <SheetButton
            label={price ? `Pay ${price}` : 'Save card'}
            isMain
            disabled={isBusy}
            onPress={() => use(GOOD_CARD)}
          />
          <SheetButton label="Use a card that is declined" disabled={isBusy} onPress={() => use(DECLINED_CARD)} />
          <SheetButton label="Cancel" disabled={isBusy} onPress={() => onClose(CANCELED)} />
        </View>
      </View>
    </Modal>
  );
}

interface SheetButtonProps {
  label: string;
  isMain?: boolean;
  disabled: boolean;
  onPress: () => void;
}

function SheetButton({ label, isMain, disabled, onPress }: SheetButtonProps) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, isMain && styles.mainButton, disabled && styles.disabled]}
    >
      <Text style={isMain ? styles.mainLabel : styles.label}>{label}</Text>
    </Pressable>
  );
}

type TestCard = typeof GOOD_CARD | typeof DECLINED_CARD;

const GOOD_CARD = { card: { brand: 'visa', last4: '4242' } };
const DECLINED_CARD = { card: { brand: 'visa', last4: '0002' }, declined: true };

const CANCELED: PaymentSheetError = { code: 'Canceled', message: 'The payment has been canceled' };

async function charge(address: string, card: TestCard): Promise<PaymentSheetError | undefined> {
  try {
    const answer = await fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(card),
    });
    if (answer.ok) return undefined;
    const { message, error } = await answer.json();
    return { code: 'Failed', message, isRefusal: !!error?.data?.decline_code };
  } catch (error) {
    return { code: 'Failed', message: String(error) };
  }
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', backgroundColor: '#00000080' },
  sheet: {
    width: '100%',
    maxWidth: 480,
    padding: 24,
    gap: 12,
    backgroundColor: '#ffffff',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  merchant: { fontSize: 16, color: '#4b5563', textAlign: 'center' },
  amount: { fontSize: 32, fontWeight: '700', color: '#111827', textAlign: 'center' },
  card: {
    padding: 16,
    borderWidth: 1,
    borderColor: '#d1d5db',
    borderRadius: 8,
    fontSize: 16,
    color: '#111827',
  },
  button: { minHeight: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  mainButton: { backgroundColor: '#111827' },
  disabled: { opacity: 0.5 },
  label: { fontSize: 16, color: '#111827' },
  mainLabel: { fontSize: 16, fontWeight: '600', color: '#ffffff' },
});
