import { useWatch } from 'react-hook-form';
import { EkVisible, ZudContainer, ZudText } from '@/ui';

/** The last fields of a refund lie below the edge. This says why its button is grey, and keeps its line once it isn't. */
export function MissingFields({ isCash }: { isCash: boolean }) {
  const values = useWatch();
  const missing = FIELDS.filter(({ name }) => !values[name] && (isCash || name !== 'cashDrawer'));

  return (
    <EkVisible visible={missing.length > 0}>
      <ZudContainer paddingHorizontal={4} paddingTop={3}>
        <ZudText.BodySm color="text" align="center">
          Still needed: {missing.map(({ label }) => label).join(', ')}
        </ZudText.BodySm>
      </ZudContainer>
    </EkVisible>
  );
}

const FIELDS = [
  { name: 'cashDrawer', label: 'Cash Drawer' },
  { name: 'refundAmount', label: 'Refund Amount' },
  { name: 'refundReason', label: 'Reason' },
  { name: 'comment', label: 'Comment' },
];
