import { combineComponentsWithPerformanceLogging } from '@/ui';
import { GetWashWashWizardProvider } from './GetWashWashWizardProvider';
import { WashWizardSessionProvider } from './WashWizardSessionProvider';

export const WashWizardProvider = combineComponentsWithPerformanceLogging(
  WashWizardSessionProvider,
  GetWashWashWizardProvider,
);
