import { useState } from 'react';
import { generateLast30DaysAsSelectOptions, startOfDayLocal } from '@/common';
import { useGetDeviceType, ZudContainer, ZudSelectInput } from '@/ui';
import { ALL_ATTENDANTS, type ScorecardFilter, useGetScorecardAttendants } from './scoreCardRequests';

interface ScorecardFiltersProps {
  filter: ScorecardFilter;
  onChange: (filter: ScorecardFilter) => void;
}

export function ScorecardFilters({ filter, onChange }: ScorecardFiltersProps) {
  const { isTablet } = useGetDeviceType();
  const { attendants, isError } = useGetScorecardAttendants();
  // Made anew whenever the screen opens: tablets stay on for days.
  const [days] = useState(generateLast30DaysAsSelectOptions);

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
