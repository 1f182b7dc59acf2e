import { inAttendantApp } from '@test/inAttendantApp';
import { renderHook, waitFor } from '@testing-library/react-native';
import { useDigitalSafeStatus } from './useDigitalSafeStatus';

test('a safe tells what lies in it', async () => {
  const { result } = renderHook(() => useDigitalSafeStatus(321), { wrapper: inAttendantApp('lead') });
  await waitFor(() =>
    expect(result.current?.safeStatus).toMatchObject({
      cashSourceId: 3021,
      totalInCents: 240000,
      denominationsAccurate: true,
    }),
  );
  expect(result.current.safeStatus?.billCounts).toHaveLength(6);
});
