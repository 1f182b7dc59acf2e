import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { EAccountApproach, EAccountType, ELegacyMemberMigrationId, EZudUserLegacyMigrationStatusId } from '@/common';
import { PauseLoading } from '@/core';
import { MigrationGlobalProviderCustomerApp } from '@/customer/legacy-migration/MigrationGlobalProviderCustomerApp';
import { MigrationNavigator } from '@/customer/legacy-migration/MigrationNavigator';
import { MigrationGuard } from '@/customer/navigation/guards/MigrationGuard';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import { UserContextProvider, useUserContext } from '@/customer/user/UserContext';
import { useLocationContext } from '@/features/locations/LocationContext';

const QUESTION = 'Do you have an existing membership to migrate?';

function FirstLogin({ isFirst, children }: PropsWithChildren<{ isFirst: boolean }>) {
  return <UserContextProvider value={{ ...useUserContext(), firstLogin: isFirst }}>{children}</UserContextProvider>;
}

let refreshLocations: () => Promise<unknown>;

function SitesForTests() {
  refreshLocations = useLocationContext().refreshLocations;
  return null;
}

function signIn({ as = 'new', isFirst = true } = {}) {
  render(
    <FirstLogin isFirst={isFirst}>
      <MigrationGlobalProviderCustomerApp>
        <SitesForTests />
        <MigrationGuard>
          <PauseLoading>
            <Text>Inside</Text>
          </PauseLoading>
        </MigrationGuard>
      </MigrationGlobalProviderCustomerApp>
    </FirstLogin>,
    { wrapper: inCustomerApp(as) },
  );
}

const strategy = (id: ELegacyMemberMigrationId) => {
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id = id;
};
beforeEach(() => strategy(ELegacyMemberMigrationId.SearchAndMigrate));

const change = (account: Partial<(typeof sandbox.data.accounts)[number]>, holder = 'user-new') =>
  sandbox.data.accounts
    .filter(({ holderId }) => holderId === holder)
    .forEach(found => {
      Object.assign(found, account);
    });

test('someone new is asked for an earlier plan, and gets in without one', async () => {
  signIn();
  await screen.findByText(QUESTION);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await press('NO');
  await screen.findByText('Inside');
});

test.each<[string, Parameters<typeof signIn>[0], () => void]>([
  ['who comes back', { isFirst: false }, () => {}],
  ['whose tenant only lets staff search', {}, () => strategy(ELegacyMemberMigrationId.Search)],
  ['of a fleet', {}, () => change({ account_type__c: EAccountType.Fleet })],
  [
    'who was invited to the garage of somebody else',
    {},
    () => {
      const members = ['user-family', 'user-new'].map(userId => ({ userId, priceId: null }));
      change({ holderId: 'user-family', members });
    },
  ],
  [
    'whose account can not join a plan in the app',
    {},
    () => change({ account_approach__c: EAccountApproach.ChargePerVehicleSingle }),
  ],
  [
    'whose whole account is a member already',
    { as: 'member' },
    () => {
      const plan = sandbox.data.accounts.flatMap(({ vehicles }) => vehicles).find(({ vehicleId }) => vehicleId === 201);
      const { subscription, price_id } = plan ?? {};
      change({ account_approach__c: EAccountApproach.ChargePerUser, subscription, price_id }, 'user-member');
    },
  ],
  [
    'whose tenant lets nobody search by plate or tag',
    {},
    () => {
      sandbox.data.branding.generalInformation.pos_migration_search_options = 'User Info';
    },
  ],
  [
    'whose closest site does not take part',
    {},
    () => {
      for (const site of sandbox.data.sites) site.allow_migrate_memberships = false;
    },
  ],
])('nobody asks someone %s', async (_, circumstances, prepare) => {
  prepare();
  signIn(circumstances);
  await screen.findByText('Inside');
});

test('whom the server knows is moved along without a question, also when they come back', async () => {
  for (const person of sandbox.data.users) {
    person.zud_user_legacy_migration_status_id = EZudUserLegacyMigrationStatusId.NOT_MIGRATED;
  }
  signIn({ isFirst: false });
  await press('Continue');
  await screen.findByText('Inside');
  expect(screen.queryByText(QUESTION)).toBeNull();
});

test('a site that no longer takes part does not end what has begun', async () => {
  signIn();
  await press('YES');
  await screen.findByText('Find Your Plan');
  for (const site of sandbox.data.sites) site.allow_migrate_memberships = false;
  await act(() => refreshLocations());
  expect(screen.queryByText('Inside')).toBeNull();
  screen.getByText('Find Your Plan');
});

test.each([
  ['where nobody knows which site is close', () => placePhone(), /^We need to know where you are/],
  [
    'near a site that does not take part',
    () => {
      for (const site of sandbox.data.sites) site.allow_migrate_memberships = false;
    },
    /^Monona Shore doesn't take over earlier plans/,
  ],
])('whoever wants to bring a plan along %s reads why that is not possible', async (_, prepare, reason) => {
  prepare();
  render(<MigrationNavigator />, {
    wrapper: inCustomerApp('member', { params: { screen: EMigrationScreens.MigrationStart } }),
  });
  expect(await screen.findByText(reason)).toBeVisible();
  expect(getRoute()).toEqual(['Root', { screen: 'Home' }]);
});
