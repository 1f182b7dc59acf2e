import { useIsFocused } from '@react-navigation/native';
import { useModal, useOnChange, useToRef } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { MigrationAdditionalPlansDetected } from '@/customer/legacy-migration/complete/MigrationAdditionalPlansDetected';
import { MigrationMembershipLookupForm } from '@/customer/legacy-migration/lookup/MigrationMembershipLookupForm';
import { useCloseMigrationWizard } from '@/customer/legacy-migration/useCloseMigrationWizard';
import { useMigrationNavigationHelpers } from '@/customer/legacy-migration/useMigrationNavigationHelpers';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { DoYouHaveMigrationScreen } from './DoYouHaveMigrationScreen';

/** Where a migration begins. Whoever is held up by it on their way into the app is asked first. */
export function MigrationStartScreen() {
  const { migrationGuardComplete, additionalPlansImported } = useMigrationGlobalContextCustomerApp();
  const { isChargePerVehicleMulti } = useAccountData();
  const { navToScreen } = useMigrationNavigationHelpers();
  const { handleCloseWizard } = useCloseMigrationWizard();
  useCloseWhereNothingMigrates(handleCloseWizard);
  useExitOfLiveLookup(handleCloseWizard);

  if (migrationGuardComplete) {
    const hasMore = isChargePerVehicleMulti && additionalPlansImported.length > 0;
    return hasMore ? <MigrationAdditionalPlansDetected /> : <MigrationMembershipLookupForm />;
  }
  return (
    <DoYouHaveMigrationScreen
      confirm={() => navToScreen(EMigrationScreens.MembershipLookup)}
      reject={() => handleCloseWizard(true)}
    />
  );
}

function useCloseWhereNothingMigrates(close: () => unknown) {
  const { closestLocationByGeoLocation: site, loadingClosestLocationByGeoLocation } = useLocationContext();
  const { migrationGuardComplete } = useMigrationGlobalContextCustomerApp();
  const { showError } = useModal();
  const isPossible = loadingClosestLocationByGeoLocation || site?.allow_migrate_memberships;
  // This screen stays below the later steps. Where the customer has moved on, it closes nothing during a payment.
  const isFocused = useIsFocused();

  useOnChange(() => {
    if (!isFocused || isPossible) return;
    // Whoever is on their way into the app hasn't asked for this screen.
    if (migrationGuardComplete) {
      showError(site ? `${site.name} doesn't take over earlier plans.` : NO_LOCATION, 'Not possible here');
    }
    close();
  }, [isFocused, Boolean(isPossible)]);
}

const NO_LOCATION =
  'We need to know where you are to find your plan. Please let the app use your location, and try again.';

/** Whoever is held up by the migration gets into the app after a search at a site too. */
function useExitOfLiveLookup(close: () => unknown) {
  const { migrationGuardComplete } = useMigrationGlobalContextCustomerApp();
  const { setOnExit } = useMigrationContext();
  const latestClose = useToRef(close);

  useOnChange(() => setOnExit(migrationGuardComplete ? undefined : () => latestClose.current()), []);
}
