import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { RealTimeOfferBadge } from '@/attendant/sessions/plan-offers/RealTimeOfferBadge';
import { RealTimeOfferModal } from '@/attendant/sessions/plan-offers/RealTimeOfferModal';
import { usePlanRefusalText } from '@/attendant/sessions/plan-offers/usePlanRefusalText';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { ESessionRealTimeOfferStatusId } from '@/common';
import { useOnChange, useOwnedState } from '@/core';

/** What the platform would sell to the customer of the selected car. Until they have answered, it opens by itself. */
export function SessionOffer() {
  const {
    selectedTunnelSession: session,
    realTimeOffer: offer,
    fetchingRealTimeOffer,
    acceptingRealTimeOfferLoading,
    decliningRealTimeOfferLoading,
    handleAcceptRealTimeOffer,
    handleDeclineRealTimeOffer,
    showRealTimeOfferBadge,
  } = useTunnelSessionsContext();
  const { impersonationComplete } = useUserContextAttendantApp();
  const refusal = usePlanRefusalText();
  const navigation = useAttendantWizardNavigation();
  const remember = useStillServed('customer');
  const [isOpen, setIsOpen] = useOwnedState(session?.sessionData.id, false);

  useOnChange(() => {
    const isNew = offer?.offer_status_id === ESessionRealTimeOfferStatusId.NotPresentedNoCustomerInteraction;
    if (session && isNew) setIsOpen(true);
  }, [offer, session]);

  return (
    <>
      {showRealTimeOfferBadge && (
        <RealTimeOfferBadge
          loading={fetchingRealTimeOffer}
          positionConfig={{ position: 'absolute', positionLocation: { location: 'top-right', spacing: 0 } }}
          onPress={() => setIsOpen(true)}
        />
      )}
      <RealTimeOfferModal
        // Whether they may accept it is known with the customer.
        visible={isOpen && impersonationComplete}
        offer={offer}
        acceptingOfferLoading={acceptingRealTimeOfferLoading}
        decliningOfferLoading={decliningRealTimeOfferLoading}
        isUserBlocked={!!refusal}
        blockedUserHelperText={refusal}
        onAccept={async () => {
          const isStillServed = remember();
          await handleAcceptRealTimeOffer();
          if (isStillServed()) navigation.navigate(EAttendantWizardScreens.SelectPlan);
          setIsOpen(false);
        }}
        onDecline={async () => {
          await handleDeclineRealTimeOffer();
          setIsOpen(false);
        }}
      />
    </>
  );
}
