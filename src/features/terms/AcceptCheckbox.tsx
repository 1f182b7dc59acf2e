import { Pressable, StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkHyperlink, EkText, Icon } from '@/ui';

/** A text some pieces of which are links. */
export type LinkedText = (string | { text: string; url: string })[];

interface AcceptCheckboxProps {
  label: string | LinkedText;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  disabled: boolean;
}

/** A checkbox whose label may hold links. They stand beside the box: within it a screen reader could not reach them. */
export function AcceptCheckbox({ label, isChecked, onChange, disabled }: AcceptCheckboxProps) {
  const { colors } = useZudTheme();
  const pieces = typeof label === 'string' ? [label] : label;
  const toggle = () => onChange(!isChecked);

  return (
    <View style={styles.row}>
      <Pressable
        testID={TEST_IDS.AcknowledgmentScreen_EkCheckbox_IHaveReadAndAgreed}
        accessibilityRole="checkbox"
        accessibilityLabel={pieces.map(piece => (typeof piece === 'string' ? piece : piece.text)).join('')}
        aria-checked={isChecked}
        disabled={disabled}
        onPress={toggle}
        style={styles.box}
      >
        <Icon
          name={isChecked ? 'checkbox-marked' : 'checkbox-blank-outline'}
          iconColor={disabled ? colors.disabled : colors[isChecked ? 'accentText' : 'gray']}
        />
      </Pressable>
      <EkText onPress={disabled ? undefined : toggle} style={styles.label}>
        {pieces.map(piece =>
          typeof piece === 'string' ? piece : <EkHyperlink key={piece.url} text={piece.text} url={piece.url} />,
        )}
      </EkText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { width: 44, height: 44, marginLeft: -10, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1 },
});
