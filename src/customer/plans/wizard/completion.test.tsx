import { chargeAsWhole } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EAccountApproach, EAcknowledgmentKey, EAppIdId, ERetentionOfferTypeId } from '@/common';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import {
  RetentionOfferContext,
  type RetentionOfferState,
} from '@/features/membership-management/retention/RetentionOfferContext';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { PlanSignupProvider } from '@/features/plans/sign-up/PlanSignupProvider';
import { usePrepaidSubscriptionInvoiceGlobal } from '@/features/plans/wizard-tabs/usePrepaidSubscriptionInvoiceGlobal';
import type { Product } from '@/features/products/Product';
import { useProductsContext } from '@/features/products/ProductsContext';
import { preparePaymentSheet } from '@/sdk/payments';
import { WizardContext, type WizardContextValue } from '@/ui';
import { useCompletePlanSignupWithPlanWizard } from './useCompletePlanSignupWithPlanWizard';
import { useCompletePrepaidSubscriptionWithPlanWizard } from './useCompletePrepaidSubscriptionWithPlanWizard';

jest.mock('@/sdk/payments', () => ({
  ...jest.requireActual('@/sdk/payments/index.web'),
  preparePaymentSheet: jest.fn(),
}));

const [bright, , gloss, mirror] = sandbox.data.products as [Product, Product, Product, Product];
const [monthly] = bright.prices as [Product['prices'][0]];
const yearAhead = gloss.prices.find(({ prepaid_price_in_cents }) => prepaid_price_in_cents);
const goForwardAndComplete = jest.fn();

const ACCEPT = 'create-acknowledgment-acceptance';
const JOIN = 'add-vehicle-subscriptions';
const UPGRADE = 'complete-subscription-upgrade-deal';
const BEGIN_TERM = 'get-purchase';

/** The calls that change something, in their order. */
const changes = () =>
  sandbox.requests
    .map(({ path }) => path.split('/').at(-1) ?? '')
    .filter(operation => [ACCEPT, JOIN, UPGRADE, BEGIN_TERM, 'update-payment-method-zip'].includes(operation));

interface Circumstances {
  as?: 'new' | 'member';
  price?: Product['prices'][0] | null;
  hasCard?: boolean;
  hasTerms?: boolean;
  params?: object;
  offer?: Partial<RetentionOfferState>;
}

/** Nora is about to join the plan Bright with a saved card. */
async function open({
  as = 'new',
  price = monthly,
  hasCard = true,
  hasTerms = true,
  params,
  offer = {},
}: Circumstances = {}) {
  if (as === 'new' && hasCard) {
    const [card] = sandbox.data.cards;
    if (card) sandbox.data.cards.push({ ...card, id: 'pm_new', userId: 'user-new', isDefault: true });
  }
  const App = inCustomerApp(as, { params });
  const wrapper = ({ children }: PropsWithChildren) => (
    <App>
      <WizardContext value={{ goForwardAndComplete } as Partial<WizardContextValue> as WizardContextValue}>
        <PlanSignupProvider
          initialProduct={price === yearAhead ? gloss : bright}
          initialPrice={price}
          initialProducts={sandbox.data.products}
          acknowledgmentKey={hasTerms ? EAcknowledgmentKey.SelfSignUp : 'NONE'}
        >
          <RetentionOfferContext value={offer as RetentionOfferState}>{children}</RetentionOfferContext>
        </PlanSignupProvider>
      </WizardContext>
    </App>
  );

  const { result } = renderHook(
    () => {
      const { currentMobileUser: user } = useUserContext();
      const { account } = useAccountData();
      const { selectedVehicle } = useGarageContext();
      const { closestLocation } = useClosestLocation();
      const { allProducts } = useProductsContext();
      const { defaultPaymentMethod } = usePaymentMethodsContext();
      const signup = usePlanSignup();
      const { loadingInvoice } = usePrepaidSubscriptionInvoiceGlobal({
        user,
        accountId: account.external_id__c,
        appId: EAppIdId.APP,
        vehicleId: selectedVehicle?.id,
      });
      const regular = useCompletePlanSignupWithPlanWizard(user);
      const prepaid = useCompletePrepaidSubscriptionWithPlanWizard();
      const isLoading = signup.planAcknowledgmentData.loadingData || loadingInvoice || !allProducts;
      const isReady = !isLoading && !!selectedVehicle && !!closestLocation && !!defaultPaymentMethod === hasCard;
      return { isReady, completion: price === yearAhead ? prepaid : regular };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current?.isReady).toBe(true));
  return {
    pay: () => act(() => result.current.completion.completePaymentScreenStep()),
    sign: () => act(() => result.current.completion.completeAcknowledgementScreenStep('data:signature')),
  };
}

test('terms come before the payment, and the wash after it', async () => {
  const { pay, sign } = await open();
  expect(await pay()).toBe(false);
  expect(goForwardAndComplete).toHaveBeenCalled();
  expect(changes()).toEqual([]);

  expect(await Promise.all([sign(), sign()])).toEqual([true, false]);
  expect(changes()).toEqual([ACCEPT, JOIN]);
  expect(getRoute()).toEqual(['Root', expect.objectContaining({ screen: 'Wash' })]);
});

