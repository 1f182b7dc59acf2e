import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { changeSession, findSession } from './tunnelSessions';

/** What the platform would sell to a customer while they wait. */
export const sessionOffers: Resource = [
  post('attendant/tunnel-session/get-session-real-time-offer', { sessionId: 'text' }, ({ data, body }) => {
    const { offer, sessionRealTimeOfferStatusId } = findSession(data, body.sessionId);
    return { realTimeOffer: offer, offer_status_id: sessionRealTimeOfferStatusId };
  }),

  post(
    'attendant/tunnel-session/update-session-real-time-offer-status',
    { sessionId: 'text', offerStatusId: 'number' },
    ({ data, body }) => {
      const session = findSession(data, body.sessionId);
      found(session.offer ?? undefined, 'NOT_FOUND', 'Nothing is offered to this customer.');
      changeSession(data, session, { sessionRealTimeOfferStatusId: body.offerStatusId });
    },
  ),
];
