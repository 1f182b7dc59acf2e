import { createSupportEmailAddress, writeSupportMessage } from './supportMessages';

const user = { name: 'Ann Lee', email__c: 'ann+wash@dunbrisk.test', phone_number__c: '16085550199' };

test.each([
  ['email', user, undefined, ['Name: Ann Lee ', 'Email: ann+wash@dunbrisk.test ', 'Phone #: 608-555-0199']],
  ['text', user, undefined, ['Name: Ann Lee ', 'Email: ann+wash@dunbrisk.test ', 'Phone: 608-555-0199']],
  ['email', undefined, undefined, ['Name:  ', 'Email:', 'Phone #: ']],
] as const)('an %s of %p names its writer', (kind, writer, cancellation, lines) => {
  expect(writeSupportMessage(kind, writer, cancellation)).toBe([...lines, 'Support Request:'].join('\n'));
});

test.each([
  [{ reason: '', comments: '  ' }, ['Support Request: Membership Cancellation Request - Not specified']],
  [
    { reason: 'Moving away', comments: ' Thanks ' },
    ['Support Request: Membership Cancellation Request - Moving away', 'Additional Comment: Thanks'],
  ],
])('a cancellation with %p', (cancellation, lines) => {
  expect(writeSupportMessage('email', user, cancellation).split('\n').slice(3)).toEqual(lines);
});

test('nothing in an e-mail to support can change its address', () => {
  expect(
    createSupportEmailAddress('help@dunbrisk.test', {
      businessName: 'Wash & Go',
      copyTo: 'a+b&subject=x@dunbrisk.test',
      body: 'Name: Ann\nEmail:',
    }),
  ).toBe(
    'mailto:help@dunbrisk.test?cc=a%2Bb%26subject%3Dx@dunbrisk.test' +
      '&subject=Wash%20%26%20Go%20Mobile%20App%3A%20Support%20Request&body=Name%3A%20Ann%0AEmail%3A',
  );
});
