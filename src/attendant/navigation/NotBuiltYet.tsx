import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { EkText, ZudButton } from '@/ui';

/** Stands where a screen of the attendant app will come. */
export function NotBuiltYet() {
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <EkText size={18}>This part of the app isn't here yet.</EkText>
      <ZudButton buttonType="filled" colorType="accent" size="sm" label="Go back" onPress={() => navigation.goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
});
