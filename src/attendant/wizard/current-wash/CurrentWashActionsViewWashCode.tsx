import { CodeDisplayControl } from '@/features/wash-codes/display/CodeDisplayControl';
import { ZudContainer } from '@/ui';
import type { CurrentWashActivity } from './CurrentWashActivity';
import { NoWashCode } from './NoWashCode';

export function CurrentWashActionsViewWashCode({ mobileUserActivity }: { mobileUserActivity?: CurrentWashActivity }) {
  const { code, location } = mobileUserActivity ?? {};
  if (!code) return <NoWashCode />;
  return (
    <ZudContainer alignItems="center">
      <CodeDisplayControl code={code} codeType={location?.code_type__c} size="large" />
    </ZudContainer>
  );
}
