import { useState } from 'react';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { wait } from '@/core/errors/wait';
import { EarlyRequest } from '@/core/requests/EarlyRequest';
import { useAsync } from '@/core/state/useAsync';
import { getMetadata, MAINTENANCE, type MobileAppMetadata } from './getMetadata';

type MetadataResult =
  | { status: 'pending' | 'maintenance' | 'failed'; metadata?: undefined }
  | { status: 'ready'; metadata: MobileAppMetadata };

const RETRY_MS = 5000;

const early = new EarlyRequest<Awaited<ReturnType<typeof getMetadata>>>();

export function requestMetadataEarly() {
  early.start(getMetadata);
}

/** Asks for the metadata once, and during maintenance again and again. After a failure the user decides. */
export function useMetadata() {
  const [result, setResult] = useState<MetadataResult>({ status: 'pending' });

  useAsync(async isDestroyed => {
    while (!isDestroyed()) {
      const answer = await ask();
      if (isDestroyed()) return;
      setResult(answer);
      if (answer.status !== 'maintenance') return;
      await wait(RETRY_MS);
      EarlyRequest.outdateAll();
    }
  }, []);

  return result;
}

async function ask(): Promise<MetadataResult> {
  try {
    const metadata = await (early.take() ?? getMetadata());
    return metadata === MAINTENANCE ? { status: 'maintenance' } : { status: 'ready', metadata };
  } catch (error) {
    ErrorUtility.captureError(error);
    return { status: 'failed' };
  }
}
