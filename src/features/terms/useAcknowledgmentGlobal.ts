import { useState } from 'react';
import { type EAcknowledgmentKey, EEndpointType } from '@/common';
import { useApi, useFetchDataByKey, useUserImpersonation } from '@/core';
import type { Acknowledgment } from './Acknowledgment';
import { isAccepted } from './isAccepted';

export interface AcknowledgmentRequest {
  /** "NONE" where there is nothing to accept. */
  acknowledgmentKey: EAcknowledgmentKey | 'NONE';
  /** For acceptances that count on one device only. */
  deviceRegistrationKey?: string | null;
  /** Asks too while staff act for a customer. */
  showInAttendantMode?: boolean;
}

/** What each app's own hook is asked, since each knows the customer's device in its way. */
export interface DeviceAcknowledgmentRequest extends Omit<AcknowledgmentRequest, 'deviceRegistrationKey'> {
  /** An acceptance counts on the device that the user is registered on. */
  device?: boolean;
}

/** The legal text under a key, and whether the user has accepted it. What can't be loaded holds nobody up. */
export function useAcknowledgmentGlobal({
  acknowledgmentKey,
  deviceRegistrationKey,
  showInAttendantMode = false,
}: AcknowledgmentRequest) {
  const { post } = useApi(EEndpointType.User, 'acknowledgments');
  const { impersonatingUserId, userKey } = useUserImpersonation();
  const isAsked = acknowledgmentKey !== 'NONE' && (showInAttendantMode || !impersonatingUserId);
  const keys = { acknowledgmentKey, deviceRegistrationKey: deviceRegistrationKey ?? undefined };

  const getAcknowledgmentAcceptance = async () =>
    isAsked ? post<Acknowledgment | undefined>('get-acknowledgment-acceptance', keys) : undefined;

  const { data, error, loading, setData, retry } = useFetchDataByKey(
    isAsked ? [acknowledgmentKey, userKey].join() : null,
    async (): Promise<HeldAnswer> => ({ acknowledgment: await getAcknowledgmentAcceptance() }),
    { followsAccount: false },
  );
  const acknowledgment = data?.acknowledgment;
  const [accepting, setAccepting] = useState(false);

  const acceptAcknowledgment = async (signature?: string) => {
    setAccepting(true);
    const accepted = await post<Acknowledgment | undefined>('create-acknowledgment-acceptance', {
      ...keys,
      signature,
    }).finally(() => setAccepting(false));
    setData({ acknowledgment: accepted, isAcceptedHere: true });
  };

  return {
    acknowledgment,
    accepted: !loading && (!acknowledgment || isAccepted(acknowledgment, Boolean(data?.isAcceptedHere))),
    loadingData: loading,
    error,
    retry: () => retry(),
    accepting,
    acceptAcknowledgment,
    getAcknowledgmentAcceptance,
  };
}

interface HeldAnswer {
  acknowledgment?: Acknowledgment;
  isAcceptedHere?: boolean;
}
