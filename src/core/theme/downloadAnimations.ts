import type { ELottieAnimations, LottieAnimation } from '@/common';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import type { AnimationDocument } from '@/sdk/animation';
import { callInTime } from '@/sdk/network';
import type { DownloadedAnimation } from './AnimationContext';

/** The animations with their documents, by key. One that can't be had is reported and stays without a document. */
export async function downloadAnimations(
  animations: LottieAnimation[],
): Promise<Partial<Record<ELottieAnimations, DownloadedAnimation>>> {
  const downloaded = await Promise.all(animations.map(download));
  return Object.fromEntries(downloaded.map(animation => [animation.key, animation]));
}

async function download(animation: LottieAnimation): Promise<DownloadedAnimation> {
  try {
    return { ...animation, sourceJson: await fetchDocument(animation.source) };
  } catch (error) {
    ErrorUtility.captureError(error);
    ErrorUtility.captureError(`Error loading source json for animation with key (${animation.key})`);
    return animation;
  }
}

async function fetchDocument(address: string, attempts = 3): Promise<AnimationDocument> {
  try {
    return await callInTime(async signal => {
      const response = await fetch(address, { signal });
      if (!response.ok) throw new Error(`The animation at ${address} answered ${response.status}.`);
      return response.json();
    });
  } catch (error) {
    if (attempts === 1) throw error;
    return fetchDocument(address, attempts - 1);
  }
}
