import { useRoute } from '@react-navigation/native';
import { useRemoveVehicleAttendantApp } from '@/attendant/acting-for/useRemoveVehicleAttendantApp';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { CloseToHomeButton } from '@/attendant/routes/headerButtons';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { isInteriorSession } from '@/attendant/sessions/sessionKinds';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useShowAutomatedVehicleDetection } from '@/attendant/sessions/useShowAutomatedVehicleDetection';
import { TEST_IDS, useModal } from '@/core';
import { HeaderButton } from '@/ui';

const CANCEL_TRANSACTION_HEADER = 'Cancel transaction?';
const CANCEL_TRANSACTION_TEXT = 'Please confirm that you would like to cancel this transaction.';

/** Ends what is being sold and leads to where the next car is chosen. */
export function WizardHomeButton({ leadsToInterior }: { leadsToInterior: 'always' | 'never' | 'byCar' }) {
  const { selectedTunnelSession, setSelectedTunnelSessionId } = useTunnelSessionsContext();
  const { removeSkippedVehicleInStorage } = useRemoveVehicleAttendantApp();
  const hasBoards = useShowAutomatedVehicleDetection();
  const navigation = useAttendantWizardNavigation();

  const isInterior = { always: true, never: false, byCar: isInteriorSession(selectedTunnelSession) }[leadsToInterior];

  return (
    <GoHomeButton
      onPress={() => {
        removeSkippedVehicleInStorage().catch(() => {
          // Reported by the request. The car then stays on the account, where it can be removed by hand.
        });
        setSelectedTunnelSessionId(undefined);
        const { InteriorServices, AutomatedVehicleDetection, InteriorHome, Home } = EAttendantWizardScreens;
        if (hasBoards && selectedTunnelSession) {
          navigation.navigate(isInterior ? InteriorServices : AutomatedVehicleDetection);
        } else navigation.navigate(isInterior ? InteriorHome : Home);
      }}
    />
  );
}

/** On the wizard's first screen: leaves the car that is served, or the wizard. */
export function HomeScreenButton() {
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const hasBoards = useShowAutomatedVehicleDetection();
  return hasBoards && selectedTunnelSession ? <WizardHomeButton leadsToInterior="never" /> : <CloseToHomeButton />;
}

/** Leaves a code without ending the sale. */
export function KeepContextHomeButton() {
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const hasBoards = useShowAutomatedVehicleDetection();
  const navigation = useAttendantWizardNavigation();

  return (
    <GoHomeButton
      onPress={() =>
        hasBoards && selectedTunnelSession
          ? navigation.navigate(EAttendantWizardScreens.AutomatedVehicleDetection)
          : navigation.navigate(EAttendantWizardScreens.Home, { preserveContext: true })
      }
    />
  );
}

/** The lookup is opened from two places, and leads back to its own. */
export function LookupHomeButton() {
  const params: { fromAttendantWizard?: boolean } = useRoute().params ?? {};
  const navigation = useAttendantWizardNavigation();

  return (
    <GoHomeButton
      onPress={() =>
        params.fromAttendantWizard
          ? navigation.navigate(EAttendantWizardScreens.Home)
          : navigation.navigate(EAttendantAppScreen.Home)
      }
    />
  );
}

/** Goes back to looking for a customer. What was begun for this one is lost, so it asks first. */
export function CancelTransactionButton() {
  const { hideBackButton }: { hideBackButton?: boolean } = useRoute().params ?? {};
  const { confirm } = useModal();
  const navigation = useAttendantWizardNavigation();
  if (hideBackButton) return null;

  return (
    <HeaderButton
      icon="arrow-left"
      label="Back"
      onPress={() =>
        confirm({
          headerText: CANCEL_TRANSACTION_HEADER,
          message: CANCEL_TRANSACTION_TEXT,
          onConfirm: () =>
            navigation.navigate(EAttendantWizardScreens.MemberLookup, { memberEmail: '', fromAttendantWizard: true }),
        })
      }
    />
  );
}

function GoHomeButton({ onPress }: { onPress: () => void }) {
  return (
    <HeaderButton
      testID={TEST_IDS.Navigation_IconButton_GoHomeHeaderRight}
      icon="home"
      label="Home"
      onPress={onPress}
    />
  );
}
