import type { PropsWithChildren } from 'react';
import type { SearchedPlanParams } from '@/features/navigation/MigrationParamList';
import { ZudActionButtonFooter, ZudCard, ZudContainer, ZudLabelValue } from '@/ui';

type ConfirmUserInfoProps = PropsWithChildren<
  SearchedPlanParams & {
    label: string;
    onPressInfoIsCorrect: () => void;
    onGoBack: () => void;
    tryAgainButtonLabel?: string;
    /** Leaves no way but back. */
    preventInfoIsCorrectOption?: boolean;
  }
>;

/** Shows what was looked for, before it is looked for at a site. The children stand below it. */
export function MigrateMemberLiveLookupConfirmUserInfo({
  label,
  licensePlateNumberValue,
  licensePlateStateValue,
  rfidValue,
  onPressInfoIsCorrect,
  onGoBack,
  tryAgainButtonLabel,
  preventInfoIsCorrectOption,
  children,
}: ConfirmUserInfoProps) {
  const plate = [licensePlateStateValue, licensePlateNumberValue].filter(Boolean).join(' ');

  return (
    <ZudContainer flexGrow={1}>
      <ZudContainer flexGrow={1} padding={4} gap={4}>
        <ZudCard padding={4}>
          <ZudLabelValue label={label} value={licensePlateNumberValue ? plate : rfidValue} />
        </ZudCard>
        {children}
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
    </ZudContainer>
  );
}
