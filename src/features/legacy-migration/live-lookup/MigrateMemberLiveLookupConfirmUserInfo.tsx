import type { SearchedPlanParams } from '@/features/navigation/MigrationParamList';
import { ZudActionButtonFooter, ZudCard, ZudContainer, ZudLabelValue } from '@/ui';

interface ConfirmUserInfoProps extends SearchedPlanParams {
  label: string;
  onPressInfoIsCorrect: () => void;
  onGoBack: () => void;
  tryAgainButtonLabel?: string;
  /** Leaves no way but back. */
  preventInfoIsCorrectOption?: boolean;
}

/** Shows what was looked for, before it is looked for at a site. */
export function MigrateMemberLiveLookupConfirmUserInfo({
  label,
  licensePlateNumberValue,
  licensePlateStateValue,
  rfidValue,
  onPressInfoIsCorrect,
  onGoBack,
  tryAgainButtonLabel,
  preventInfoIsCorrectOption,
}: ConfirmUserInfoProps) {
  const plate = [licensePlateStateValue, licensePlateNumberValue].filter(Boolean).join(' ');

  return (
    <>
      <ZudContainer padding={4}>
        <ZudCard padding={4}>
          <ZudLabelValue label={label} value={licensePlateNumberValue ? plate : rfidValue} />
        </ZudCard>
      </ZudContainer>
      <ZudActionButtonFooter
        actions={[
          {
            label: `${label} is correct`,
            mode: 'principal-action',
            hide: preventInfoIsCorrectOption,
            onPress: onPressInfoIsCorrect,
          },
          {
            label: tryAgainButtonLabel || 'Not right? Try a different search',
            mode: 'secondary-action-outlined',
            onPress: onGoBack,
          },
        ]}
      />
    </>
  );
}
