import { View } from 'react-native';
import { useOnReturn } from '@/core';
import { useUnusedCode } from '@/customer/wash-wizard/codes/useUnusedCode';
import { useUserActivity } from '@/features/activity/useUserActivity';
import { ZudButtonWide, ZudContainer } from '@/ui';

/** Whoever has closed a code too early, or saved it for later, is one press away from it. */
export function UnusedCodeFooter() {
  const { comesByItself, show } = useUnusedCode();
  const { incompleteActivity, fetchUserActivity } = useUserActivity();
  const isOffered = !comesByItself && show !== undefined;

  // Whoever looks at the app again may have been washed meanwhile. The request reports a failure, and the code stays.
  useOnReturn(() => incompleteActivity && !comesByItself && fetchUserActivity().catch(() => {}));

  if (!isOffered) return null;
  return (
    <ZudContainer backgroundColor="white" borderTopWidth={1} borderColor="borderGray" padding={3}>
      <View style={{ width: '100%', maxWidth: 600, alignSelf: 'center' }}>
        <ZudButtonWide label="View Unused Code" onPress={show} />
      </View>
    </ZudContainer>
  );
}
