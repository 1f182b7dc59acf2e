import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import {
  CodeScanShadedOverlay,
  useSubmit,
  withForm,
  ZudButtonWide,
  ZudContainer,
  ZudFormScanCodeButton,
  ZudFormTextInput,
  ZudTabletSpacingContainer,
  ZudText,
} from '@/ui';
import { useWashBookBalanceAttendantApp } from './useWashBookBalanceAttendantApp';

interface BalanceForm {
  /** As it stands on the card. */
  washBookCode: string;
}

/** Finds what is left on a wash book by the number of its card. */
export const WashBookLookupBalanceScreen = withForm({}, () => {
  const { fetchBalance } = useWashBookBalanceAttendantApp();
  const navigation = useAttendantWizardNavigation();
  const submit = useSubmit<BalanceForm>({
    // A scanned number doesn't count as a change.
    checkIsDirty: false,
    submitFormAction: async ({ washBookCode }, { setError }) => {
      const balanceData = await fetchBalance(washBookCode.trim());
      if (balanceData)
        navigation.navigate(EAttendantWizardScreens.WashBooksBalanceDetails, { washBookCode, balanceData });
      else setError('washBookCode', { message: 'Wash book code not found' });
    },
  });

  return (
    <ZudTabletSpacingContainer padding={4} gap={4}>
      <ZudText.BodyMd fontWeight="bold" color="black" role="heading">
        Wash Book Card
      </ZudText.BodyMd>
      <ZudContainer flexDirection="row" alignItems="center" gap={2}>
        <ZudContainer flex={1}>
          <ZudFormTextInput
            name="washBookCode"
            label="Wash Book Card Number"
            autoCapitalize="characters"
            rules={{ required: true }}
          />
        </ZudContainer>
        <ZudFormScanCodeButton
          inputName="washBookCode"
          overlay={<CodeScanShadedOverlay header="Scan Wash Book" body="Position the barcode within the frame" />}
        />
      </ZudContainer>
      <ZudButtonWide label="Continue" buttonType="filled" colorType="accent" size="md" {...submit.button} />
    </ZudTabletSpacingContainer>
  );
});
