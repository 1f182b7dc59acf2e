import { validateRFID } from './rfidPatterns';

test.each([
  ['ICS', '1234', true],
  ['ICS', '123456789012', true],
  ['ICS', '123', false],
  ['ICS', '1234567890123', false],
  ['SONNYS', 'AB12CD34', true],
  ['I_WASH', 'AB12CD34', true],
  ['I_WASH', 'ab12cd34', false],
  ['SONNYS', 'AB12CD3', false],
  ['DRB', '12345+123456', true],
  ['DRB', 'Tag 12345+123456 issued', true],
  ['DRB', '123456+123456', false],
  ['DRB', '12345+1234567', false],
  ['DRB', '12345 123456', false],
  ['DRB', 'A12345+123456', false],
  ['KRS', 'AB12CD34', true],
  ['KRS', '1234', true],
  [undefined, '12345+123456', true],
  [undefined, 'abc', false],
])('at a site with the integration %s the sticker "%s" is valid: %s', (key, rfid, valid) =>
  expect(validateRFID(rfid, key)).toBe(valid),
);

test('any text is a valid sticker where the point of sale is kept by hand', () =>
  expect(validateRFID('', 'ICS', 'ManuallyHandledInPos')).toBe(true));
