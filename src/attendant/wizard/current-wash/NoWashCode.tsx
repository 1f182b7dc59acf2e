import { ZudText } from '@/ui';

export function NoWashCode() {
  return (
    <ZudText.BodyMd color="text" align="center">
      There is no code for this wash.
    </ZudText.BodyMd>
  );
}
