import { type PropsWithChildren, use } from 'react';
import { EEndpointType } from '@/common';
import { ApiContext, useApi, useLatestRequest, useModal, useOwnedState } from '@/core';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { type RetentionOffer, RetentionOfferContextProvider, type RetentionOfferState } from './RetentionOfferContext';

type HeldOffer = Pick<RetentionOfferState, 'retentionOffer' | 'cancelComments' | 'cancellationReasonId'>;

export function RetentionOfferProvider({ children }: PropsWithChildren) {
  const { post } = useApi(EEndpointType.User, 'retention-offers');
  const { userKey, accountIdHeader } = use(ApiContext);
  const { closestLocation } = useClosestLocation();
  const { showError } = useModal();
  const requests = useLatestRequest(userKey, accountIdHeader);
  const [held, setHeld] = useOwnedState<HeldOffer>([userKey, accountIdHeader].join(), {});

  /** What the server wants to know of whoever leaves. Gives nothing where a part of it is missing, which is shown. */
  const describeLeaving = (subscriptionId: string, cancellationReasonPicklistId: number | undefined) => {
    if (!cancellationReasonPicklistId) showError('No cancellation reason selected');
    else if (!closestLocation) showError('No closest location selected');
    else return { cancellationReasonPicklistId, locationId: closestLocation.external_id__c, subscriptionId };
  };

  return (
    <RetentionOfferContextProvider
      value={{
        ...held,

        async maybeGetRetentionOffer(subscriptionId, cancelComments, cancellationReasonId) {
          const leaving = describeLeaving(subscriptionId, cancellationReasonId);
          if (!leaving) return undefined;
          const isLatest = requests.begin();
          const retentionOffer = (await post<RetentionOffer | null>('get', leaving)) ?? undefined;
          // Without an offer the cancellation would go its way.
          if (!isLatest()) throw new Error('The account has changed while an offer was looked for.');
          setHeld({ retentionOffer, cancelComments, cancellationReasonId });
          return retentionOffer;
        },

        async maybeRespondRetentionOffer(subscriptionId, accepted) {
          const { retentionOffer, cancellationReasonId } = held;
          if (!retentionOffer) return;
          const leaving = describeLeaving(subscriptionId, cancellationReasonId);
          if (leaving) await post('respond', { retentionOfferId: retentionOffer.id, ...leaving, accepted });
        },

        setCancelComments: cancelComments => setHeld(previous => ({ ...previous, cancelComments })),
        setCancellationReasonId: cancellationReasonId => setHeld(previous => ({ ...previous, cancellationReasonId })),
        clearState: () => setHeld({}),
      }}
    >
      {children}
    </RetentionOfferContextProvider>
  );
}
