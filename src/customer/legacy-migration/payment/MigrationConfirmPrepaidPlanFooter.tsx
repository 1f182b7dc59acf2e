import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorUtility } from '@/core';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { useOneAtATime, ZudButtonWide, ZudContainer, ZudSpacer } from '@/ui';
import { useMigrationCreateSubscriptionCustomerApp } from './useMigrationCreateSubscriptionCustomerApp';

interface PrepaidPlanFooterProps {
  posPlan: PosPlan;
  priceId: number;
}

export function MigrationConfirmPrepaidPlanFooter({ posPlan, priceId }: PrepaidPlanFooterProps) {
  const { createSubscription } = useMigrationCreateSubscriptionCustomerApp(posPlan);
  const { isBusy, run } = useOneAtATime();
  const { bottom } = useSafeAreaInsets();

  return (
    <ZudContainer padding={4} backgroundColor="white">
      <ZudButtonWide
        buttonType="filled"
        colorType="primary"
        label="Continue"
        loading={isBusy}
        disabled={isBusy}
        onPress={() => run(() => createSubscription({ priceId })).catch(ErrorUtility.captureError)}
      />
      <ZudSpacer height={bottom} />
    </ZudContainer>
  );
}
