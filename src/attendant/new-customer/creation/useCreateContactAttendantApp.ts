import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useTunnelSessionsContext } from '@/attendant/sessions/TunnelSessionsContext';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { EContactSourceId } from '@/common';
import { askAgainIfLost, useAttendantModeApi, useTunnelSessionCorrectionApi } from '@/core';
import type { NewCustomer } from './NewCustomer';

/** Notes the phone number of somebody who wants no account. They go on as the guest. */
export function useCreateContactAttendantApp() {
  const { post } = useAttendantModeApi();
  const { post: correct } = useTunnelSessionCorrectionApi();
  const { selectedTunnelSession } = useTunnelSessionsContext();
  const { setCheckoutStatus } = useAttendantWizardContext();
  const remember = useStillServed('signup');

  return async ({ name, phoneNumber, receivePromotionTexts = true }: NewCustomer) => {
    const isStillServed = remember();
    const { licensePlateState, licensePlateNumber } = selectedTunnelSession?.vehicleData ?? {};
    const update = {
      additive: {
        sourceId: EContactSourceId.ManualUpload,
        name,
        phoneNumberPrimary: { phoneNumber, isVerified: false },
        vehicles: licensePlateNumber
          ? [{ licensePlate: { state: licensePlateState || undefined, number: licensePlateNumber } }]
          : undefined,
        requireSmsVerification: true,
        receiveAccountTexts: true,
        receiveAccountEmails: false,
        receivePromotionEmails: false,
        receivePromotionTexts,
      },
    };

    // A phone number has one contact, however often it's noted.
    await askAgainIfLost(async () => {
      const { valid } = await post<{ valid: boolean }>('prepare-contact-update', update);
      if (!valid) return;
      const { contactId } = await post<{ contactId: string | number }>('execute-contact-update', update);
      const tunnelSessionId = selectedTunnelSession?.sessionData.id;
      if (tunnelSessionId) await correct('link-session-to-contact', { tunnelSessionId, contactId });
    });
    if (isStillServed()) setCheckoutStatus(ECheckoutStatus.Contact);
    return isStillServed();
  };
}
