import { useState } from 'react';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ZudModal } from '@/ui';
import { CorrectCustomerProvider, type CustomerChoice } from './customer/CorrectCustomerProvider';
import { EditCustomerDetails } from './EditCustomerDetails';
import { CORRECTION_VIEWS, EEditCustomerDetailsView } from './EEditCustomerDetailsView';
import { useAddVehicleActionsCorrectSessionModal } from './vehicle/useAddVehicleActionsCorrectSessionModal';

interface EditCustomerDetailsModalProps {
  tunnelSession: TunnelSession;
  visible: boolean;
  onCancel: () => void;
}

/** Puts another customer or another vehicle into a car's visit. Each time that it opens it starts afresh. */
export function EditCustomerDetailsModal({ visible, ...correction }: EditCustomerDetailsModalProps) {
  return visible && <Correction {...correction} />;
}

function Correction({ tunnelSession, onCancel }: Omit<EditCustomerDetailsModalProps, 'visible'>) {
  const [currentView, setCurrentView] = useState(EEditCustomerDetailsView.CorrectCustomer);
  const { title, back } = CORRECTION_VIEWS[currentView];
  // Not in the dialog: after a screen that was opened over it, its content is made anew, and its step needs the choice.
  const [choice, setChoice] = useState<CustomerChoice>({ hideGuestVehicle: false });
  // A dialog stands outside the screen that knows the sessions.
  const { addVehicleLicensePlateOnly } = useAddVehicleActionsCorrectSessionModal(tunnelSession.sessionData.id);
  const { refreshTunnelSession } = useTunnelSessionsContext();

  /** Staff go on with the car, so the screen behind has to know whose it is now. */
  const finish = async () => {
    await refreshTunnelSession(tunnelSession.sessionData.id).catch(() => {
      // Reported by the request. The list hears of the change anyway.
    });
    onCancel();
  };

  return (
    <ZudModal
      visible
      width="large"
      header={{
        titleText: title,
        onClose: onCancel,
        onGoBack: () => (back === undefined ? onCancel() : setCurrentView(back)),
      }}
      bottomSheetConfig={{ showBottomSheetOnMobile: true, showHandle: false, enablePanDownToClose: false }}
      scrolls={false}
      padding={4}
    >
      <CorrectCustomerProvider choice={choice} setChoice={setChoice}>
        <EditCustomerDetails
          tunnelSession={tunnelSession}
          currentView={currentView}
          setCurrentView={setCurrentView}
          onTransactionFinished={finish}
          addVehicleLicensePlateOnly={addVehicleLicensePlateOnly}
        />
      </CorrectCustomerProvider>
    </ZudModal>
  );
}
