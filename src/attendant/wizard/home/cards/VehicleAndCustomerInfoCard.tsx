import { type ReactNode, useState } from 'react';
import type { WashHistoryEntry } from '@/attendant/sessions/MemberData';
import { AmShareAppQrCodeModal } from '@/attendant/shell/sharing/AmShareAppQrCodeModal';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { ZudCard, ZudNoteCard } from '@/ui';
import { CustomerInformationCardBody, type CustomerInformationCardBodyProps } from './CustomerInformationCardBody';
import type { CustomerDetailsConfig } from './getCustomerDetailsConfig';
import { VehicleDetailsCardBody, type VehicleDetailsCardBodyProps } from './VehicleDetailsCardBody';
import { VehicleDetailsCardHeader } from './VehicleDetailsCardHeader';
import { WashHistoryModal } from './WashHistoryModal';

export interface VehicleAndCustomerInfoCardProps {
  headerConfig: CustomerDetailsConfig & {
    rightPillConfig?: { pillTextRight?: string; handleOpenStatusModal: () => void };
  };
  bodyConfig: VehicleDetailsCardBodyProps;
  getCustomerInformationConfig: (handleOpenWashHistoryModal: () => void) => CustomerInformationCardBodyProps;
  getWashHistoryData: () => Promise<WashHistoryEntry[]> | undefined;
  /** Stands in place of the car as long as nobody knows which one it is. */
  vehicleNote?: ReactNode;
  /** Names customer and car: with others the washes are asked for anew. */
  washHistoryOwner: string;
}

/** Who is at the lane, and in which car. */
export function VehicleAndCustomerInfoCard({
  headerConfig,
  bodyConfig,
  getCustomerInformationConfig,
  getWashHistoryData,
  washHistoryOwner,
  vehicleNote,
}: VehicleAndCustomerInfoCardProps) {
  const text = useConfigurableText();
  const [showsHistory, setShowsHistory] = useState(false);
  const [showsAppCode, setShowsAppCode] = useState(false);
  const customer = getCustomerInformationConfig(() => setShowsHistory(true));

  return (
    <>
      {vehicleNote || (
        <ZudCard overflow="hidden">
          <VehicleDetailsCardHeader {...headerConfig} />
          <VehicleDetailsCardBody {...bodyConfig} />
        </ZudCard>
      )}
      <ZudCard overflow="hidden">
        <VehicleDetailsCardHeader
          textLeft={text(EConfigurableText.AmCustomerInformationCardHeader, 'Customer Information')}
          backgroundColor={headerConfig.backgroundColor}
        />
        <CustomerInformationCardBody {...customer} />
      </ZudCard>
      {!customer.hasAppActivity && (
        <ZudNoteCard
          colorType="info-blue"
          icon="information-outline"
          body={text(
            EConfigurableText.NoAppDownloadMessage,
            'Customer has not downloaded the app/completed their profile.',
            'mayBeEmpty',
          )}
          callToAction={{
            message: text(EConfigurableText.NoAppDownloadShowCodeButton, 'Show App QR Code'),
            action: () => setShowsAppCode(true),
          }}
        />
      )}
      <WashHistoryModal
        key={washHistoryOwner}
        visible={showsHistory}
        onClose={() => setShowsHistory(false)}
        getWashHistoryData={getWashHistoryData}
      />
      <AmShareAppQrCodeModal visible={showsAppCode} onClose={() => setShowsAppCode(false)} />
    </>
  );
}
