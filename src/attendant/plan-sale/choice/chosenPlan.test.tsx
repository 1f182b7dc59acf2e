import { inAttendantApp } from '@test/inAttendantApp';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { EAttendantWizardScreens } from '@/attendant/navigation/EAttendantWizardScreens';
import { AttendantWizardPlanSignupManageVehicleScreen } from '@/attendant/plan-sale/AttendantWizardPlanSignupManageVehicleScreen';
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
