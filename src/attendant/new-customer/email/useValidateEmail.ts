import { useAttendantModeApi, useFetchDataByKey } from '@/core';
import { EkFormValidation } from '@/ui';

/** Asks whether no account has an e-mail address yet, as soon as it is complete. */
export function useValidateEmail(email = '') {
  const { post } = useAttendantModeApi();
  const address = email.trim().toLowerCase();
  const isWellFormed = EkFormValidation.EMAIL_PATTERN.value.test(address);

  const { data, loading, isError, retry } = useFetchDataByKey(
    isWellFormed ? address : null,
    wanted => post<boolean>('validate-email', { email: wanted }),
    { followsAccount: false },
  );
  return {
    isWellFormed,
    isChecking: loading,
    isFree: data === true,
    isTaken: data === false,
    /** Nobody knows. */
    isUnchecked: isError,
    checkAgain: () => void retry(),
  };
}
