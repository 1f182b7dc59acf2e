import { renderHook } from '@testing-library/react-native';
import { useReplaceUrlGlobal } from './useReplaceUrlGlobal';

test.each([
  ['?id=[userId]&mail=[email]&phone=[phoneNumber]', '?id=user-1&mail=ann%2Bwash@dunbrisk.test&phone=%2B16085550100'],
  ['?mail=[email]&again=[email]', '?mail=ann%2Bwash@dunbrisk.test&again=[email]'],
  ['?name=[name]', '?name=[name]'],
])('%s is filled', (address, filled) => {
  const values = { userId: 'user-1', email: 'ann+wash@dunbrisk.test', phoneNumber: '+16085550100' };
  expect(renderHook(() => useReplaceUrlGlobal(values)).result.current(address)).toBe(filled);
});

test('a value can change nothing but its own place, and a missing one leaves it as it is', () => {
  const fill = renderHook(() => useReplaceUrlGlobal({ userId: "a&admin=1#$'[email]", phoneNumber: '' })).result.current;
  expect(fill('?id=[userId]&phone=[phoneNumber]')).toBe("?id=a%26admin%3D1%23%24'%5Bemail%5D&phone=[phoneNumber]");
});
