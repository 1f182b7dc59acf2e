import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useBrandingContext } from '@/core';
import { ZudText } from '@/ui';

/** Leads to whoever has the e-mail address already: it may well be the customer who stands there. */
export function LookUpUser({ email }: { email: string }) {
  const isOffered = useBrandingContext().attendantModeConfiguration?.show_lookup_user;
  const navigation = useAttendantWizardNavigation();
  const lookUp = () =>
    navigation.navigate(EAttendantWizardScreens.MemberLookup, { memberEmail: email.trim(), fromAttendantWizard: true });

  return (
    isOffered && (
      <ZudText.BodySm fontWeight="bold" color="error" role="link" onPress={lookUp}>
        Look up user?
      </ZudText.BodySm>
    )
  );
}
