import { View } from 'react-native';
import { EkText } from '@/ui';

interface InactiveNoticeProps {
  header: string;
  body: string;
  testID: string;
  headerTestID: string;
  bodyTestID: string;
}

export function InactiveNotice({ header, body, testID, headerTestID, bodyTestID }: InactiveNoticeProps) {
  return (
    <View testID={testID} style={{ alignItems: 'center' }}>
      <EkText.Bold testID={headerTestID} role="heading" size={22} style={{ textAlign: 'center', marginBottom: 20 }}>
        {header}
      </EkText.Bold>
      <EkText testID={bodyTestID} size={16} style={{ textAlign: 'center' }}>
        {body}
      </EkText>
    </View>
  );
}
