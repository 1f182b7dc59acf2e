import { ZudLoadingIndicator, ZudModal, ZudNoteCard, ZudText } from '@/ui';

interface ReplenishStepProgressProps {
  billCount: number;
  onContinue: () => void;
}

/** Only staff can see when the machine has come to rest. */
export function ReplenishStepProgress({ billCount, onContinue }: ReplenishStepProgressProps) {
  return (
    <ZudModal
      visible
      width="large"
      padding={4}
      gap={6}
      header={{ titleText: 'Replenish Cash to Recyclers' }}
      onDismiss={onContinue}
      actionsConfig={{ actions: [{ label: 'Continue', mode: 'principal-action', onPress: onContinue }] }}
    >
      <ZudNoteCard
        colorType="primary"
        icon="information"
        header="Replenishment Process in Progress"
        body={`The machine is currently moving ${billCount} bills from the replenishment cassette to the recyclers. Please wait for the process to complete before continuing.`}
      />
      <ZudLoadingIndicator size="xl" />
      <ZudText.BodyMd color="text" align="center">
        Press Continue once the machine has finished replenishing the recyclers.
      </ZudText.BodyMd>
    </ZudModal>
  );
}
