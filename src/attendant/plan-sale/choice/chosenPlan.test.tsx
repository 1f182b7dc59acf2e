import { inAttendantApp } from '@test/inAttendantApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { AttendantWizardPlanCheckoutScreen } from '@/attendant/plan-sale/AttendantWizardPlanCheckoutScreen';
import { AttendantWizardPlanSignupManageVehicleScreen } from '@/attendant/plan-sale/AttendantWizardPlanSignupManageVehicleScreen';
import { AttendantWizardSelectPlanScreen } from '@/attendant/plan-sale/AttendantWizardSelectPlanScreen';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { navigationRef } from '@/core';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';

let signup: ReturnType<typeof usePlanSignup>;
beforeEach(() => {
  signup = undefined as never;
});

function VehicleStep() {
  signup = usePlanSignup();
  return signup.selectedPrice && <AttendantWizardPlanSignupManageVehicleScreen />;
}

function Checkout() {
  signup = usePlanSignup();
  const { impersonationComplete } = useUserContextAttendantApp();
  return impersonationComplete && signup.selectedPrice && <AttendantWizardPlanCheckoutScreen />;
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

test("a further car costs less, also where the tenant doesn't say how accounts are charged", async () => {
  Object.assign(sandbox.data.branding.generalInformation, { account_standard_approach__c: null });
  const wrapper = inAttendantApp('attendant', { serving: 'user-family', vehicleId: 304 });
  render(<AttendantWizardSelectPlanScreen />, { wrapper });
  expect(await screen.findByText(/15\.99/)).toBeOnTheScreen();
});

test('a member who chooses their own plan once more is told that they have it', async () => {
  const { vehicleId, price_id } =
    sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0] ?? {};
  render(<Checkout />, { wrapper: inAttendantApp('attendant', { serving: 'user-member', vehicleId }) });
  const findOwn = () => signup?.products?.find(({ prices }) => prices.some(({ id }) => id === price_id));
  await waitFor(() => expect(findOwn()).toBeDefined());
  act(() => {
    signup.setSelectedProduct(findOwn() ?? null);
    signup.setSelectedPrice(findOwn()?.prices.find(({ id }) => id === price_id) ?? null);
  });
  expect(await screen.findByText(/has this plan already/)).toBeOnTheScreen();
});
