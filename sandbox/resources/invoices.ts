import { toDateText } from './describeUser';
import { post, type Resource } from './Resource';

export const invoices: Resource = [
  post('user/invoice/get-past-due-invoice-date', { subscriptionId: 'text' }, ({ data, body }) => {
    const subscriptions = data.accounts.flatMap(({ subscription, vehicles }) => [
      subscription,
      ...vehicles.map(vehicle => vehicle.subscription),
    ]);
    const subscription = subscriptions.find(candidate => candidate?.id === body.subscriptionId);
    return subscription?.status === 'past_due' ? toDateText(subscription.current_period_start) : undefined;
  }),
];
