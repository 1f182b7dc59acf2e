import { Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';

export const supportTickets: Resource = [
  post(
    'user/zendesk/create-zendesk-ticket',
    {
      ticket: {
        subject: 'text',
        comment: { body: 'text' },
        'tags?': ['text'],
        requester: { name: 'text', email: 'text' },
      },
    },
    ({ data, body: { ticket } }) => {
      // The help desk answers by e-mail, and takes nobody without a name.
      if (!ticket.requester.name) throw new Refusal('BAD_REQUEST', 'Requester: Name is too short');
      if (!ticket.requester.email.includes('@')) throw new Refusal('BAD_REQUEST', 'Requester: Email is invalid');
      if (!ticket.comment.body.trim()) throw new Refusal('BAD_REQUEST', 'Description: cannot be blank');

      data.reports.tickets.push(ticket);
      return { ticket: { id: data.reports.tickets.length } };
    },
  ),
];
