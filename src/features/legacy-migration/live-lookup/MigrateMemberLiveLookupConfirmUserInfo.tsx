import type { PropsWithChildren } from 'react';
import { MigrationLayoutContent } from '@/features/legacy-migration/layout/MigrationLayoutContent';
import { MigrationLayoutFooter } from '@/features/legacy-migration/layout/MigrationLayoutFooter';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';
import { ZudCard, ZudContainer, ZudLabelValue } from '@/ui';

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
      <ZudContainer flexGrow={1}>
        <MigrationLayoutContent>
          <ZudCard padding={4}>
            <ZudLabelValue label={label} value={licensePlateNumberValue ? plate : rfidValue} />
          </ZudCard>
          {children}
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
