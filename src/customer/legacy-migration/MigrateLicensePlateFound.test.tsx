import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { EFindPlanResultStatus } from '@/common';
import { useOnChange } from '@/core';
import {
  type MigrationGlobalContextValue,
  useMigrationGlobalContextCustomerApp,
} from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { MigrateLicensePlateFound } from './MigrateLicensePlateFound';

const FOUND = { status: EFindPlanResultStatus.Success, plan: { id: 11, pos_plan_id: 'P11' } } as const;

let carried: MigrationGlobalContextValue;
let leave = () => {};

/** A vehicle was being added when its plate turned out to have a plan. */
function Offer() {
  const context = useMigrationGlobalContextCustomerApp();
  const [isOpen, setIsOpen] = useState(true);
  useOnChange(() => {
    context.setMigratedPlanData(FOUND);
    context.setPendingVehicleDetailsFromGarageAdd({ year: 2020, make: 'Ford' });
  }, []);
  useOnChange(() => {
    carried = context;
    leave = () => setIsOpen(false);
  }, [context]);
  return isOpen && <MigrateLicensePlateFound />;
}

beforeEach(async () => {
  const App = inCustomerApp();
  render(
    <App>
      <Offer />
    </App>,
  );
  await screen.findByText('We know this car!');
});

test('an offer that is left, by whichever way, leaves nothing to the next car', () => {
  expect(carried.migratedPlanData).toBe(FOUND);
  act(() => leave());
  expect(carried.migratedPlanData).toBeUndefined();
  expect(carried.pendingVehicleDetailsFromGarageAdd).toBeUndefined();
});

test('whoever accepts gets to the plan, with the details of the car', async () => {
  await userEvent.press(screen.getByRole('button', { name: 'Yes, migrate membership' }));
  expect(getRoute()).toEqual(['MigrateExistingPlanRoot', { screen: 'MembershipFound', params: { posPlanId: 'P11' } }]);
  expect(carried.pendingVehicleDetailsFromGarageAdd).toEqual({ year: 2020, make: 'Ford' });
});
