import { useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { type CardChoice, standInReader } from './standInReader';

/** Stands for the customer with their card, and for what can go wrong with the reader. */
export function StandInReaderPanel() {
  const { waiting } = useSyncExternalStore(standInReader.subscribe, standInReader.getState);
  if (!waiting) return null;

  const { amount, choose } = waiting;
  return (
    <View style={styles.panel} role="group" aria-label="Card reader">
      <Text style={styles.title}>{amount === undefined ? 'Save a card' : `$${(amount / 100).toFixed(2)}`}</Text>
      {CHOICES.map(([choice, label]) => (
        <Pressable key={choice} role="button" style={styles.button} onPress={() => choose(choice)}>
          <Text style={styles.label}>{label}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const CHOICES: [CardChoice, string][] = [
  ['tap', 'Tap a card'],
  ['decline', 'Tap a card that is declined'],
  ['break-off', 'Break off'],
  ['lose-answer', 'Tap, and lose the answer'],
  ['unplug', 'Unplug the reader'],
];

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 8,
    right: 8,
    zIndex: 1000,
    width: 220,
    padding: 12,
    gap: 6,
    borderRadius: 12,
    backgroundColor: '#111827',
  },
  title: { fontSize: 18, fontWeight: '700', color: '#ffffff', textAlign: 'center' },
  button: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#374151',
  },
  label: { fontSize: 14, color: '#ffffff' },
});
