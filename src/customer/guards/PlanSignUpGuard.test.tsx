import { createSandbox } from '@sandbox/createSandbox';
import { renderWithTheme } from '@test/renderWithTheme';
import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { UserImpersonationContextProvider } from '@/core';
import { AccountDataContextProvider } from '@/customer/accounts/AccountDataContext';
import { UserContextProvider } from '@/customer/user/UserContext';
import { GarageContextProvider } from '@/features/garage/GarageContext';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { PlanSignUpGuard } from './PlanSignUpGuard';

const [site] = createSandbox().data.sites;
const ASKED = {
  firstLogin: true,
  impersonatingUserId: undefined as string | undefined,
  account: { isPrimaryAccountHolder: true, isFleetOrFleetPayPerWash: false, accountVehicles: [] as object[] },
  closestLocationByGeoLocation: { ...site, allow_membership_sales: true } as object | undefined,
};

function signIn({ firstLogin, impersonatingUserId, account, closestLocationByGeoLocation } = ASKED) {
  renderWithTheme(
    <UserImpersonationContextProvider value={{ impersonatingUserId } as never}>
      <UserContextProvider value={{ firstLogin } as never}>
        <LocationContextProvider value={{ closestLocationByGeoLocation } as never}>
          <GarageContextProvider value={{} as never}>
            <AccountDataContextProvider value={account as never}>
              <PlanSignUpGuard>
                <Text>Inside</Text>
              </PlanSignUpGuard>
            </AccountDataContextProvider>
          </GarageContextProvider>
        </LocationContextProvider>
      </UserContextProvider>
    </UserImpersonationContextProvider>,
  );
}

test('someone new without a vehicle is asked for one, and may skip it', async () => {
  signIn();
  expect(screen.getByRole('header', { name: 'Add Vehicle' })).toBeVisible();
  expect(screen.queryByText('Inside')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Skip' }));
  expect(screen.getByText('Inside')).toBeVisible();
});

const { account } = ASKED;

test.each<[string, Partial<typeof ASKED>]>([
  ['who comes back', { firstLogin: false }],
  ['who has a vehicle', { account: { ...account, accountVehicles: [{}] } }],
  ["on someone else's account", { account: { ...account, isPrimaryAccountHolder: false } }],
  ['of a fleet', { account: { ...account, isFleetOrFleetPayPerWash: true } }],
  ['for whom staff act', { impersonatingUserId: 'user-member' }],
  ['who is nowhere near a site', { closestLocationByGeoLocation: undefined }],
  ['near a site without memberships', { closestLocationByGeoLocation: { ...site, allow_membership_sales: false } }],
])('a customer %s is let in at once', (_, difference) => {
  signIn({ ...ASKED, ...difference });
  expect(screen.getByText('Inside')).toBeVisible();
});
