import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useModal, useUserImpersonation, useZudThemeContext } from '@/core';
import { ZudButton } from '@/ui';
import { useMigrationDynamicText } from './useMigrationDynamicText';

/** Shows whoever can't find the number of their tag where it stands. */
export function MigrationMembershipLookupFormFindAccountNumber() {
  const { impersonatingUserId } = useUserImpersonation();
  const { POS_MIGRATION_RFID_NAME } = useMigrationDynamicText();
  const { shouldShow, onPress } = useMigrationFindAccountNumberModal();
  const whose = impersonatingUserId ? 'the' : 'your';

  return (
    shouldShow && (
      <ZudButton
        buttonType="text"
        colorType="accent"
        fontWeight="bold"
        textTransform="none"
        label={`Can't find ${whose} ${POS_MIGRATION_RFID_NAME}?`}
        onPress={onPress}
      />
    )
  );
}

/** There is something to show where the tenant has a picture of a tag. */
export function useMigrationFindAccountNumberModal() {
  const text = useConfigurableText();
  const { inform } = useModal();
  const image = useZudThemeContext().images[EBrandingImage.MigrationFindAccountNumber];

  return {
    shouldShow: Boolean(image.uri),
    onPress: () =>
      inform({
        image,
        titleText: '',
        bodyText: text(
          EConfigurableText.PosMigrationCantFindRfidPopupHelperText,
          'If you are having trouble locating your RFID please ask an attendant for assistance or reach out to our support team.',
        ),
      }),
  };
}
