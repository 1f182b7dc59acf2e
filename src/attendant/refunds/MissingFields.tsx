import { useWatch } from 'react-hook-form';
import { useGetDeviceType, ZudContainer, ZudText } from '@/ui';

/** On a phone the last fields of a refund lie below the edge. This says why its button is grey. */
export function MissingFields({ isCash }: { isCash: boolean }) {
  const values = useWatch();
  const { isMobile } = useGetDeviceType();
  const missing = FIELDS.filter(({ name }) => !values[name] && (isCash || name !== 'cashDrawer'));
  if (!isMobile || !missing.length) return null;

  return (
    <ZudContainer paddingHorizontal={4} paddingTop={3}>
      <ZudText.BodySm color="text" align="center">
        Still needed: {missing.map(({ label }) => label).join(', ')}
      </ZudText.BodySm>
    </ZudContainer>
  );
}

const FIELDS = [
  { name: 'cashDrawer', label: 'Cash Drawer' },
  { name: 'refundAmount', label: 'Refund Amount' },
  { name: 'refundReason', label: 'Reason' },
  { name: 'comment', label: 'Comment' },
];
