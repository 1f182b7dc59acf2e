import { useZudTheme } from '@/core';
import { Icon, ZudContainer, ZudText } from '@/ui';

export function ErrorTextWithIcon({ message }: { message?: string | null }) {
  const { colors } = useZudTheme();
  return (
    <ZudContainer padding={4} gap={2} alignItems="center" accessibilityRole="alert">
      <Icon name="alert-circle" size={100} iconColor={colors.primaryDark} />
      <ZudText.BodyMd color="text" align="center">
        {message || 'An error occurred. Please try again.'}
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
