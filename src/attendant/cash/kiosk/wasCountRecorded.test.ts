import { wasCountRecorded } from './wasCountRecorded';

const before = { kiosk: 1000, safe: 5000 };

test.each([
  ['nothing has moved', [400, 5600], [1000, 5000], false],
  ['both have moved as counted', [400, 5600], [400, 5600], true],
  ['a customer has paid at the kiosk', [400, 5600], [1012, 5000], false],
  ['a customer has paid at the counted kiosk', [400, 5600], [412, 5600], true],
  ['a colleague has used the safe', [400, 5600], [1000, 4000], false],
  ['a colleague has used the safe after the count', [400, 5600], [400, 4600], true],
  ['only what was found too much has gone to the safe', [1000, 5600], [1000, 5600], true],
  ['others have used both', [400, 5600], [1012, 4000], undefined],
  ['others have used both after the count', [400, 5600], [412, 4600], undefined],
  ['a colleague has taken some of it to the safe', [400, 5600], [700, 5300], undefined],
  ['others have paid at the counted kiosk, and taken as much from the safe', [400, 5600], [412, 5000], undefined],
  ['a colleague has counted the same kiosk, and left the safe alone', [400, 5600], [400, 5000], undefined],
  ['the count was as expected, and everything stays', [1000, 5000], [1012, 4000], false],
])('when %s', (_, [kiosk = 0, safe = 0], [kioskNow = 0, safeNow = 0], isRecorded) => {
  expect(wasCountRecorded(before, { kiosk, safe }, { kiosk: kioskNow, safe: safeNow })).toBe(isRecorded);
});
