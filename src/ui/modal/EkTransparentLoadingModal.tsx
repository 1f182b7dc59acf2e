import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS } from '@/core';
import { EkModal } from './EkModal';

export function EkTransparentLoadingModal({
  visible = true,
  testID = TEST_IDS.TransparentLoadingModal_ActivityIndicator,
}: {
  visible?: boolean;
  testID?: string;
}) {
  return (
    <EkModal
      testID={testID}
      accessibilityLabel="Loading"
      visible={visible}
      modalStyles={{ backgroundColor: 'transparent' }}
    >
      <ActivityIndicator accessibilityLabel="Loading" size={75} />
    </EkModal>
  );
}
