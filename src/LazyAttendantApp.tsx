import { IsLoading, PauseLoading, useFetchData } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';

/** Its code is loaded when someone enters it: customers never need it. */
export function LazyAttendantApp({ goBack }: { goBack: () => unknown }) {
  const { data: loaded, isError, retry } = useFetchData(loadAttendantApp, { followsAccount: false });

  if (isError) {
    return (
      <PauseLoading>
        <SomethingWentWrongScreen retry={() => retry()} goBack={goBack} />
      </PauseLoading>
    );
  }
  return loaded ? <loaded.default /> : <IsLoading />;
}

function loadAttendantApp() {
  return import('@/attendant/AttendantApp');
}
