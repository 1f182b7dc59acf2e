import { useState } from 'react';
import { EEndpointType, EScanCodeType, EScanWashCodeResult } from '@/common';
import { ApiUtility, type RequestFailure, useApi } from '@/core';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { useOneAtATime } from '@/ui';
import type { ScanAnswer, ScannedPromoCode } from './ScanAnswer';
import type { ShownResult } from './scanResults';
import { type ScannedActivity, useFetchActivityByCode } from './useFetchActivityByCode';

/** What became of a code that leads nowhere. */
export interface CodeProblem {
  result: ShownResult;
  /** As it was sent. Missing for a customer's code. */
  code?: string;
  /** For a code that was used before. */
  activity?: ScannedActivity;
}

interface CodeUses {
  tunnelSessionId?: string | null;
  /** The code has been redeemed for the car at the lane. */
  onRedeemed: () => unknown;
  onWash: (activity: ScannedActivity) => unknown;
  onPromoCode: (promoCode: ScannedPromoCode) => unknown;
}

/** Has the server say what a scanned text is good for, one at a time. */
export function useCheckCode({ tunnelSessionId = null, onRedeemed, onWash, onPromoCode }: CodeUses) {
  const { post } = useApi(EEndpointType.User, 'codes');
  const { closestLocation } = useClosestLocation();
  const fetchActivity = useFetchActivityByCode();
  const [problem, setProblem] = useState<CodeProblem>();
  const { isBusy, run } = useOneAtATime();

  const scan = async (codeName: string) => {
    const answer = await post<ScanAnswer | RequestFailure>(
      'scan-code',
      {
        codeName,
        locationId: closestLocation?.external_id__c,
        timezoneOffset: new Date().getTimezoneOffset(),
        tunnelSessionId,
      },
      { handleError: ApiUtility.createHandleError() },
    );
    return ApiUtility.isError(answer) ? INVALID : answer;
  };

  const check = async (text: string): Promise<Omit<CodeProblem, 'code'> | undefined> => {
    const answer = await scan(text);
    if (answer.type === EScanCodeType.PromoCode) return void onPromoCode(answer.data);
    if (answer.type !== EScanCodeType.WashCode) return { result: EScanWashCodeResult.Invalid };

    const { result, code } = answer.data;
    const isRedeemed = result === EScanWashCodeResult.Success;
    if (isRedeemed && tunnelSessionId) return void onRedeemed();
    if (!isRedeemed && result !== EScanWashCodeResult.AlreadyRedeemed) {
      const isKnown = Object.values(EScanWashCodeResult).includes(result);
      return { result: isKnown ? result : EScanWashCodeResult.Invalid };
    }
    const activity = code ? await fetchActivity(code.external_id__c) : undefined;
    if (!activity) return { result: EScanWashCodeResult.Invalid };
    return isRedeemed ? void onWash(activity) : { result, activity };
  };

  return {
    problem,
    setProblem,
    isChecking: isBusy,
    checkCode: (code: string) =>
      run(async () => {
        // The request has reported its failure.
        const found = await check(code).catch(() => ({ result: EScanWashCodeResult.Invalid as const }));
        if (found) setProblem({ ...found, code });
      }),
  };
}

const INVALID: ScanAnswer = { type: EScanCodeType.Invalid };
