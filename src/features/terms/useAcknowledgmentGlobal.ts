import { useEffect, useEffectEvent, useState } from 'react';
import { type EAcknowledgmentKey, EEndpointType } from '@/common';
import { ErrorUtility, useApi, useLatestRequest, useUserImpersonation } from '@/core';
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
  const { impersonatingUserId } = useUserImpersonation();
  const isAsked = acknowledgmentKey !== 'NONE' && (showInAttendantMode || !impersonatingUserId);
  const question = [acknowledgmentKey, isAsked, impersonatingUserId].join();

  const [held, setHeld] = useState<HeldAnswer>();
  const [accepting, setAccepting] = useState(false);
  const requests = useLatestRequest(question);
  const answer = held?.question === question ? held : undefined;
  const acknowledgment = answer?.acknowledgment;
  const keys = { acknowledgmentKey, deviceRegistrationKey: deviceRegistrationKey ?? undefined };

  const getAcknowledgmentAcceptance = async () =>
    isAsked ? post<Acknowledgment | undefined>('get-acknowledgment-acceptance', keys) : undefined;

  const load = useEffectEvent(async () => {
    const isLatest = requests.begin();
    const loaded = await ErrorUtility.watchError(getAcknowledgmentAcceptance).then(
      found => ({ acknowledgment: found }),
      (error: unknown) => ({ error }),
    );
    if (isLatest()) setHeld({ question, ...loaded });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question has an answer of its own
  useEffect(() => void load(), [question]);

  const acceptAcknowledgment = async (signature?: string) => {
    const isLatest = requests.begin();
    setAccepting(true);
    const accepted = await post<Acknowledgment | undefined>('create-acknowledgment-acceptance', {
      ...keys,
      signature,
    }).finally(() => setAccepting(false));
    if (isLatest()) setHeld({ question, acknowledgment: accepted, isAcceptedHere: true });
  };

  return {
    acknowledgment,
    accepted: Boolean(answer) && (!acknowledgment || isAccepted(acknowledgment, Boolean(answer?.isAcceptedHere))),
    loadingData: !answer,
    error: answer?.error,
    accepting,
    acceptAcknowledgment,
    getAcknowledgmentAcceptance,
  };
}

interface HeldAnswer {
  question: string;
  acknowledgment?: Acknowledgment;
  error?: unknown;
  isAcceptedHere?: boolean;
}
