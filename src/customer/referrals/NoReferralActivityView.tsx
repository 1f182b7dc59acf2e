import { StyleSheet, View } from 'react-native';
import { EkText, EkTitle, ZudButton } from '@/ui';
import { useReferralTexts } from './useReferralTexts';

export function NoReferralActivityView({ navigateBack }: { navigateBack: () => void }) {
  const { discount } = useReferralTexts();
  return (
    <View style={styles.view}>
      <EkTitle style={styles.centered}>{'You do not have any\nreferral activity.'}</EkTitle>
      <EkText size={16} style={styles.centered}>
        {`Refer a friend today and earn $${discount} off\nyour next statement.`}
      </EkText>
      <ZudButton buttonType="outlined" size="sm" fullWidth label="Refer a Friend" onPress={navigateBack} />
    </View>
  );
}

const styles = StyleSheet.create({ view: { gap: 20, padding: 16 }, centered: { textAlign: 'center' } });
