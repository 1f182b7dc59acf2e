import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { OptionsList, type OptionsListOption } from '@/ui';

type SettingsPageProps = PropsWithChildren<{ options: OptionsListOption[]; testID?: string }>;

/** What leads on stands below what can be changed at once, and help at the very bottom. */
export function SettingsPage({ options, testID, children }: SettingsPageProps) {
  return (
    <ScrollView testID={testID} contentContainerStyle={styles.content}>
      {children}
      <OptionsList options={options} viewStyle={styles.options} />
      <NeedAssistanceComponent />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: 'white', paddingBottom: 12 },
  options: { flexGrow: 1, marginBottom: 12 },
});
