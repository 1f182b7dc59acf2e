import { PauseLoading } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useBackKey } from '@/ui';

/** Stands in place of the app when nobody could be looked up. */
export function FailedLookUp({ goBack }: { goBack: () => void }) {
  // By itself the key would leave the app.
  useBackKey(goBack);
  return (
    <PauseLoading>
      <SomethingWentWrongScreen goBack={goBack} retry={goBack} />
    </PauseLoading>
  );
}
