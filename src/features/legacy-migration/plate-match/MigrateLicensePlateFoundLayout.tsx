import { EBrandingImage, EConfigurableText, removeNewLineEscapeChars } from '@/common';
import { useConfigurableText, useZudThemeContext } from '@/core';
import {
  ZudBrandImage,
  ZudButtonWide,
  ZudContainer,
  ZudScrollContainer,
  ZudTabletSpacingContainer,
  ZudText,
} from '@/ui';

interface MigrateLicensePlateFoundLayoutProps {
  navToMembershipFound: () => void;
  goBack: () => void;
}

/** Asks whether a membership in the earlier point-of-sale system, found by the plate of a new vehicle, comes along. */
export function MigrateLicensePlateFoundLayout({ navToMembershipFound, goBack }: MigrateLicensePlateFoundLayoutProps) {
  const text = useConfigurableText();
  const { images } = useZudThemeContext();
  const { LegacyPlateAssociatedWithPlan } = EBrandingImage;
  const body = removeNewLineEscapeChars(text(EConfigurableText.PosMigrationPromptOnLpMatchBody));

  return (
    <ZudContainer fullHeight backgroundColor="white">
      <ZudScrollContainer>
        <ZudContainer alignItems="center" padding={6} gap={6}>
          {images[LegacyPlateAssociatedWithPlan].uri && (
            <ZudBrandImage image={LegacyPlateAssociatedWithPlan} width={250} aspectRatio={5 / 3} resizeMode="contain" />
          )}
          <ZudText.H4 fontWeight="bold" align="center" role="heading">
            {text(EConfigurableText.PosMigrationPromptOnLpMatchHeader, 'We know this car!', body && 'mayBeEmpty')}
          </ZudText.H4>
          <ZudText.BodyLg color="accentText" align="center">
            {body}
          </ZudText.BodyLg>
        </ZudContainer>
      </ZudScrollContainer>
      <ZudTabletSpacingContainer padding={4} gap={4}>
        <ZudButtonWide
          buttonType="filled"
          colorType="primary"
          label={text(EConfigurableText.PosMigrationPromptOnLpMatchMigrateButton, 'Yes, migrate membership')}
          onPress={navToMembershipFound}
        />
        <ZudButtonWide
          buttonType="outlined"
          colorType="accent"
          label={text(EConfigurableText.PosMigrationPromptOnLpMatchCancelButton, 'Do not add vehicle')}
          onPress={goBack}
        />
      </ZudTabletSpacingContainer>
    </ZudContainer>
  );
}
