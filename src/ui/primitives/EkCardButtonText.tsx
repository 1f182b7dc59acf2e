import { EkText, type EkTextProps } from '@/ui/text/EkText';

export function EkCardButtonText({ style, ...props }: EkTextProps) {
  return <EkText.Bold {...props} style={[{ fontSize: 18, letterSpacing: 0.8, textTransform: 'capitalize' }, style]} />;
}
