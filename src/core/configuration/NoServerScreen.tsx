import { type ComponentProps, useState } from 'react';
import { IsLoading } from '@/core/loading/IsLoading';
import { useAsync } from '@/core/state/useAsync';
import { installEarlyUpdate } from './downloadUpdates';
import { StartUpScreen } from './StartUpScreen';

/**
 * For an app that has no server to work with. Maybe its code looks in the wrong place, and an update knows the way:
 * nothing else could bring the app back.
 */
export function NoServerScreen(texts: ComponentProps<typeof StartUpScreen>) {
  const [updating, setUpdating] = useState(false);

  useAsync(() => installEarlyUpdate(() => setUpdating(true)).finally(() => setUpdating(false)), []);

  return updating ? <IsLoading text="Downloading Updates" /> : <StartUpScreen {...texts} />;
}
