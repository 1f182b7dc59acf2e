import { ZudButton } from '@/ui';

export function SkipAddVehicle({ onSkip, disabled }: { onSkip: () => void; disabled?: boolean }) {
  return <ZudButton buttonType="text" fullWidth label="Skip" disabled={disabled} onPress={onSkip} />;
}
