import { MigrationLayoutContent } from '@/features/legacy-migration/layout/MigrationLayoutContent';
import { MigrationLayoutFooter } from '@/features/legacy-migration/layout/MigrationLayoutFooter';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import { ZudCard, ZudContainer, ZudLabelValue } from '@/ui';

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
    <ZudContainer flexGrow={1}>
      <ZudContainer flexGrow={1}>
        <MigrationLayoutContent>
          <ZudCard padding={4}>
            <ZudLabelValue label={label} value={licensePlateNumberValue ? plate : rfidValue} />
          </ZudCard>
        </MigrationLayoutContent>
      </ZudContainer>
      <MigrationLayoutFooter
        confirmButton={{
          label: `${label} is correct`,
          hide: preventInfoIsCorrectOption,
          onPress: onPressInfoIsCorrect,
        }}
        denyButton={{ label: tryAgainButtonLabel || 'Not right? Try a different search', onPress: onGoBack }}
      />
    </ZudContainer>
  );
}
