import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { Bar, CircleComplete, CircleText } from '@/ui';

/** How far people have come who pay for the users that they add. */
export function AcountSharingWizardSteps({ step }: { step: 1 | 2 }) {
  const isPaying = step === 2;
  return (
    <View testID={TEST_IDS.AccountSharingWizardSteps_View_Ancestor} style={styles.steps}>
      {isPaying ? (
        <CircleComplete testID={TEST_IDS.AccountSharingWizardSteps_CircleComplete} active label="invite users" />
      ) : (
        <CircleText
          testID={TEST_IDS.AccountSharingWizardSteps_CircleText_StepOne}
          active
          insideText="1"
          label="invite users"
        />
      )}
      <Bar testID={TEST_IDS.AccountSharingWizardSteps_Bar} active={isPaying} numberOfNodes={2} />
      <CircleText
        testID={TEST_IDS.AccountSharingWizardSteps_CircleText_StepTwo}
        active={isPaying}
        insideText="2"
        label="payment"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The labels hang below the circles.
  steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingTop: 16, paddingBottom: 32 },
});
