import { createTicket, type TicketInput } from './createTicket';

const input: TicketInput = {
  subject: 'Wrong charge',
  message: 'I was charged $1 twice.',
  option: { key: 'payment', value: 'A $& payment' },
  requester: { name: 'MARY-ANN O’NEIL lee', email__c: 'mary@dunbrisk.test', phone_number__c: '16085550199' },
  texts: { subjectPrefix: 'App: ', footer: 'Phone: [PhoneNumber]\\nAbout: [NeedsAssistanceOption]' },
};

test('a ticket tells the help desk who writes and what about', () => {
  expect(createTicket(input)).toEqual({
    subject: 'App: Wrong charge',
    comment: { body: 'I was charged $1 twice.\nPhone: 608-555-0199\nAbout: A $& payment' },
    tags: ['payment'],
    requester: { name: 'Mary-ann O’neil Lee', email: 'mary@dunbrisk.test' },
  });
});

test('what is not known stays empty', () => {
  const ticket = createTicket({ ...input, option: { key: null, value: 'Other' }, requester: undefined });
  expect(ticket).toEqual({
    subject: 'App: Wrong charge',
    comment: { body: 'I was charged $1 twice.\nPhone: \nAbout: Other' },
    tags: undefined,
    requester: { name: '', email: '' },
  });
});
