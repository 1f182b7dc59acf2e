import { useState } from 'react';
import { useExteriorSessionsContext } from '@/attendant/sessions/lists/ExteriorSessionsContext';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useBrandingContext } from '@/core';
import { ZudContainer, ZudTab, ZudTabPanel, ZudTabPanels, ZudTabs } from '@/ui';
import { AutomatedVehicleDetectionScreenBase } from './AutomatedVehicleDetectionScreenBase';
import { COMPLETED_ROWS, getActiveRows } from './rows/exteriorRows';

export function AutomatedVehicleDetectionScreen() {
  const [tab, setTab] = useState<'Active' | 'Completed'>('Active');

  return (
    <ZudContainer flex={1}>
      <ZudTabs selectedTabValue={tab} selectedColor="primary" onChange={setTab}>
        <ZudTab label="ACTIVE" value="Active" />
        <ZudTab label="COMPLETED" value="Completed" />
      </ZudTabs>
      <ZudTabPanels selectedTabValue={tab}>
        <ZudTabPanel value="Active">
          <AutomatedVehicleDetectionActiveScreen />
        </ZudTabPanel>
        <ZudTabPanel value="Completed">
          <AutomatedVehicleDetectionCompletedScreen />
        </ZudTabPanel>
      </ZudTabPanels>
    </ZudContainer>
  );
}

function AutomatedVehicleDetectionActiveScreen() {
  const { attendantModeConfiguration } = useBrandingContext();
  const { activeExteriorSessions } = useExteriorSessionsContext();
  const { initialLoadingState, categories, refreshActiveExteriorSessions } = useTunnelSessionsContext();

  return (
    <AutomatedVehicleDetectionScreenBase
      tunnelSessions={activeExteriorSessions}
      rows={getActiveRows(!!attendantModeConfiguration?.show_on_site_tunnel_sessions_at_pre_gate)}
      loading={initialLoadingState?.initialExteriorNotCompleteLoading}
      hasFailed={categories.activeExterior.hasFailed}
      refreshSessions={refreshActiveExteriorSessions}
    />
  );
}

function AutomatedVehicleDetectionCompletedScreen() {
  const { completedExteriorSessions } = useExteriorSessionsContext();
  const { initialLoadingState, categories, refreshCompleteExteriorSessions } = useTunnelSessionsContext();

  return (
    <AutomatedVehicleDetectionScreenBase
      tunnelSessions={completedExteriorSessions}
      rows={COMPLETED_ROWS}
      layoutType="grid"
      loading={initialLoadingState?.initialExteriorCompleteLoading}
      hasFailed={categories.completeExterior.hasFailed}
      refreshSessions={refreshCompleteExteriorSessions}
      allowCapture={false}
    />
  );
}
