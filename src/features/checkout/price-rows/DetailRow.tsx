import { ZudContainer, ZudText } from '@/ui';

type DetailRowProps = { label: string; value: string; color?: 'black' | 'grayDark' | 'info'; isSum?: boolean };

/** One line of what a sale comes to. */
export function DetailRow({ label, value, color = 'black', isSum }: DetailRowProps) {
  const Text = isSum ? ZudText.BodyLg : ZudText.BodyMd;
  const look = { color, fontWeight: isSum ? 'bold' : 'normal' } as const;
  return (
    <ZudContainer flexDirection="row" justifyContent="space-between" gap={2}>
      <Text {...look} style={{ flexShrink: 1 }}>
        {label}
      </Text>
      <Text {...look}>{value}</Text>
    </ZudContainer>
  );
}
