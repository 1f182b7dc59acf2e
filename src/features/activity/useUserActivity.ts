import { use } from 'react';
import { EEndpointType, EWashTypeServices, EWashWalletUserEndpoint } from '@/common';
import { ApiContext, LatestRequest, useImpersonationModeHelpers, useOnChange } from '@/core';
import { useObservable } from '@/ui';
import { codeVehicles } from './codeVehicles';
import type { IncompleteActivity, LastActivity } from './UserActivity';
import { NO_ACTIVITY, UserActivityStore } from './UserActivityStore';
import { type UsedCode, usedCodes } from './usedCodes';

const refreshes = new LatestRequest();
const closings = new LatestRequest();

/**
 * The last car wash of the customer whom the app serves, and their code that still waits to be used. Whatever ends a code
 * goes through here, so that no screen offers it again.
 */
export function useUserActivity() {
  const { userKey, post } = use(ApiContext);
  const held = useObservable(UserActivityStore);
  const {
    loading,
    lastUserCarWashActivity,
    incompleteActivity,
    isCodeLeft = false,
    isCodeInDoubt = false,
    isCodePutAside = false,
    keptCodeId,
  } = held?.userKey === userKey && held ? held : NO_ACTIVITY;
  // Guests share one user. What the server knows of that user is another guest's.
  const { isGuestMode } = useImpersonationModeHelpers();

  // Who comes back later isn't shown what was known of them before.
  useOnChange(() => UserActivityStore.serve(userKey), [userKey]);

  const send = <Answer>(path: string, body: object) => post<Answer>(EEndpointType.User, path, body);

  const setIncompleteActivity = (activity?: IncompleteActivity) => {
    closings.outdate();
    UserActivityStore.merge(userKey, {
      incompleteActivity: activity,
      isCodeLeft: false,
      isCodeInDoubt: false,
      isCodePutAside: false,
    });
  };
  const forgetIncompleteActivity = () => setIncompleteActivity(undefined);
  /** Once the server knows that a code has ended, it may name another one that the customer has put aside for it. */
  const expectNext = () => UserActivityStore.merge(userKey, { loading: true });

  /** Doesn't wait for the server: a code that may have been used must not be shown again. */
  const close = async <Answer = unknown>(path: string, body: object) => {
    forgetIncompleteActivity();
    const answer = await send<Answer>(path, body);
    expectNext();
    return answer;
  };

  const tellUsed = async ({ id, path }: UsedCode) => {
    await send(path, { codeExternalId: id });
    usedCodes.forget(id);
  };
  /** For a code that the customer calls used. Where the network is gone, the server hears of it when it is asked again. */
  const closeUsed = (code: UsedCode) => {
    usedCodes.keep(code);
    forgetIncompleteActivity();
    return tellUsed(code).finally(expectNext);
  };

  /** For a code that the customer wants to use later. */
  const putCodeAside = () => UserActivityStore.merge(userKey, { isCodeLeft: true, isCodePutAside: true });

  /** `toldId` names a code of whose end the server has heard just now. */
  const fetchIncompleteActivity = async (toldId?: string): Promise<WaitingCode> => {
    const activity = await send<IncompleteActivity | undefined>('car-service-activity/get-incomplete-activity', {
      timezoneOffset: new Date().getTimezoneOffset(),
    });
    const codeId = activity?.external_id__c;
    if (!codeId || codeId === toldId) return {};
    const used = (await usedCodes.list()).find(({ id }) => id === codeId);
    if (!used) return { incomplete: { ...activity, vehicleId: await codeVehicles.find(codeId) } };

    // The request reports a failure. The server may name another code once it knows that this one has ended.
    return tellUsed(used).then(
      () => fetchIncompleteActivity(codeId),
      () => ({ mayHideNext: true }),
    );
  };

  /** Gives the code that waits to be used, if there is one. */
  const fetchUserActivity = async (): Promise<IncompleteActivity | undefined> => {
    if (isGuestMode) {
      UserActivityStore.merge(userKey, { loading: false });
      return undefined;
    }
    const isLatest = refreshes.begin();
    const isUnchanged = closings.join();
    UserActivityStore.merge(userKey, { loading: true });

    // Nobody goes without their code because the server can't be reached.
    const endDoubt = () => {
      if (isLatest()) UserActivityStore.merge(userKey, { isCodeInDoubt: false });
    };
    const patience = setTimeout(endDoubt, PATIENCE_MS);
    const [last, { incomplete, mayHideNext = false }] = await Promise.all([
      send<LastActivity | undefined>('car-service-activity/last-user-activity', {
        services: [EWashTypeServices.CarWash],
      }),
      fetchIncompleteActivity(),
    ])
      .finally(() => clearTimeout(patience))
      .catch(error => {
        endDoubt();
        throw error;
      });
    if (!isLatest()) return undefined;
    UserActivityStore.merge(userKey, {
      loading: mayHideNext,
      isCodeInDoubt: false,
      lastUserCarWashActivity: last,
      // An answer from before a code was used still has that code.
      ...(isUnchanged() && { incompleteActivity: incomplete }),
    });
    return isUnchanged() ? incomplete : undefined;
  };

  /** The requests report their failures, and nobody waits for more: a code that still waits is put aside. */
  const giveBack = async (path: EWashWalletUserEndpoint, wash: object) => {
    const returned = close(`wash-wallet/${path}`, wash);
    const isUnchanged = closings.join();
    putCodeAside();
    await returned.catch(fetchUserActivity).catch(() => {
      // Who can't reach the server still has the code.
      if (isUnchanged()) UserActivityStore.merge(userKey, { incompleteActivity });
    });
  };

  return {
    loading,
    lastUserCarWashActivity,
    incompleteActivity,
    isCodeLeft,
    isCodeInDoubt,
    isCodePutAside,
    keptCodeId,
    /** For a code that was just issued: until it ends, whoever has left it finds it again. */
    holdIncompleteActivity(activity: IncompleteActivity) {
      if (isGuestMode) return;
      setIncompleteActivity(activity);
      codeVehicles.keep(activity);
    },
    /** For a code of another site, which may have taken it. Else it isn't shown by itself before the customer is there. */
    keepCode(codeExternalId: string) {
      refreshes.outdate();
      UserActivityStore.merge(userKey, { loading: true, isCodeInDoubt: true, keptCodeId: codeExternalId });
    },
    /** For a code that the site has taken. */
    forgetIncompleteActivity() {
      forgetIncompleteActivity();
      expectNext();
    },
    /**
     * For a code of which the server hears from the site itself: it is asked again, and a wash that is unused comes back. A
     * vacuum has no end that a site could tell of.
     */
    leaveCode() {
      if (incompleteActivity?.wash_type?.service__c === EWashTypeServices.Vacuum) return forgetIncompleteActivity();
      // An answer that is still on its way tells nothing of what the site does now.
      refreshes.outdate();
      // Whoever leaves it once more wants something else first.
      UserActivityStore.merge(userKey, {
        loading: true,
        isCodeLeft: true,
        isCodeInDoubt: true,
        isCodePutAside: isCodeLeft,
      });
    },
    putCodeAside,
    fetchUserActivity,
    offerCodeAgain() {
      if (isCodePutAside) {
        UserActivityStore.merge(userKey, { loading: true, isCodeInDoubt: true, isCodePutAside: false });
      }
    },

    /** For a sign-out. What is still on its way goes too. */
    forgetUserActivity() {
      refreshes.outdate();
      UserActivityStore.clear();
    },

    markActivityAsCompleted: (codeExternalId: string) =>
      closeUsed({ id: codeExternalId, path: 'car-service-activity/mark-activity-as-complete' }),
    async markActivityAsVoided(codeExternalId: string) {
      await close('car-service-activity/mark-activity-as-voided', { codeExternalId });
    },

    /** Hands the code to a gate. `success` tells whether that took it. */
    sendToVOvevAndComplete: (codeExternalId: string, sitecode: string, gate: number) =>
      close<{ success?: boolean } | undefined>('i-wash/send-to-i-wash-and-complete', {
        codeExternalId,
        sitecode,
        gate,
      }),
    forceVOvevComplete: (codeExternalId: string) =>
      closeUsed({ id: codeExternalId, path: 'i-wash/force-complete-i-wash' }),
    /** Switches a vacuum on. */
    sendToEdgeDeviceAndComplete: (codeExternalId: string, serialNumber: string, voltageKey: string) =>
      close('iot/send-sealevel-pulse', { codeExternalId, serialNumber, voltageKey }),

    returnRemoteWashToWallet: (remoteWashId: number) =>
      giveBack(EWashWalletUserEndpoint.ReturnRemoteWashToWallet, { remoteWashId }),
    returnStoredWashToWallet: (storedWashId: number) =>
      giveBack(EWashWalletUserEndpoint.ReturnStoredWashToWallet, { storedWashId }),
  };
}

interface WaitingCode {
  incomplete?: IncompleteActivity;
  /** The server names one code at a time, and here a used one whose end it could not be told. */
  mayHideNext?: boolean;
}

/** On a weak network a request may take a minute to fail. */
const PATIENCE_MS = 5000;
