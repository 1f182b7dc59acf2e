import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { AttendantWizardPlanSignupManageVehicleScreen } from '@/attendant/plan-sale/AttendantWizardPlanSignupManageVehicleScreen';
import { AttendantWizardSelectPlanScreen } from '@/attendant/plan-sale/AttendantWizardSelectPlanScreen';
import { navigationRef } from '@/core';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';

let signup: ReturnType<typeof usePlanSignup>;

function VehicleStep() {
  signup = usePlanSignup();
  return signup.selectedPrice && <AttendantWizardPlanSignupManageVehicleScreen />;
}

test('whoever looks at the earlier plan of their car, and leaves it, buys the plan that they had chosen', async () => {
  render(<VehicleStep />, { wrapper: inAttendantApp('attendant', { serving: 'user-new' }) });
  await waitFor(() => expect(signup?.products?.length).toBeGreaterThan(1));
  const [bright, shine] = signup.products ?? [];
  const choose = (plan = bright) => {
    signup.setSelectedProduct(plan ?? null);
    signup.setSelectedPrice(plan?.prices[1] ?? null);
  };
  act(() => choose(bright));
  expect(await screen.findByLabelText('License Plate Number')).toBeOnTheScreen();

  act(() => navigationRef.navigate(EAttendantWizardScreens.MigrateLicensePlateFound as never));
  act(() => {
    signup.setPosPlanId('P11');
    choose(shine);
  });
  expect(signup.selectedProduct?.id).toBe(shine?.id);
  act(() => navigationRef.goBack());

  await waitFor(() => expect(signup.posPlanId).toBeNull());
  expect([signup.selectedProduct?.id, signup.selectedPrice?.id]).toEqual([bright?.id, bright?.prices[1]?.id]);
});

test('nobody is told that there are no plans while they are on their way', async () => {
  const release = sandbox.holdNext('get-all-products');
  render(
    <>
      <Text>Opened</Text>
      <AttendantWizardSelectPlanScreen />
    </>,
    { wrapper: inAttendantApp('attendant', { serving: 'user-new' }) },
  );
  expect(await screen.findByText('Opened')).toBeOnTheScreen();
  expect(screen.queryByText(/There are no products/)).toBeNull();
  await act(async () => release());
  expect(await screen.findByRole('button', { name: 'Bright Select Plan' })).toBeOnTheScreen();
});
