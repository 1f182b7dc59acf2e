import { combineComponentsWithPerformanceLogging } from '@/ui';
import { AcknowledgementAcceptanceGuard } from './AcknowledgementAcceptanceGuard';
import { AppEntryGuard } from './AppEntryGuard';
import { LogMiddleware } from './LogMiddleware';
import { MigrationGuard } from './MigrationGuard';
import { PlanSignUpGuard } from './PlanSignUpGuard';
import { SmsVerificationGuard } from './SmsVerificationGuard';
import { ThemeGuard } from './ThemeGuard';
import { VehicleVerificationGuard } from './VehicleVerificationGuard';

/**
 * What stands between signing in and the tabs, the first outermost. Whoever is stopped by one has not yet met those
 * after it; when it lets them pass, those start afresh.
 */
export const CustomerAppGlobalGuard = combineComponentsWithPerformanceLogging(
  AcknowledgementAcceptanceGuard,
  SmsVerificationGuard,
  LogMiddleware,
  MigrationGuard,
  PlanSignUpGuard,
  VehicleVerificationGuard,
  ThemeGuard,
  AppEntryGuard,
);
