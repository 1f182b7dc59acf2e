import { subscribe } from '@sandbox/data/accounts';
import { inCustomerApp } from '@test/inCustomerApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { TEST_IDS } from '@/core';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import { useProductsContext } from '@/features/products/ProductsContext';
import { useWizardContext, WizardProvider } from '@/ui';
import { MembershipPlanPaymentTab } from './MembershipPlanPaymentTab';

const user = userEvent.setup();

/** For which an invoice was asked. */
const getSites = () =>
  sandbox.requests
    .filter(({ path }) => path.endsWith('create-purchase'))
    .map(({ body }) => (body as { locationId: string }).locationId);
const getOpenInvoices = () => sandbox.data.invoices.filter(({ status }) => status === 'draft' || status === 'open');

const CAPITOL_EAST = { latitude: 43.1012, longitude: -89.3521 };

let wizard: ReturnType<typeof useWizardContext>;
let moveTo: ReturnType<typeof useLocationContext>['handleOverrideUserCoordinates'];

/** Somebody who has chosen a year of Gloss that is paid at once. */
function SignUp({ children }: PropsWithChildren) {
  const { productsForCurrentUser } = useProductsContext();
  const { selectedVehicle } = useGarageContext();
  wizard = useWizardContext();
  moveTo = useLocationContext().handleOverrideUserCoordinates;
  const product = productsForCurrentUser?.find(({ name }) => name === 'Gloss');
  const price = product?.prices.find(({ prepaid_price_in_cents }) => prepaid_price_in_cents);
  return (
    selectedVehicle &&
    price && (
      <PlanSignupProvider initialProduct={product} initialPrice={price} acknowledgmentKey="NONE">
        {children}
      </PlanSignupProvider>
    )
  );
}

/** For the vehicle of Nora Newell. */
function open({ hasCard = true, handleSkip }: { hasCard?: boolean; handleSkip?: () => void } = {}) {
  const [card] = sandbox.data.cards;
  if (card && hasCard) sandbox.data.cards.push({ ...card, id: 'pm_new', userId: 'user-new', isDefault: true });
  const step = <MembershipPlanPaymentTab handleSkip={handleSkip} />;
  render(
    <WizardProvider
      WizardController={SignUp}
      initialTabs={[
        { key: 'Payment', label: 'Payment', component: step, hideNav: true },
        { key: 'Elsewhere', label: 'Elsewhere' },
      ]}
    />,
    { wrapper: inCustomerApp('new') },
  );
}

/** The step is drawn anew when its invoice comes. */
const findCheckout = (isEnabled: boolean) =>
  waitFor(() => {
    const button = screen.getByRole('button', { name: 'Checkout' });
    if (isEnabled) expect(button).toBeEnabled();
    else expect(button).toBeDisabled();
  });

test('there is one invoice: that of the site where the customer is, also when they come back', async () => {
  open();
  await findCheckout(true);
  expect(screen.getByText('$349.90 ($29.16 x 12 months)')).toBeVisible();
  act(() => wizard.goToStep('Elsewhere'));
  act(() => wizard.goToStep('Payment'));
  await findCheckout(true);
  expect(getSites()).toEqual(['site-2']);

  act(() => moveTo(CAPITOL_EAST));
  await waitFor(() => expect(getSites()).toEqual(['site-2', 'site-1']));
  await findCheckout(true);
  await waitFor(() => expect(getOpenInvoices()).toHaveLength(1));
});

test('a gift card pays for a part of it', async () => {
  open();
  await pressText('Apply gift card');
  await act(async () => fireEvent.changeText(screen.getByLabelText('Enter Gift Card Code'), 'GIFT2500'));
  await press('Apply Code');
  await waitFor(() => expect(screen.getByText('$344.14')).toBeVisible());
});

test('without a card nobody can pay, and whoever may skip can cancel', async () => {
  const skip = jest.fn();
  open({ hasCard: false, handleSkip: skip });
  await waitFor(() => expect(screen.getByText('No saved payment methods')).toBeVisible());
  await findCheckout(false);
  // The payment sheet has one of its own.
  await user.press(screen.getByTestId(TEST_IDS.PaymentScreen_EkButton_Cancel));
  expect(skip).toHaveBeenCalled();
});

test('whoever can not have the term reads why', async () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  const price = sandbox.data.products[0]?.prices[0];
  open();
  await findCheckout(true);
  // Somebody else has joined with the car meanwhile.
  if (account?.vehicles[0] && price) subscribe(account.vehicles[0], price);
  act(() => moveTo(CAPITOL_EAST));
  expect(await screen.findByText('There is a membership already.')).toBeVisible();
  await findCheckout(false);
});

test('without an invoice there is nothing to pay', async () => {
  sandbox.failAlways('create-purchase', 500);
  open();
  await waitFor(() => expect(screen.getByText('Something went wrong')).toBeVisible());
  await findCheckout(false);
  expect(screen.queryByTestId(TEST_IDS.PaymentScreen_EkButton_Cancel)).toBeNull();
});
