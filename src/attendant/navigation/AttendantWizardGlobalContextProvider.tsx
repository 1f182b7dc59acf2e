import type { PropsWithChildren } from 'react';
import { useMigrationContextAttendantApp } from '@/attendant/acting-for/MigrationContextAttendantApp';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { CustomerCreationProvider } from '@/attendant/new-customer/creation/CustomerCreationProvider';
import { AttendantWizardProvider } from '@/attendant/wizard/AttendantWizardProvider';
import { GetWashAttendantWizardProvider } from '@/attendant/wizard/GetWashAttendantWizardProvider';
import { MigrationProvider } from '@/features/legacy-migration/MigrationProvider';
import { WashWalletProviderGlobal } from '@/features/wash-wallet/WashWalletProviderGlobal';
import { combineComponents } from '@/ui';

/** What staff sell, and to whom. */
export const AttendantWizardGlobalContextProvider = combineComponents(
  AttendantWizardMigrationProviders,
  WashWalletProviderGlobal,
  GetWashAttendantWizardProvider,
  AttendantWizardProvider,
  CustomerCreationProvider,
);

function AttendantWizardMigrationProviders({ children }: PropsWithChildren) {
  const { migratedPlanData, setMigratedPlanData } = useMigrationContextAttendantApp();
  const { served } = useServed();
  return (
    <MigrationProvider
      migratedPlanData={migratedPlanData}
      setMigratedPlanData={setMigratedPlanData}
      owner={served.sale}
    >
      {children}
    </MigrationProvider>
  );
}
