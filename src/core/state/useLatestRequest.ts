import { useEffect, useState } from 'react';
import { LatestRequest } from './LatestRequest';

/** A `LatestRequest` whose questions also become outdated when one of `dependsOn` changes and when the screen goes. */
export function useLatestRequest(...dependsOn: unknown[]) {
  const [requests] = useState(() => new LatestRequest());

  useEffect(() => () => requests.outdate(), [requests, ...dependsOn]);

  return requests;
}
