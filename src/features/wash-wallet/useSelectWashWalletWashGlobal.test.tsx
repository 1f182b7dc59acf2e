import { inCustomerApp } from '@test/inCustomerApp';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { GetWashContext, useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useSelectWashWalletWashGlobal } from './useSelectWashWalletWashGlobal';

const redeem = jest.fn(async () => {});
let isLoading: boolean;

beforeEach(() => {
  redeem.mockClear();
  isLoading = true;
});

const useSelection = ({ accountId }: { accountId: string }) =>
  useSelectWashWalletWashGlobal({
    isLocationOpen: true,
    accountId,
    validateAndRedeemCheckout: redeem,
    checkoutWithStoredWash: redeem,
    tunnelSessionId: null,
    selectVehicle: async () => {},
    selectedVehicleId: null,
    isChargePerVehicle: false,
    hasFreeWashAvailable: false,
    takeFreeWash: () => {},
    accountVehicles: [],
    fetchGarageVehicles: async () => [],
  });

function AtLane({ children }: PropsWithChildren) {
  return <GetWashContext value={{ ...useGetWashContext(), loading: isLoading }}>{children}</GetWashContext>;
}

test.each([
  ['is redeemed when they are there', 'account-1', 1],
  ['is not redeemed for whom staff serve by then', 'account-2', 0],
])('a wash that was chosen before the washes of the site were known %s', async (_, accountId, redemptions) => {
  const App = inCustomerApp('member');
  const wrapper = ({ children }: PropsWithChildren) => (
    <App>
      <AtLane>{children}</AtLane>
    </App>
  );
  const { result, rerender } = renderHook(useSelection, { wrapper, initialProps: { accountId: 'account-1' } });
  await waitFor(() => expect(result.current).toBeTruthy());
  await act(() => result.current.selectWashWalletWash({ remoteWashId: 9 }));

  isLoading = false;
  await act(async () => rerender({ accountId }));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(redeem).toHaveBeenCalledTimes(redemptions);
});
