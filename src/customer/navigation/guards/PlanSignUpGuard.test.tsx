import { createVehicle, type SandboxAccount } from '@sandbox/data/accounts';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { Text } from 'react-native';
import { EAccountType } from '@/common';
import { PauseLoading } from '@/core';
import { UserContextProvider, useUserContext } from '@/customer/user/UserContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { Site } from '@/features/locations/Site';
import { type EvoxData, EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { incomingLinks } from '@/sdk/incoming-links';
import { PlanSignUpGuard } from './PlanSignUpGuard';

function FirstLogin({ isFirst, children }: PropsWithChildren<{ isFirst: boolean }>) {
  return <UserContextProvider value={{ ...useUserContext(), firstLogin: isFirst }}>{children}</UserContextProvider>;
}

let vehicleData: EvoxData;

function VehicleDataForTests() {
  vehicleData = use(EvoxDataContext);
  return null;
}

/** The customer may be let in before it is known where they are. */
function Inside() {
  const { closestLocationByGeoLocation } = useLocationContext();
  return (
    <PauseLoading>
      <Text>Inside, near {closestLocationByGeoLocation?.name ?? 'nothing'}</Text>
    </PauseLoading>
  );
}

interface Circumstances {
  isFirst?: boolean;
  account?: Partial<SandboxAccount>;
  sites?: Partial<Site>;
  actingFor?: string;
  /** The tab that a link names. */
  linkTo?: string;
}

/** Nora Newell, who has just signed up. */
function signIn({ isFirst = true, account, sites, actingFor, linkTo }: Circumstances = {}) {
  const own = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  Object.assign(own as object, { vehicles: [], ...account });
  for (const site of sandbox.data.sites) Object.assign(site, { allow_membership_sales: true, ...sites });

  const tab = sandbox.data.branding.menuOptions.find(({ name }) => name === linkTo);
  jest.spyOn(incomingLinks, 'getWaiting').mockResolvedValue(tab ? `dunbrisk://open?menuOptionId=${tab.id}` : null);

  render(
    <FirstLogin isFirst={isFirst}>
      <VehicleDataForTests />
      <PlanSignUpGuard>
        <Inside />
      </PlanSignUpGuard>
    </FirstLogin>,
    { wrapper: inCustomerApp(actingFor ? 'attendant' : 'new', { actingFor }) },
  );
}

const INSIDE = 'Inside, near Monona Shore';

test.each<[string, Circumstances]>([
  ['', {}],
  [' who comes by a link to their garage', { linkTo: 'GarageTab' }],
])('someone new without a vehicle%s is asked for one, and may skip it', async (_, circumstances) => {
  signIn(circumstances);
  expect(await screen.findByRole('header', { name: 'Add Vehicle' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  expect(screen.queryByText(INSIDE)).toBeNull();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Skip' })).toBeEnabled());
  await userEvent.press(screen.getByRole('button', { name: 'Skip' }));
  expect(await screen.findByText(INSIDE)).toBeVisible();
});

test.each([
  ['is offered a plan', () => {}, 'Select Your Plan Level', 'SKIP FOR NOW'],
  ['has no plan on offer', () => sandbox.data.products.splice(0), /There are no plans available/, 'SKIP FOR NOW'],
  ['has to wait for its plans', () => sandbox.failAlways('get-all-products', 500), 'Something went wrong', 'Back'],
])('the first vehicle %s, and its owner may go on without one', async (_, prepare, text, skip) => {
  prepare();
  signIn();
  await screen.findByRole('header', { name: 'Add Vehicle' });
  const color = { id: 6021, vif_id: 602, name: 'Lake Blue' };
  const plate = { license_plate_state: 'WI', license_plate_number: 'NORA1' };
  const vehicle = { year: 2020, make: 'Ford', model: 'Escape', body: 'SUV', color, ...plate };
  await act(() => vehicleData.setVehicleInitialValues(vehicle));
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));

  expect(await screen.findByText(text)).toBeVisible();
  expect(screen.queryByText(INSIDE)).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: skip }));
  expect(await screen.findByText(INSIDE)).toBeVisible();
});

test.each<[string, Circumstances]>([
  ['who comes back', { isFirst: false }],
  ['who has a vehicle', { account: { vehicles: [createVehicle(101, 'NEW101')] } }],
  ['of a fleet', { account: { account_type__c: EAccountType.Fleet } }],
  ['for whom staff act', { actingFor: 'user-new' }],
  ['who comes by a link to a deal', { linkTo: 'Deals' }],
  ['near a site without memberships', { sites: { allow_membership_sales: false } }],
])('a customer %s is let in at once', async (_, circumstances) => {
  signIn(circumstances);
  expect(await screen.findByText(INSIDE)).toBeVisible();
  expect(screen.queryByText('Add Vehicle')).toBeNull();
});
