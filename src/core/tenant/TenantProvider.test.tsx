import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { environment } from '@/core/environment/environment';
import { secureStore } from '@/sdk/secure-store';
import { useTenant } from './TenantContext';
import { TenantProvider } from './TenantProvider';

const STORED = 'TENANT_KEY_SWITCHABLE_CACHED';

const isSwitchable = jest.spyOn(environment.tenant, 'canSetTenantKeyDangerDoNotCallThisMethod');

const start = async () => {
  const view = render(
    <TenantProvider>
      <TenantKey />
    </TenantProvider>,
  );
  await act(async () => {});
  return view;
};

function TenantKey() {
  return <Text>{`Tenant ${useTenant().tenantKey}`}</Text>;
}

test('a build for one tenant asks nothing', async () => {
  await start();
  expect(screen.getByText('Tenant DUNBRISK')).toBeTruthy();
});

test('a build for testers asks at every start, and suggests the last answer', async () => {
  isSwitchable.mockReturnValue(true);
  const { unmount } = await start();
  expect(screen.getByDisplayValue('DUNBRISK')).toBeTruthy();

  fireEvent.changeText(screen.getByLabelText('Tenant key'), ' other ');
  fireEvent.press(screen.getByText('Confirm Tenant Key'));
  expect(screen.getByText('Tenant OTHER')).toBeTruthy();
  expect(environment.tenant.getTenantKeyDangerDoNotCacheThisValue()).toBe('OTHER');
  expect(await secureStore.getItem(STORED)).toBe('OTHER');

  unmount();
  await start();
  expect(screen.getByDisplayValue('OTHER')).toBeTruthy();
});

test('a store that cannot be read does not hold up the start', async () => {
  isSwitchable.mockReturnValue(true);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(secureStore, 'getItem').mockRejectedValue(new Error('locked'));
  await start();
  expect(screen.getByText('Confirm Tenant Key')).toBeTruthy();
});
