import { useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { ZudContainer } from '@/ui/layout/ZudContainer';

/** Says that a card can be pressed. */
export function ZudCardPressIcon() {
  const { colors } = useZudTheme();
  return (
    <ZudContainer borderWidth={1} borderColor="borderGray" borderRadius="lg">
      <Icon name="chevron-right" size={24} iconColor={colors.primaryDark} style={{ padding: 4 }} />
    </ZudContainer>
  );
}
