import { View } from 'react-native';
import { ZudButtonWide } from '@/ui';

export function SkipForNowButton({ onPress }: { onPress: () => unknown }) {
  return (
    <View style={{ width: '100%', maxWidth: 440, alignSelf: 'center', padding: 16 }}>
      <ZudButtonWide size="lg" label="SKIP FOR NOW" onPress={onPress} />
    </View>
  );
}
