import { ScrollView, StyleSheet } from 'react-native';
import { EkText, ZudButton } from '@/ui';

interface ComingSoonScreenProps {
  goBack?: () => void;
}

/** Stands where a feature's own screen will come. */
export function ComingSoonScreen({ goBack }: ComingSoonScreenProps) {
  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <EkText size={18} style={styles.text}>
        This part of the app isn't here yet.
      </EkText>
      {goBack && <ZudButton buttonType="filled" colorType="accent" size="sm" label="Go back" onPress={goBack} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { textAlign: 'center' },
});
