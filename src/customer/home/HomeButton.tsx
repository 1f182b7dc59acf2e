import { TEST_IDS, useZudTheme, type ZudTheme } from '@/core';
import { EkFlexButton } from '@/ui';

interface HomeButtonProps {
  label: string;
  /** For what stands beside the way to a plan. */
  isSecondary?: boolean;
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  testID?: string;
}

/** A button over the tenant's picture, which may have colours of its own for it. */
export function HomeButton({
  label,
  isSecondary = false,
  testID = TEST_IDS.HomeScreen_EkFlexbutton,
  ...button
}: HomeButtonProps) {
  const { homeOverlay } = useZudTheme();
  return (
    <EkFlexButton
      {...button}
      {...(isSecondary ? getSecondaryLook(homeOverlay, button.loading) : getPrimaryLook(homeOverlay))}
      testID={testID}
      accessibilityLabel={label}
      uppercase={homeOverlay?.autoCapitalizeHomeButtonText ?? true}
    >
      {label}
    </EkFlexButton>
  );
}

function getPrimaryLook(overlay: ZudTheme['homeOverlay']) {
  return {
    color: overlay?.homeButtonBackgroundColorOverride || undefined,
    textColor: overlay?.homeButtonFontColorOverride || undefined,
  };
}

/** The colours of the first button the other way round, or its outline alone. */
function getSecondaryLook(overlay: ZudTheme['homeOverlay'], isLoading?: boolean) {
  const color = overlay?.homeButtonFontColorOverride || undefined;
  const textColor = overlay?.homeButtonBackgroundColorOverride || undefined;
  return textColor ? { color, textColor: isLoading ? undefined : textColor } : ({ mode: 'outlined', color } as const);
}
