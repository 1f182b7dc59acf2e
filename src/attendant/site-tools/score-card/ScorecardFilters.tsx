import { useState } from 'react';
import { generateLast30DaysAsSelectOptions, startOfDayLocal } from '@/common';
import { useGetDeviceType, ZudContainer, ZudSelectInput } from '@/ui';
import { ALL_ATTENDANTS, type ScorecardFilter, useGetScorecardAttendants } from './scoreCardRequests';

interface ScorecardFiltersProps extends ReturnType<typeof useScorecardChoices> {
  filter: ScorecardFilter;
  onChange: (filter: ScorecardFilter) => void;
}

/** For the whole screen: each of its tabs draws the filters anew. */
export function useScorecardChoices() {
  const { attendants, isError } = useGetScorecardAttendants();
  // Made anew whenever the screen opens: tablets stay on for days.
  const [days] = useState(generateLast30DaysAsSelectOptions);
  return { days, attendants, isError };
}

export function ScorecardFilters({ filter, onChange, days, attendants, isError }: ScorecardFiltersProps) {
  const { isTablet } = useGetDeviceType();

  return (
    <ZudContainer gap={4} columnsConfig={{ numColumns: isTablet ? 2 : 1 }}>
      <ZudSelectInput
        label="Date"
        iconRight={{ name: 'calendar' }}
        hideNullOption
        items={days}
        value={filter.selectedDate.toISOString()}
        onChange={day => day && onChange({ ...filter, selectedDate: startOfDayLocal(day) })}
      />
      <ZudSelectInput
        label="Attendant"
        hideNullOption
        disabled={isError}
        items={[
          { label: 'All Attendants', value: ALL_ATTENDANTS },
          ...attendants.map(({ attendantName, attendantExtId }) => ({ label: attendantName, value: attendantExtId })),
        ]}
        value={filter.attendantId}
        onChange={attendantId => attendantId && onChange({ ...filter, attendantId })}
      />
    </ZudContainer>
  );
}
