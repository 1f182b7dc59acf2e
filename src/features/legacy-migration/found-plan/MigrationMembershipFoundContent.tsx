import type { PropsWithChildren } from 'react';
import { MigrationLayoutContent } from '@/features/legacy-migration/layout/MigrationLayoutContent';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { MigrationMembershipFoundCard, type MigrationMembershipFoundCardProps } from './MigrationMembershipFoundCard';
import { MigrationPrepaidPlanInfo } from './MigrationPrepaidPlanInfo';
import { type FoundPlanSetup, useMigrationMembershipFoundDetails } from './useMigrationMembershipFoundDetails';

type MigrationMembershipFoundContentProps = Omit<FoundPlanSetup, 'plan'> &
  Omit<MigrationMembershipFoundCardProps, 'details' | 'licensePlateHelperText'> &
  PropsWithChildren<{ posPlan: PosPlan }>;

export function MigrationMembershipFoundContent({
  posPlan,
  isChargePerVehicleMulti,
  accountVehicles,
  licensePlateState,
  licensePlateNumber,
  ...card
}: MigrationMembershipFoundContentProps) {
  const { migrationMembershipFoundDetails, licensePlateHelperText, isPrepaidPlan, billingCycleAnchorDateString } =
    useMigrationMembershipFoundDetails({
      plan: posPlan,
      isChargePerVehicleMulti,
      accountVehicles,
      licensePlateState,
      licensePlateNumber,
    });

  return (
    <MigrationMembershipFoundContentLayout
      details={migrationMembershipFoundDetails}
      licensePlateHelperText={licensePlateHelperText}
      isPrepaidPlan={isPrepaidPlan}
      billingCycleAnchorDate={billingCycleAnchorDateString}
      {...card}
    />
  );
}

type MigrationMembershipFoundContentLayoutProps = PropsWithChildren<MigrationMembershipFoundCardProps> & {
  isPrepaidPlan: boolean;
  billingCycleAnchorDate: string;
};

export function MigrationMembershipFoundContentLayout({
  isPrepaidPlan,
  billingCycleAnchorDate,
  children,
  ...card
}: MigrationMembershipFoundContentLayoutProps) {
  return (
    <MigrationLayoutContent>
      {children}
      <MigrationMembershipFoundCard {...card} />
      {isPrepaidPlan && <MigrationPrepaidPlanInfo cancelDate={billingCycleAnchorDate} />}
    </MigrationLayoutContent>
  );
}
