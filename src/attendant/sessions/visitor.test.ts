import { sessionForTests } from './sessionForTests';
import { getNextServed } from './visitor';

const visit = (userId?: string, vehicleId?: string, accountId?: string) =>
  sessionForTests({ userData: { userId }, vehicleData: { vehicleId, accountId } });

const guest = { customer: { userId: 'guest' }, vehicleId: null };
const fay = { customer: { userId: 'fay', accountId: 'family' }, vehicleId: 3 };

test.each([
  [
    'the guest gets a name, and what they have chosen stays',
    visit('fay', '3'),
    { served: guest },
    { customer: { userId: 'fay' }, vehicleId: 3, goesOn: true },
  ],
  [
    'an order for the guest is not one for somebody with a name',
    visit('fay', '3'),
    { served: guest, isOrdering: true },
    { customer: { userId: 'fay' }, vehicleId: 3, goesOn: false },
  ],
  [
    'somebody else sits in the car',
    visit('lee', '4'),
    { served: fay },
    { customer: { userId: 'lee' }, vehicleId: 4, goesOn: false },
  ],
  ['whom staff have named stays while the visit knows nobody', visit('guest'), { served: fay }, undefined],
  [
    'whom the visit itself has named goes when it was wrong',
    visit('guest'),
    { served: fay, previous: visit('fay', '3') },
    { ...guest, goesOn: false },
  ],
  ['the chosen account and car stay where the visit names none', visit('fay'), { served: fay }, undefined],
  [
    'a car that is theirs no more goes',
    visit('fay'),
    { served: fay, previous: visit('fay', '3') },
    { ...fay, vehicleId: null, goesOn: true },
  ],
  [
    'the account in which staff have begun is named later',
    visit('fay', '3', 'family'),
    { served: { customer: { userId: 'fay' }, vehicleId: 3 }, usualAccountId: 'family' },
    undefined,
  ],
  [
    'another account of the same customer',
    visit('fay', '3', 'work'),
    { served: fay },
    { customer: { userId: 'fay', accountId: 'work' }, vehicleId: 3, goesOn: true },
  ],
])('%s', (_, session, known, expected) => {
  const hasAccount = (userId?: string) => !!userId && userId !== 'guest';
  expect(getNextServed(session, { isOrdering: false, hasAccount, ...known })).toEqual(expected);
});
