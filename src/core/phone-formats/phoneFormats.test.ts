import { formatPhoneNumberNoHashesOrSpaces } from './formatPhoneNumberNoHashesOrSpaces';
import { formatToPhone } from './formatToPhone';

test.each([
  ['5550102345', '555-010-2345'],
  ['(555) 010 2345', '555-010-2345'],
  ['15550102345', '555-010-2345'],
  ['155501023456789', '555-010-2345'],
  ['+1 (555) 010-2345', '555-010-2345'],
  ['+52 656 123 4567', '+52 656 123 4567'],
  ['(+45) 12 34 56 78', '(+45) 12 34 56 78'],
  ['52 656 123 4567', '52 656 123 4567'],
  ['+5', '+5'],
  // One digit too many, typed by mistake.
  ['555-010-23456', '555-010-23456'],
  ['1555010', '155-501-0'],
  ['55501', '555-01'],
  ['55', '55'],
  ['n/a', 'n/a'],
  ['', ''],
  [undefined, ''],
])('%j is shown as %j', (text, shown) => expect(formatToPhone(text)).toBe(shown));

test.each([
  ['(555) 010-2345', '+15550102345'],
  ['555.010.2345', '+1555.010.2345'],
  ['+15550102345', '+1+15550102345'],
])('%j is texted as %j', (text, texted) => expect(formatPhoneNumberNoHashesOrSpaces(text)).toBe(texted));
