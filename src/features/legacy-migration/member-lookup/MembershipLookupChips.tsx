import { useWatch } from 'react-hook-form';
import type { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { useGetDeviceType, ZudButtonWide, ZudContainer } from '@/ui';
import type { SetFormValue } from './SetFormValue';

export interface MemberLookupChip {
  name: EMemberLookupType;
  label: string;
}

interface MembershipLookupChipsProps {
  searchOptions: MemberLookupChip[];
  onChange: SetFormValue;
}

/** Ways to look for a member, of which one is chosen. */
export function MembershipLookupChips({ searchOptions, onChange }: MembershipLookupChipsProps) {
  const { isTablet } = useGetDeviceType();
  const type: unknown = useWatch({ name: 'type' });

  return (
    <ZudContainer flexDirection="row" flexWrap="wrap" justifyContent="center" gap={2}>
      {searchOptions.map(({ name, label }) => {
        const isSelected = name === type;
        return (
          <ZudContainer key={name}>
            <ZudButtonWide
              label={label}
              size={isTablet ? 'md' : 'sm'}
              buttonType={isSelected ? 'filled' : 'outlined'}
              colorType={isSelected ? 'accent' : 'primary'}
              selected={isSelected}
              onPress={() => onChange('type', name)}
            />
          </ZudContainer>
        );
      })}
    </ZudContainer>
  );
}
