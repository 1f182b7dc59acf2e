import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, Pressable, StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { TextInput } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import { type BottomSheetHandle, EkText, Icon, useGetDeviceType, ZudBottomSheet } from '@/ui';

interface NeedsAssistanceOptionsDropdownProps {
  options: AssistanceOption[];
  selectedValue?: number | null;
  onSelect: (value: number) => void;
}

interface AssistanceOption {
  label: string;
  value: number;
}

/** Asks what someone needs help with. */
export function NeedsAssistanceOptionsDropdown({
  options,
  selectedValue,
  onSelect,
}: NeedsAssistanceOptionsDropdownProps) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const [isOpen, setIsOpen] = useState(false);
  const title = text(EConfigurableText.HelpTicketAssistanceItemPlaceholder, 'What can we assist you with?');
  const selected = options.find(({ value }) => value === selectedValue)?.label ?? '';

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () => setIsOpen(false));
    return () => subscription.remove();
  }, []);

  return (
    <>
      <View>
        <View aria-hidden style={styles.field}>
          <TextInput
            dense
            mode="outlined"
            label={`${title}*`}
            placeholder={`${title}*`}
            value={selected}
            editable={false}
            tabIndex={-1}
            multiline
            // Browsers would give the field two lines from the start.
            numberOfLines={Platform.OS === 'web' ? 1 : undefined}
            maxFontSizeMultiplier={1.25}
            contentStyle={styles.value}
          />
          <Icon name="chevron-down" iconColor={colors.grayDark} style={styles.chevron} />
        </View>
        <Pressable
          role="button"
          aria-label={selected ? `${title} ${selected}` : title}
          aria-expanded={isOpen}
          onPress={() => {
            // The keyboard would cover the options.
            Keyboard.dismiss();
            setIsOpen(true);
          }}
          style={StyleSheet.absoluteFill}
        />
      </View>
      {isOpen && <OptionsSheet title={title} options={options} onSelect={onSelect} onClose={() => setIsOpen(false)} />}
    </>
  );
}

interface OptionsSheetProps extends Pick<NeedsAssistanceOptionsDropdownProps, 'options' | 'onSelect'> {
  title: string;
  onClose: () => void;
}

function OptionsSheet({ title, options, onSelect, onClose }: OptionsSheetProps) {
  const { colors } = useZudTheme();
  const { height } = useGetDeviceType();
  const sheet = useRef<BottomSheetHandle>(null);
  const close = () => sheet.current?.close();

  return (
    <ZudBottomSheet ref={sheet} showHandle onClose={onClose}>
      <View style={styles.header}>
        <EkText.Bold role="heading" size={16} style={styles.title}>
          {title}
        </EkText.Bold>
        <Icon name="close" size={20} iconColor={colors.primary} accessibilityLabel="Close" onPress={close} />
      </View>
      <ScrollView style={{ maxHeight: LIST_HEIGHT_SHARE * height }}>
        {options.map(({ label, value }) => (
          <Pressable
            key={value}
            role="button"
            onPress={() => {
              onSelect(value);
              close();
            }}
            style={({ pressed }) => [styles.row, { borderColor: colors.grayLight }, pressed && styles.pressed]}
          >
            <EkText size={16} style={{ color: colors.grayDark }}>
              {label}
            </EkText>
          </Pressable>
        ))}
      </ScrollView>
    </ZudBottomSheet>
  );
}

const LIST_HEIGHT_SHARE = 0.85;

const styles = StyleSheet.create({
  field: { pointerEvents: 'none' },
  value: { paddingRight: 44 },
  chevron: { position: 'absolute', top: 14, right: 12 },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12 },
  title: { flex: 1, textAlign: 'center', color: 'black' },
  row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 12, borderTopWidth: 1 },
  pressed: { opacity: 0.6 },
});