test('nobody pays whose agreement was not saved', async () => {
  const { sign } = await open();
  sandbox.failNext(ACCEPT, 500);
  expect(await sign()).toBe(false);
  expect(changes()).toEqual([ACCEPT]);
  expect(await screen.findByText('Oh, no! Something went wrong!')).toBeTruthy();

  expect(await sign()).toBe(true);
});

test.each([
  ['gets that of the customer first', () => {}],
  ['is charged, too, where it can get none', () => sandbox.failNext('update-payment-method-zip', 500)],
])('a card without a zip code %s', async (_, prepare) => {
  for (const card of sandbox.data.cards) card.billing_details = null;
  const { pay } = await open({ hasTerms: false });
  prepare();
  expect(await pay()).toBe(true);
  expect(changes()).toEqual(['update-payment-method-zip', JOIN]);
});

test.each<[string, Circumstances]>([
  ['Please select a plan before continuing.', { price: null }],
  ['Please add a payment method before purchasing plan.', { hasCard: false }],
  ['Please add a payment method before purchasing plan.', { hasCard: false, price: yearAhead }],
])('"%s"', async (message, circumstances) => {
  const { pay } = await open({ ...circumstances, hasTerms: false });
  expect(await pay()).toBe(false);
  expect(await screen.findByText(message)).toBeTruthy();
  expect(changes()).toEqual([]);
});

test('a member who takes a smaller plan instead of leaving has accepted that offer, before its screen goes', async () => {
  const places: unknown[] = [];
  const offer = {
    retentionOffer: { id: 5, name: 'Stay', retention_offer_type_id: ERetentionOfferTypeId.Downgrade },
    maybeRespondRetentionOffer: async (...answer: unknown[]) => void places.push([getRoute()[0], answer[1]]),
  };
  const { pay } = await open({ as: 'member', hasTerms: false, offer });
  sandbox.failNext('log-retention-offer-action', 500);
  expect(await pay()).toBe(true);
  expect(places).toEqual([['Here', true]]);
  expect(getRoute()[0]).toBe('Root');
  expect(sandbox.requests.find(({ path }) => path.endsWith('log-retention-offer-action'))?.body).toMatchObject({
    modification: {
      source: 'RETENTION_OFFER_ACCEPTED',
      comment: 'MBR201 - Current Plan: Gloss - Retention Offer: Stay - Downgrade - Downsell to plan: Bright',
    },
  });
});

describe('a deal that moves a member to another plan', () => {
  const deal = { as: 'member', hasTerms: false, params: { subscriptionUpgradeDealId: 'deal-9' } } as const;

  test('is completed once, whatever fails after that', async () => {
    const { pay } = await open(deal);
    sandbox.failAlways('me-compressed', 500);
    expect(await pay()).toBe(true);
    expect(changes()).toEqual([UPGRADE]);
  });

  test.each([
    ['is lost', () => sandbox.loseNext(UPGRADE)],
    ['comes when a gateway has given up', () => sandbox.finishLate(UPGRADE)],
  ])('is completed at once and once when the answer %s', async (_, disturb) => {
    const { pay } = await open({ ...deal, price: mirror.prices[0] });
    disturb();
    expect(await pay()).toBe(true);
    expect(changes()).toEqual([UPGRADE]);
  });

  test('is found where the plan is that of the account', async () => {
    const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member');
    if (account) chargeAsWhole(account, EAccountApproach.ChargePerUser);
    const { pay } = await open({ ...deal, price: mirror.prices[0] });
    sandbox.loseNext(UPGRADE);
    expect(await pay()).toBe(true);
  });

  test('is told when the server refuses it', async () => {
    const { pay } = await open({ ...deal, as: 'new' });
    expect(await pay()).toBe(false);
    expect(await screen.findByText('Failed to complete subscription upgrade. Please try again.')).toBeTruthy();
  });
});

describe('a term that is paid at once', () => {
  const present = jest.fn();
  beforeEach(() => {
    jest.mocked(preparePaymentSheet).mockResolvedValue({ present: present.mockResolvedValue(undefined) });
  });

  test('is paid once, and begins at the next attempt when that failed', async () => {
    const { pay } = await open({ price: yearAhead, hasTerms: false });
    sandbox.failNext(BEGIN_TERM, 500);
    expect(await pay()).toBe(false);
    expect(await screen.findByText(/Your payment went through, but/)).toBeTruthy();

    // The payment provider tells the platform.
    for (const invoice of sandbox.data.invoices) invoice.status = 'paid';
    expect(await pay()).toBe(true);
    expect(present).toHaveBeenCalledTimes(1);
    expect(changes()).toEqual([BEGIN_TERM, BEGIN_TERM]);
  });

  test('can be paid later by whoever closes the payment sheet', async () => {
    const { pay } = await open({ price: yearAhead, hasTerms: false });
    present.mockResolvedValueOnce({ code: 'Canceled' });
    expect(await pay()).toBe(false);
    expect(screen.queryByText(/Something went wrong/)).toBeNull();
    expect(changes()).toEqual([]);
    expect(sandbox.data.invoices.at(-1)?.status).toBe('open');
  });
});
