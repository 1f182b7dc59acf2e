import { EErrorId } from './EErrorId';
import { getError } from './getError';

const notFound = { zud: true, id: 'ACCOUNT_NOT_FOUND', message: 'No such account' };

test('a platform error is recognised as it is, also by its id', () => {
  expect(getError(notFound)).toBe(notFound);
  expect(getError(notFound, EErrorId.AccountNotFound)).toBe(notFound);
  expect(getError(notFound, '')).toBe(notFound);
  expect(getError(notFound, EErrorId.AccountUserNotOnAccount)).toBeUndefined();
});

test('an id that the app does not know is recognised too', () => {
  expect(getError({ ...notFound, id: 'BRAND_NEW' })?.id).toBe('BRAND_NEW');
});

test.each([
  undefined,
  null,
  'ACCOUNT_NOT_FOUND',
  new Error('offline'),
  { ...notFound, zud: 'true' },
  { ...notFound, id: 404 },
  { zud: true, id: 'ACCOUNT_NOT_FOUND' },
])('%j is no platform error', value => expect(getError(value)).toBeUndefined());
