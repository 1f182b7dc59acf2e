import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { describeAcknowledgment } from '@/features/terms/Acknowledgment';
import { AcknowledgmentScreen } from '@/features/terms/AcknowledgmentScreen';
import { useAcknowledgmentGlobal } from '@/features/terms/useAcknowledgmentGlobal';
import { ZudLoadingIndicator } from '@/ui';
import type { AccountSharingParamList } from './AccountSharingParamList';

/** A legal text, only to be read. */
export function ViewTermsAndConditionsScreen() {
  const { key } = useRoute<RouteProp<AccountSharingParamList, 'TermsAndConditions'>>().params;
  const { acknowledgment, loadingData, retry } = useAcknowledgmentGlobal({
    acknowledgmentKey: key,
    showInAttendantMode: true,
  });

  if (acknowledgment) return <AcknowledgmentScreen {...describeAcknowledgment(acknowledgment)} />;
  if (!loadingData) return <SomethingWentWrongScreen retry={retry} />;
  return (
    <View testID={TEST_IDS.ViewTermsAndConditionsScreen_ActivityIndicator} style={{ flex: 1 }}>
      <ZudLoadingIndicator size="lg" />
    </View>
  );
}
