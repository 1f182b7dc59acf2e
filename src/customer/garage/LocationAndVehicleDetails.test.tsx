import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createSandbox, type Sandbox } from '@sandbox/createSandbox';
import { ThemeForTests } from '@test/renderWithTheme';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { LoadingProvider, PauseLoading } from '@/core';
import { AccountDataProvider } from '@/customer/accounts/AccountDataProvider';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { AccountsProvider } from '@/customer/accounts/AccountsProvider';
import { useUserContext } from '@/customer/user/UserContext';
import { GarageContextProvider } from '@/features/garage/GarageContext';
import { useGarageContextProvider } from '@/features/garage/useGarageContextProvider';
import { indexProducts } from '@/features/products/indexProducts';
import { ProductsContextProvider } from '@/features/products/ProductsContext';
import { LocationAndVehicleDetails } from './LocationAndVehicleDetails';

jest.mock('@/sdk/image-size', () => ({ getImageSize: async () => ({ width: 800, height: 480 }) }));

const Stack = createNativeStackNavigator();
let sandbox: Sandbox;

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  sandbox = createSandbox();
  jest.spyOn(globalThis, 'fetch').mockImplementation(sandbox.fetch as typeof fetch);
});

/** The head of a page at the first site, for Marcus Ember. */
function open({ disabled = false } = {}) {
  const [site] = sandbox.data.sites;
  render(
    <ThemeForTests>
      <LoadingProvider>
        <UserSessionForTests sandbox={sandbox} as="member">
          <AccountsProvider>
            <Garage>
              <AccountDataProvider>
                <ProductsContextProvider value={indexProducts(sandbox.data.products as never) as never}>
                  <PauseLoading>
                    <NavigationContainer>
                      <Stack.Navigator>
                        <Stack.Screen name="Page">
                          {() => site && <LocationAndVehicleDetails location={site} disabled={disabled} />}
                        </Stack.Screen>
                        <Stack.Screen name="GarageRoot">
                          {({ route }) => <Text>{JSON.stringify(route.params)}</Text>}
                        </Stack.Screen>
                      </Stack.Navigator>
                    </NavigationContainer>
                  </PauseLoading>
                </ProductsContextProvider>
              </AccountDataProvider>
            </Garage>
          </AccountsProvider>
        </UserSessionForTests>
      </LoadingProvider>
    </ThemeForTests>,
  );
}

function Garage({ children }: PropsWithChildren) {
  const { selectedAccountId, selectAccount } = useAccountsContext();
  const garage = useGarageContextProvider({
    currentZudUserContext: useUserContext().zudUserContext,
    requestedAccountId: selectedAccountId,
    selectAccount,
  });
  return <GarageContextProvider value={garage}>{children}</GarageContextProvider>;
}

test('the selected vehicle is shown with its plan, and a press opens the garage to choose another', async () => {
  open();
  expect(await screen.findByText('WI MBR201')).toBeTruthy();
  expect(screen.getByText('Gloss')).toBeTruthy();
  expect(screen.getByText(/^Member since/)).toBeTruthy();

  fireEvent.press(screen.getByText('SWAP'));
  expect(await screen.findByText('{"screen":"Initial","params":{"selectMode":"GoBack"}}')).toBeTruthy();
});

test('where the vehicle is settled, a press does nothing', async () => {
  open({ disabled: true });
  expect(await screen.findByText('Gloss')).toBeTruthy();
  expect(screen.queryByText('SWAP')).toBeNull();
  fireEvent.press(screen.getByText('Gloss'));
  await expect(waitFor(() => screen.getByText(/selectMode/), { timeout: 200 })).rejects.toThrow();
});

test('a name of their own stands in place of the model', async () => {
  const vehicle = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0];
  if (vehicle) vehicle.model_label_override = 'Old Faithful';
  open();
  expect(await screen.findByText('Old Faithful')).toBeTruthy();
});
