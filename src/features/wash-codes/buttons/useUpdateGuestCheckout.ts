import { useState } from 'react';
import { useAttendantModeApi } from '@/core';

export function useUpdateGuestCheckout() {
  const { post } = useAttendantModeApi();
  const [updatingGuestCheckout, setUpdatingGuestCheckout] = useState(false);

  return {
    updatingGuestCheckout,

    /** Notes the phone of a guest, ten digits, with their wash. */
    updateGuestCheckout: (userActivityId: string, phoneNumber: string) => {
      setUpdatingGuestCheckout(true);
      return post('update-guest-checkout', { userActivityId, phoneNumber }).finally(() =>
        setUpdatingGuestCheckout(false),
      );
    },
  };
}
