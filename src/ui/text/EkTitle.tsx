import { EkText, type EkTextProps } from './EkText';

export function EkTitle({ size = 20, ...props }: EkTextProps) {
  return <EkText.Bold size={size} {...props} />;
}
