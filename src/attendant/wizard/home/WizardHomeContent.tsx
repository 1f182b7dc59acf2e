import type { ComponentType, ReactNode } from 'react';
import { EditCustomerDetailsModal } from '@/attendant/corrections/EditCustomerDetailsModal';
import { FixLicensePlateModal } from '@/attendant/corrections/FixLicensePlateModal';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { RedeemWashBookAfterPurchaseModal } from '@/attendant/sessions/washes/RedeemWashBookAfterPurchaseModal';
import type { WashStatus } from '@/attendant/sessions/washes/washStatus';
import { CurrentWashCard } from '@/attendant/wizard/current-wash/CurrentWashCard';
import { useOnChange, useOwnedState } from '@/core';
import { ZudLoadingIndicator, ZudScrollContainer } from '@/ui';
import { HomeButtonContent } from './buttons/HomeButtonContent';
import { SessionButtonContent } from './buttons/SessionButtonContent';
import { VehicleDetailsCard } from './cards/VehicleDetailsCard';
import { VehicleDetailsLayout } from './cards/VehicleDetailsLayout';
import { useWizardHomeRoute } from './useWizardHomeRoute';

interface WizardHomeContentProps {
  isInteriorSession?: boolean;
  /** What the selected car has got, of the kind that this home is about. */
  wash: { washTypeName?: string; addOns?: string[]; washStatus?: WashStatus };
  activityId?: string | null;
  getStatusLabel: (session: TunnelSession) => string | undefined;
  StatusModal: ComponentType<{ visible: boolean; onClose: () => void; selectedTunnelSession: TunnelSession }>;
  /** Stands above the cards. */
  top?: ReactNode;
}

type Dialog = 'customer' | 'status' | 'plate' | 'redeem';

/** The selected car, its customer, and what can be done for them; without one, what staff can do for anybody. */
export function WizardHomeContent({
  isInteriorSession = false,
  wash: { washTypeName, addOns, washStatus },
  activityId,
  getStatusLabel,
  StatusModal,
  top,
}: WizardHomeContentProps) {
  const {
    selectedTunnelSession: session,
    isSelectedSessionAwaited,
    selectedMemberData,
    paymentMethod,
    loadingMemberData,
  } = useTunnelSessionsContext();
  // With the car its dialogs go.
  const [open, setOpen] = useOwnedState<Dialog | undefined>(session?.sessionData.id, undefined);
  const close = () => setOpen(undefined);

  return (
    <>
      <ZudScrollContainer>
        <VehicleDetailsLayout>
          {top}
          {session && washTypeName && washStatus && (
            <CurrentWashCard {...{ washTypeName, addOns, washStatus, activityId }} />
          )}
          {session && (
            <VehicleDetailsCard
              tunnelSession={session}
              activityId={activityId}
              memberData={selectedMemberData}
              getStatusLabel={() => getStatusLabel(session)}
              onEditCustomerPress={() => setOpen('customer')}
              onEditStatusPress={() => setOpen('status')}
              onEditLicensePlatePress={() => setOpen('plate')}
              defaultPaymentMethod={paymentMethod}
              loading={loadingMemberData}
            />
          )}
          {isSelectedSessionAwaited ? (
            <ZudLoadingIndicator />
          ) : session ? (
            <SessionButtonContent key={session.sessionData.id} isInteriorSession={isInteriorSession} />
          ) : (
            <HomeButtonContent />
          )}
        </VehicleDetailsLayout>
      </ZudScrollContainer>
      {session && <EditCustomerDetailsModal tunnelSession={session} visible={open === 'customer'} onCancel={close} />}
      {session && open === 'status' && <StatusModal visible onClose={close} selectedTunnelSession={session} />}
      {open === 'plate' && <FixLicensePlateModal visible onClose={close} />}
      <RedeemPrompt visible={open === 'redeem'} onOpen={() => setOpen('redeem')} onClose={close} />
    </>
  );
}

/** Whoever has just bought a wash book can use it for the car that stands there. */
function RedeemPrompt({ visible, onOpen, onClose }: { visible: boolean; onOpen: () => void; onClose: () => void }) {
  const { params, forget } = useWizardHomeRoute();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const navigation = useAttendantAppNavigation();
  const id = selectedTunnelSession?.sessionData.id;

  useOnChange(() => {
    if (!params.promptRedeemWashBookAfterPurchase || !id) return;
    forget('promptRedeemWashBookAfterPurchase');
    onOpen();
  }, [params.promptRedeemWashBookAfterPurchase, id]);

  return (
    <RedeemWashBookAfterPurchaseModal
      visible={visible}
      onClose={onClose}
      onConfirm={() => {
        onClose();
        navigation.navigate(EAttendantAppScreen.ScanCodeScreen, { tunnelSessionId: id });
      }}
    />
  );
}
