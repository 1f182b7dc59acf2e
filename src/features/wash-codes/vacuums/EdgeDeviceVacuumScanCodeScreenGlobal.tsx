import { useState } from 'react';
import { EkLoadingScreen } from '@/core';
import { useRouteParams } from '@/features/navigation/useRouteParams';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import type { CodeScreenParams } from '@/features/wash-checkout/CodeScreenParams';
import { useKeepCode } from '@/features/wash-codes/useKeepCode';
import { EVacuumScanCodeScreen } from './EVacuumScanCodeScreen';
import { LoadingVacuumScreen } from './LoadingVacuumScreen';
import { ScanCodeScreen } from './ScanCodeScreen';
import { type EdgeDevice, useGetCurrentLocationEdgeDevice } from './useGetCurrentLocationEdgeDevice';
import { VacuumStartedScreen, type VacuumStartedScreenProps } from './VacuumStartedScreen';

type VacuumActions = Omit<VacuumStartedScreenProps, 'code'>;

/** For vacuums that start when their own code is scanned. */
export function EdgeDeviceVacuumScanCodeScreenGlobal(actions: VacuumActions) {
  const { code } = useRouteParams<Pick<CodeScreenParams, 'code'>>();
  const { edgeDevices, isError, retry } = useGetCurrentLocationEdgeDevice();
  useKeepCode();

  if (!edgeDevices) return isError ? <SomethingWentWrongScreen retry={retry} /> : <EkLoadingScreen />;
  if (!code) return null;
  // The next code comes to the same route, and starts its own vacuum.
  return <VacuumSteps key={code.external_id__c} {...actions} code={code} edgeDevices={edgeDevices} />;
}

function VacuumSteps({ edgeDevices, ...props }: VacuumStartedScreenProps & { edgeDevices: EdgeDevice[] }) {
  const [screen, setScreen] = useState(EVacuumScanCodeScreen.SCAN_CODE);

  switch (screen) {
    case EVacuumScanCodeScreen.SCAN_CODE:
      return <ScanCodeScreen code={props.code} edgeDevices={edgeDevices} setScreen={setScreen} />;
    case EVacuumScanCodeScreen.LOADING:
      return <LoadingVacuumScreen />;
    case EVacuumScanCodeScreen.VACUUM_STARTED:
      return <VacuumStartedScreen {...props} />;
  }
}
