import { inCustomerApp } from '@test/inCustomerApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, type ReactNode, use } from 'react';
import { Text } from 'react-native';
import { useGarageContext } from '@/features/garage/GarageContext';
import { type PlanSignup, usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import { EPlanSignupStep } from '@/features/plans/wizard/EPlanSignupStep';
import { useProductsContext } from '@/features/products/ProductsContext';
import { type EvoxData, EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { useWizardContext, WizardProvider } from '@/ui';
import { MemberShipUpsellPlanTab } from './MemberShipUpsellPlanTab';
import { MembershipAddVehicleTab } from './MembershipAddVehicleTab';
import { MembershipBasePlanTab } from './MembershipBasePlanTab';
import { MembershipSelectVehicleTab } from './MembershipSelectVehicleTab';
import { MembershipTermsTab } from './MembershipTermsTab';
import { MembershipUpgradeSelectVehicleTab, NO_ELIGIBLE_VEHICLES_MESSAGE } from './MembershipUpgradeSelectVehicleTab';

const getPlans = () => screen.getAllByRole('button', { name: /Plan$|Selected$/ }).map(button => button.props);

let signup: PlanSignup;
let wizard: ReturnType<typeof useWizardContext>;
let garage: ReturnType<typeof useGarageContext> | undefined;
let vehicleData: EvoxData;

function SignUp({ children }: PropsWithChildren) {
  const { productsForCurrentUser } = useProductsContext();
  return (
    productsForCurrentUser && (
      <PlanSignupProvider initialProducts={productsForCurrentUser} acknowledgmentKey="NONE">
        <Watch />
        {children}
      </PlanSignupProvider>
    )
  );
}

function Watch() {
  signup = usePlanSignup();
  wizard = useWizardContext();
  garage = useGarageContext();
  vehicleData = use(EvoxDataContext);
  return null;
}

/** One step, and the next one. */
async function open(step: ReactNode, as = 'new', params?: object) {
  const next = { key: EPlanSignupStep.Payment, label: 'Payment', component: <Text>The next step</Text> };
  garage = undefined;
  render(
    <WizardProvider
      WizardController={SignUp}
      initialTabs={[{ key: 'This', label: 'This', component: step, hideNav: true }, next]}
    />,
    { wrapper: inCustomerApp(as, { params }) },
  );
  await waitFor(() => expect(garage?.selectedVehicle).toBeTruthy());
}

const findNextStep = () => screen.findByText('The next step');

test('who joins is offered the plans, and the larger ones only on top of them', async () => {
  await open(<MembershipBasePlanTab />, 'new', { dealCode: 'FIVE' });
  await screen.findByText('*Any coupons for order will be applied at checkout');
  expect(getPlans().map(({ accessibilityLabel }) => accessibilityLabel)).toEqual([
    'Bright Select Plan',
    'Shine Select Plan',
    'Gloss Select Plan',
  ]);

  await press('Shine Select Plan');
  const [monthly] = signup.selectedProduct?.prices ?? [];
  act(() => signup.setSelectedPrice(monthly ?? null));
  // Whoever presses it again doesn't have to begin anew.
  await press('Shine Selected');
  expect(signup.selectedPrice).toBe(monthly);
});

test('a member sees every plan, and theirs is no choice', async () => {
  await open(<MembershipBasePlanTab />, 'member');
  expect(await screen.findByRole('button', { name: 'Gloss Current Plan' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Mirror Select Plan' })).toBeEnabled();
  expect(screen.queryByText(/^\*Any coupons/)).toBeNull();
});

test('whoever comes back and skips the larger plan pays for the one they chose first', async () => {
  await open(<MemberShipUpsellPlanTab />);
  const [, shine] = signup.products ?? [];
  act(() => signup.setSelectedProduct(shine ?? null));
  await press('Mirror Select Plan');
  expect(signup.selectedProduct?.name).toBe('Mirror');

  act(() => wizard.goToStep(EPlanSignupStep.Payment));
  act(() => wizard.goToStep('This'));
  await press('SKIP FOR NOW');
  expect(signup.selectedProduct?.name).toBe('Shine');
});

test('the term that is pressed is the one to pay, at what it costs for this vehicle', async () => {
  await open(<MembershipTermsTab />, 'family');
  await act(async () => garage?.selectVehicle(304, 'account-3'));
  const gloss = signup.products?.find(({ name }) => name === 'Gloss');
  act(() => signup.setSelectedProduct(gloss ?? null));
  await press(/Monthly/);
  expect(await findNextStep()).toBeVisible();
  expect(signup.selectedPrice).toMatchObject({ id: 301, amount: 2799 });
});

describe('the vehicle', () => {
  const PLATE = { license_plate_state: 'WI', license_plate_number: 'WSH777' };
  const ESCAPE = { year: 2020, make: 'Ford', model: 'Escape', body: 'SUV' };
  const getVehicles = () => sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new')?.vehicles ?? [];

  test('that is added is changed, not added again, by whoever comes back', async () => {
    await open(<MembershipAddVehicleTab />);
    await act(() =>
      vehicleData.setVehicleInitialValues({
        ...PLATE,
        ...ESCAPE,
        color: { id: 6021, vif_id: 602, name: 'Lake Blue' },
      }),
    );
    await press('Continue');
    expect(await findNextStep()).toBeVisible();
    expect(getVehicles().map(({ license_plate_number }) => license_plate_number)).toEqual(['NEW101', 'WSH777']);

    act(() => wizard.goToStep('This'));
    expect(await screen.findByText('Escape')).toBeVisible();
    await press('Continue');
    expect(await findNextStep()).toBeVisible();
    expect(getVehicles()).toHaveLength(2);
  });

  test('is one without a plan', async () => {
    await open(<MembershipSelectVehicleTab handleSkip={() => {}} />, 'family');
    await pressText('WI FAM304');
    expect(screen.queryByText('WI FAM301')).toBeNull();
    expect(await findNextStep()).toBeVisible();
    expect(garage?.selectedVehicle?.id).toBe(304);
  });
});

describe('an offer for another plan', () => {
  const ELIGIBLE = 'deals/get-eligible-vehicles-for-deal';
  const navToAddVehicleTab = jest.fn();
  const step = <MembershipUpgradeSelectVehicleTab dealId="deal-9" navToAddVehicleTab={navToAddVehicleTab} />;

  test('is for the vehicles that the server names', async () => {
    await open(step, 'family');
    await pressText('WI FAM302');
    expect(screen.queryByText('WI FAM304')).toBeNull();
    expect(await findNextStep()).toBeVisible();
    expect(garage?.selectedVehicle?.id).toBe(302);
  });

  test('leads to a new vehicle where it is for none', async () => {
    await open(step);
    expect(await screen.findByText(NO_ELIGIBLE_VEHICLES_MESSAGE)).toBeVisible();
    await press('Add New');
    expect(navToAddVehicleTab).toHaveBeenCalled();
  });

  test('tells when the server can not be asked', async () => {
    sandbox.failNext(ELIGIBLE, 500);
    await open(step, 'family');
    expect(await screen.findByText('Unable to load eligible vehicles. Please try again.')).toBeVisible();
  });
});
