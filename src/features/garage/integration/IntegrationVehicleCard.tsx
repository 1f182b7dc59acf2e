import { useRef, useState } from 'react';
import { EConfigurableText, EIntegrationStrategy } from '@/common';
import { useConfigurableText, useImpersonationModeHelpers, useIntegrationContext, type VehicleRecord } from '@/core';
import { useCurrentLocationIntegration } from '@/features/locations/useCurrentLocationIntegration';
import { useGetIntegrationVehicleInfo } from '@/features/vehicle-capture/rfid/useGetIntegrationVehicleInfo';
import { useRfidIntegration } from '@/features/vehicle-capture/rfid/useRfidIntegration';
import { useIsFocusedEffect } from '@/ui';
import { formatLicensePlate } from './formatLicensePlate';
import { InfoModal } from './InfoModal';
import { IntegrationCard, type StatusIcon } from './IntegrationCard';

interface IntegrationVehicleCardProps {
  vehicle?: VehicleRecord;
  navToCaptureRFID: () => void;
}

/** Whether the point of sale at this site knows the vehicle: by its tag, or else by its plate. */
export function IntegrationVehicleCard({ vehicle, navToCaptureRFID }: IntegrationVehicleCardProps) {
  const { legacyPosIntegrationId } = useCurrentLocationIntegration();
  const { activeIntegrationsById } = useIntegrationContext();
  const { rfidEnabled } = useRfidIntegration();
  const { isUserImpersonateMode } = useImpersonationModeHelpers();
  const text = useConfigurableText();
  const [isErrorOpen, setIsErrorOpen] = useState(false);
  const { integrationVehicleData, rfidNumber, rfidIntegrationInProgress, loading, fetchIntegrationVehicleData } =
    useGetIntegrationVehicleInfo(vehicle, legacyPosIntegrationId);

  const hasBeenLeft = useRef(false);
  // A tag may have been assigned meanwhile.
  useIsFocusedEffect(() => {
    if (hasBeenLeft.current) fetchIntegrationVehicleData();
    hasBeenLeft.current = true;
  });

  const strategy = legacyPosIntegrationId ? activeIntegrationsById[legacyPosIntegrationId]?.strategy : undefined;
  const hasStatus = strategy !== EIntegrationStrategy.ManuallyHandledInPos;
  const error = integrationVehicleData?.error;
  const card = {
    error,
    loading,
    integrationErrorModalVisible: isErrorOpen,
    setIntegrationErrorModalVisible: setIsErrorOpen,
  };

  if (rfidEnabled) {
    return (
      <IntegrationCard
        {...card}
        header={text(EConfigurableText.RfidTag, 'Rfid Tag')}
        headerAdditionalContent={!isUserImpersonateMode && <InfoModal />}
        statusIcon={hasStatus && rfidNumber ? (rfidIntegrationInProgress ? IN_PROGRESS : DONE) : undefined}
        info={rfidNumber || 'None Assigned'}
        primaryAction={{
          label: rfidNumber ? 'Change' : 'Assign',
          onPress: navToCaptureRFID,
          hide: !isUserImpersonateMode,
        }}
      />
    );
  }
  return (
    integrationVehicleData && (
      <IntegrationCard
        {...card}
        header="Membership Integration Status"
        statusIcon={hasStatus ? DONE : undefined}
        info={formatLicensePlate(vehicle?.license_plate_number, vehicle?.license_plate_state)}
      />
    )
  );
}

const IN_PROGRESS: StatusIcon = { name: 'clock-time-four', color: 'warning', label: 'In progress' };
const DONE: StatusIcon = { name: 'check-circle', color: 'success', label: 'Up to date' };
