import { BackHandler } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useModal, useZudThemeContext } from '@/core';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { useCloseMigrationWizard } from '@/customer/legacy-migration/useCloseMigrationWizard';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { useIsFocusedEffect, ZudContainer } from '@/ui';
import { MigrationAdditionalPlansDetected } from './MigrationAdditionalPlansDetected';

/** A plan has come along. Either there are more of them, or that was it. */
export function MigrationComplete() {
  const { isUserMigratedLoading, additionalPlansImported } = useMigrationGlobalContextCustomerApp();
  const { searchingForMigratedPlan } = useMigrationContext();
  const showNotice = useCompletionNotice();
  const isBusy = isUserMigratedLoading || searchingForMigratedPlan;
  const hasMore = additionalPlansImported.length > 0;

  // Under the steps of a further plan it waits for its turn.
  useIsFocusedEffect(() => {
    if (!isBusy && !hasMore) showNotice();
  }, [isBusy, hasMore]);

  // What lies behind is done.
  useIsFocusedEffect(() => {
    const lock = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => lock.remove();
  });

  if (isBusy) {
    return (
      <ZudContainer flex={1} alignItems="center" justifyContent="center">
        <ActivityIndicator accessibilityLabel="Loading" size={100} />
      </ZudContainer>
    );
  }
  return hasMore && <MigrationAdditionalPlansDetected />;
}

function useCompletionNotice() {
  const { inform } = useModal();
  const { images } = useZudThemeContext();
  const { handleCloseWizard } = useCloseMigrationWizard();
  const text = useConfigurableText();
  const { LegacyMemberMigrationComplete, BrandLogo } = EBrandingImage;

  return () =>
    inform({
      titleText: text(EConfigurableText.LegacyMemberMigrationCompleteHeader, 'Migration Complete'),
      bodyText: text(
        EConfigurableText.LegacyMemberMigrationCompleteSubheader,
        'Visit the more menu to migrate additional accounts',
      ),
      image: images[LegacyMemberMigrationComplete].uri ? images[LegacyMemberMigrationComplete] : images[BrandLogo],
      onClose: () => handleCloseWizard(),
    });
}
