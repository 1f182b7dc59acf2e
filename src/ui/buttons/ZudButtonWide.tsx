import { ZudButtonBase, type ZudButtonProps } from './ZudButtonBase';

export function ZudButtonWide(props: ZudButtonProps) {
  return <ZudButtonBase {...props} fullWidth />;
}
