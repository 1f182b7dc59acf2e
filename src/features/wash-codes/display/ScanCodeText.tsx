import { useBrandingContext } from '@/core';
import { EkText } from '@/ui';

/** The text of a code, below its symbol, for tenants who want it there. */
export function ScanCodeText({ value }: { value: string }) {
  const { info } = useBrandingContext();
  if (!info?.show_code_below) return null;
  return (
    <EkText size={18} style={{ textAlign: 'center', letterSpacing: 1, paddingBottom: 8 }}>
      {value}
    </EkText>
  );
}
