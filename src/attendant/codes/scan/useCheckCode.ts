import { useState } from 'react';
import { useFetchTunnelSession } from '@/attendant/sessions/useFetchTunnelSessions';
import { listWashesHad } from '@/attendant/sessions/washes/visitWashes';
import { useAskStaff } from '@/attendant/wash-sale/checkout/useAskStaff';
import { UNKNOWN, useWashesHad } from '@/attendant/wash-sale/checkout/useWashesHad';
import { EEndpointType, EScanCodeType, EScanWashCodeResult } from '@/common';
import { ApiUtility, askUntilDone, type RequestFailure, useApi, useErrorHandler } from '@/core';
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
  const fetchSession = useFetchTunnelSession();
  const { findWashes, describeWashes } = useWashesHad();
  const { ask } = useAskStaff();
  const handleError = useErrorHandler();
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

  const fetchWashes = async () =>
    tunnelSessionId ? listWashesHad(await fetchSession(tunnelSessionId), ['activityId']) : [];

  /** A colleague may have sold the car its wash. The customer keeps the code then. */
  const isWanted = async (washes: string[]) =>
    !washes.length || ask(`${await describeWashes(washes)} Do you want to use this code for another wash?`, 'Use Code');

  /** For an answer that was lost: the code may be used all the same, and the car have its wash. */
  const isRedeemed = async (before: string[]) =>
    !!tunnelSessionId &&
    !before.includes(UNKNOWN) &&
    askUntilDone(async () => (await fetchWashes()).some(id => !before.includes(id))).catch(() => false);

  const check = async (text: string): Promise<Omit<CodeProblem, 'code'> | undefined> => {
    const before = await findWashes(fetchWashes);
    if (!(await isWanted(before))) return undefined;
    const answer = await scan(text).catch(async error => {
      if (await isRedeemed(before)) return REDEEMED;
      throw error;
    });
    if (answer.type === EScanCodeType.PromoCode) return void onPromoCode(answer.data);
    if (answer.type !== EScanCodeType.WashCode) return { result: EScanWashCodeResult.Invalid };

    const { result, code } = answer.data;
    const isSuccess = result === EScanWashCodeResult.Success;
    if (isSuccess && tunnelSessionId) return void onRedeemed();
    if (!isSuccess && result !== EScanWashCodeResult.AlreadyRedeemed) {
      const isKnown = Object.values(EScanWashCodeResult).includes(result);
      return { result: isKnown ? result : EScanWashCodeResult.Invalid };
    }
    const activity = code ? await fetchActivity(code.external_id__c) : undefined;
    if (!activity) return { result: EScanWashCodeResult.Invalid };
    return isSuccess ? void onWash(activity) : { result, activity };
  };

  return {
    problem,
    setProblem,
    isChecking: isBusy,
    checkCode: (code: string) =>
      run(async () => {
        // Nothing is known of the code then.
        const found = await check(code).catch(error => handleError(error));
        if (found) setProblem({ ...found, code });
      }),
  };
}

const INVALID: ScanAnswer = { type: EScanCodeType.Invalid };
const REDEEMED: ScanAnswer = { type: EScanCodeType.WashCode, data: { result: EScanWashCodeResult.Success } };
