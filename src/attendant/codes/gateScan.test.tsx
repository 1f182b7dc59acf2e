import { issueCode } from '@sandbox/washes/washCodes';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GateScanBackButton } from '@/attendant/routes/headerButtons';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { VOvevScanQrCodeScreenAttendantrApp } from './VOvevScanQrCodeScreenAttendantrApp';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

test('what is known of a wash stays known once the gate has its code', async () => {
  const code = issueCode(sandbox.data, { userId: 'user-guest', locationId: 'site-3', washTypeId: 2 })?.code;
  const known = {
    services: ['Hand Wax'],
    invoice: { id: 'in_1' },
    terminalPaymentCard: { brand: 'visa', last4: '4242' },
    isMemberWash: true,
  };
  render(<VOvevScanQrCodeScreenAttendantrApp />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-guest', params: { code, ...known } }),
  });
  await waitFor(() => expect(camerasForTests.scanner).toBeDefined());
  act(() => camerasForTests.scanner?.onReady());
  await act(async () => camerasForTests.scanner?.onScan('https://gate.test/?sitecode=DB003&gate=1'));
  await waitFor(() =>
    expect(getRoute()[1]).toMatchObject({
      state: { routes: [{ name: 'Home' }, { name: 'GenerateCode', params: { code, ...known } }] },
    }),
  );
});

test.each([
  ['from a past wash', true, 1],
  ['not into a sale that is done', undefined, 0],
])('staff can go back %s', async (_, isFromHistory, count) => {
  render(
    <>
      <Text>Scan QR Code</Text>
      <GateScanBackButton />
    </>,
    { wrapper: inAttendantApp('attendant', { params: { isFromHistory } }) },
  );
  await screen.findByText('Scan QR Code');
  expect(screen.queryAllByRole('button', { name: 'Back' })).toHaveLength(count);
});
