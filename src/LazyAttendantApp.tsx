import { IsLoading, PauseLoading, useAppModeContext, useFetchData } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';

/** Its code is loaded when someone enters it: customers never need it. */
export function LazyAttendantApp() {
  const { data: loaded, isError, retry } = useFetchData(loadAttendantApp, { followsAccount: false });
  const { enterCustomerAppMode } = useAppModeContext();

  if (isError) {
    return (
      <PauseLoading>
        <SomethingWentWrongScreen retry={() => retry()} goBack={() => enterCustomerAppMode(false)} />
      </PauseLoading>
    );
  }
  return loaded ? <loaded.default /> : <IsLoading />;
}

function loadAttendantApp() {
  return import('@/attendant/AttendantApp');
}
