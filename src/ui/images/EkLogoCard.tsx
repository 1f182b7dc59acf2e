import type { ComponentProps } from 'react';
import { EkCard } from '@/ui/primitives/EkCard';
import { EkLogo } from '@/ui/primitives/EkLogo';

/** The brand's logo on a raised card. */
export function EkLogoCard({ style, ...props }: Omit<ComponentProps<typeof EkCard>, 'children'>) {
  return (
    <EkCard
      {...props}
      style={[
        { width: 280, padding: 32, elevation: 4, borderRadius: 10, alignSelf: 'center', alignItems: 'center' },
        style,
      ]}
    >
      <EkLogo />
    </EkCard>
  );
}
