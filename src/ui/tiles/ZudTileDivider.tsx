import { View } from 'react-native';
import { CARD_BORDER_COLOR } from '@/ui/cards/ZudCardBase';

export function ZudTileDivider() {
  return <View style={{ width: '100%', height: 1, marginVertical: 16, backgroundColor: CARD_BORDER_COLOR }} />;
}
