import { useEffect, useState } from 'react';
import { EEndpointType } from '@/common';
import { ApiUtility } from '@/core/requests/ApiUtility';
import { EHttpMethod } from '@/core/requests/EHttpMethod';
import { createRandomId } from '@/sdk/random-id';
import type { UpdatesState } from './downloadUpdates';

/** Tells the server of each step of an update. All steps of one start carry the same group. */
export function useLogOtaStatus({ status, notes }: UpdatesState, enabled: boolean) {
  const [group] = useState(createRandomId);

  useEffect(() => {
    if (!enabled) return;
    ApiUtility.send(EHttpMethod.Post, EEndpointType.Anonymous, 'metadata/log-ota-status', {
      body: { group, status, notes, timestamp: new Date().toISOString() },
    }).catch(() => {
      // Reported with the request, and no reason to disturb anyone.
    });
  }, [enabled, group, status, notes]);
}
