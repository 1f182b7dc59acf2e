import { useState } from 'react';
import type { WashStatus } from '@/attendant/sessions/washes/washStatus';
import { formatAddOns } from '@/common';
import { useGetDeviceType, ZudCard, ZudContainer, ZudIconButton, ZudLabelValueList } from '@/ui';
import { CurrentWashActionsModal } from './CurrentWashActionsModal';
import { CurrentWashCardHeader } from './CurrentWashCardHeader';
import { useCurrentWash } from './useCurrentWash';
import { useDefaultPhoneNumber } from './useDefaultPhoneNumber';

interface CurrentWashCardProps {
  washTypeName?: string;
  /** Their names. */
  addOns?: string[];
  activityId?: string | null;
  washStatus?: WashStatus;
}

/** What the selected car has got for this visit. */
export function CurrentWashCard({ washTypeName, addOns, activityId, washStatus }: CurrentWashCardProps) {
  const { isTablet } = useGetDeviceType();
  const { mobileUserActivity, loading } = useCurrentWash(activityId);
  const defaultPhoneNumber = useDefaultPhoneNumber();
  const [showsActions, setShowsActions] = useState(false);

  return (
    <ZudCard overflow="hidden">
      <CurrentWashCardHeader washStatus={washStatus} />
      <ZudContainer flexDirection="row" alignItems="center" padding={4} gap={2}>
        <ZudContainer flex={1}>
          <ZudLabelValueList
            gap={4}
            columnsConfig={{ numColumns: isTablet ? 2 : 1 }}
            details={[
              { label: 'Wash Type', value: washTypeName || 'None' },
              { label: 'Selected Add-Ons', value: formatAddOns(addOns) },
            ]}
          />
        </ZudContainer>
        <ZudIconButton
          icon="dots-horizontal"
          buttonType="outlined"
          colorType="primary"
          size="sm"
          accessibilityLabel="Current wash actions"
          onPress={() => setShowsActions(true)}
        />
      </ZudContainer>
      <CurrentWashActionsModal
        // Another wash has another receipt and another code.
        key={activityId}
        visible={showsActions}
        loading={loading}
        receiptUrl={mobileUserActivity?.stripe_invoice_url || undefined}
        mobileUserActivity={mobileUserActivity}
        defaultPhoneNumber={defaultPhoneNumber}
        onClose={() => setShowsActions(false)}
      />
    </ZudCard>
  );
}
