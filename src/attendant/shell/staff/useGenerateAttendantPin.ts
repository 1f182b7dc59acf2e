import { useState } from 'react';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { EEndpointType } from '@/common';
import { useApi, useModal } from '@/core';

/** Has the server make a PIN for the staff member. */
export function useGenerateAttendantPin() {
  const { post } = useApi(EEndpointType.Attendant, 'pin-login');
  const { refreshAttendantContext } = useAttendantContext();
  const { showError } = useModal();
  const [loading, setLoading] = useState(false);
  const [pin, setPin] = useState<string>();

  const requestPin = async () => {
    const answer = await post<{ pin?: string } | undefined>('generate-pin', {});
    setPin(answer?.pin);
    if (answer?.pin) await refreshAttendantContext();
    return answer?.pin;
  };

  const generatePin = () => {
    setLoading(true);
    return requestPin()
      .catch(() => {
        // Reported by the request.
        showError('Failed to generate PIN. Please try again.');
        return undefined;
      })
      .finally(() => setLoading(false));
  };

  return { generatePin, loading, pin };
}
