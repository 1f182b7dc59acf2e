import { type PropsWithChildren, useState } from 'react';
import { EOtaStatus } from '@/common';
import { environment } from '@/core/environment/environment';
import { IsLoading } from '@/core/loading/IsLoading';
import { BuildUpdateRequiredScreen } from './BuildUpdateRequiredScreen';
import { ConfigurationContextProvider } from './ConfigurationContext';
import { EFeatureFlag } from './EFeatureFlag';
import type { MobileAppMetadata } from './getMetadata';
import { reloadApp } from './reloadApp';
import { StartUpScreen } from './StartUpScreen';
import type { AppStateRecord } from './useAppState';
import { useBuildCheck } from './useBuildCheck';
import { useDownloadUpdates } from './useDownloadUpdates';
import { useLogOtaStatus } from './useLogOtaStatus';

type ConfigurationGateProps = PropsWithChildren<{ app: AppStateRecord; metadata: MobileAppMetadata }>;

/** Lets the app through once its code is one that the server works with. */
export function ConfigurationGate({ app, metadata, children }: ConfigurationGateProps) {
  const hasFeatureFlag = (flag: EFeatureFlag) => metadata.flags.has(flag);
  const { updatesState, retryUpdates } = useDownloadUpdates(app.currentState);
  useLogOtaStatus(updatesState, hasFeatureFlag(EFeatureFlag.OtaLogStatus));
  const buildUpdateRequired = useBuildCheck(metadata.build?.minimum);

  const [wasOpen, setWasOpen] = useState(false);
  const isOpen = OPENS[updatesState.status]({ wasOpen, blocks: hasFeatureFlag(EFeatureFlag.OtaBlockOnFailure) });
  if (isOpen !== wasOpen && !buildUpdateRequired) setWasOpen(isOpen);

  if (buildUpdateRequired) return <BuildUpdateRequiredScreen />;
  if (!isOpen) return <UpdateScreen status={updatesState.status} onRetry={retryUpdates} />;
  return (
    <ConfigurationContextProvider value={{ app, metadata, hasFeatureFlag }}>{children}</ConfigurationContextProvider>
  );
}

/** Whether the app shows. One that is in use stays on screen while a new update is only looked for. */
const OPENS: Record<EOtaStatus, (gate: { wasOpen: boolean; blocks: boolean }) => boolean> = {
  [EOtaStatus.UpToDate]: () => true,
  [EOtaStatus.Checking]: ({ wasOpen }) => wasOpen,
  [EOtaStatus.Retrying]: ({ wasOpen }) => wasOpen,
  [EOtaStatus.Downloading]: () => false,
  [EOtaStatus.Reloading]: () => false,
  [EOtaStatus.Failed]: ({ blocks }) => !blocks,
  [EOtaStatus.Emergency]: ({ blocks }) => !blocks,
};

function UpdateScreen({ status, onRetry }: { status: EOtaStatus; onRetry: () => void }) {
  const { updateFailed, updateEmergency } = environment.screens;

  if (status === EOtaStatus.Failed) return <StartUpScreen {...updateFailed} onPress={onRetry} />;
  if (status === EOtaStatus.Emergency) return <StartUpScreen {...updateEmergency} onPress={reloadApp} />;
  return <IsLoading text={WAITING_TEXTS[status]} />;
}

const WAITING_TEXTS: Partial<Record<EOtaStatus, string>> = {
  [EOtaStatus.Retrying]: 'Checking for Updates',
  [EOtaStatus.Downloading]: 'Downloading Updates',
  [EOtaStatus.Reloading]: 'Loading Updates',
};
