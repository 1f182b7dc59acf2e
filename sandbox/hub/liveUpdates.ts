import { describeGates, GATE_GROUP } from '@sandbox/lane/gates';
import { post, type Resource } from '@sandbox/resources/Resource';
import { HUB_ACCESS, nameGroup } from './createHub';

const membership = { connectionId: 'text', groupContext: { locationId: 'text' } } as const;

/** How apps find the hub, and which of its groups they belong to. */
export const liveUpdates: Resource = [
  post('user/signal-r/negotiate', {}, () => HUB_ACCESS),

  post('attendant/signalr/:group/subscribe', membership, ({ data, params: { group = '' }, body }) => {
    const { locationId } = body.groupContext;
    const name = nameGroup(group, locationId);
    data.hub.join(body.connectionId, name);
    if (group === GATE_GROUP) {
      data.hub.tell(name, 'GATE_MANAGEMENT___Connect', { gateStatuses: describeGates(data, locationId) });
    }
  }),

  post('attendant/signalr/:group/unsubscribe', membership, ({ data, params: { group = '' }, body }) => {
    data.hub.leave(body.connectionId, nameGroup(group, body.groupContext.locationId));
  }),
];
