import { describeInvoice } from '@sandbox/billing/describeInvoice';
import { createInvoice } from '@sandbox/billing/invoices';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { EIntegrationKeys, EProductCategory } from '@/common';
import { IntegrationContextProvider, ModeProvider } from '@/core';
import { CheckoutForTests } from '@/features/checkout/CheckoutForTests';
import { EmployeeContextProvider } from '@/features/checkout/employees/EmployeeContext';
import { useRetailWashInvoiceContext } from '@/features/checkout/invoices/RetailWashInvoiceContext';
import { RetailWashInvoiceProvider } from '@/features/checkout/invoices/RetailWashInvoiceProvider';
import { useTotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { GetWashContextProvider, type GetWashContextValue } from '@/features/checkout/wash-selection/GetWashContext';
import { BottomSheetProvider } from '@/ui';
import { AddRemoveDiscountsCard } from './AddRemoveDiscountsCard';

beforeEach(() => {
  sandbox.data.billing.taxPercent = 0;
});

test('a code takes its discount off the wash, until it is removed', async () => {
  const sale = start({ hasMotorClub: false });
  await pressText('Apply Promotion');
  await enter('Enter Promo Code', 'SAVE5', 'Apply Code');
  fireEvent.press(await screen.findByLabelText('Remove $5.00 off'));
  expect(await screen.findByText('Apply Promotion')).toBeVisible();
  expect(sale.promoCode).toBeNull();
});

describe('the code of a link', () => {
  test('is applied by itself', async () => {
    start({ linkedCode: 'HALF' });
    expect(await screen.findByText('($7.00)')).toBeVisible();
  });

  test('is applied after another change that was on its way', async () => {
    const release = sandbox.holdNext('wash-wizard/apply-tip-to-invoice');
    const sale = start({ linkedCode: 'HALF' });
    await pressText('Tip');
    await waitFor(() => expect(countCalls('validate-pay-per-wash')).toBe(1));
    await act(async () => release());

    expect(await screen.findByText('($7.00)')).toBeVisible();
    expect(sale.tip).toBe(300);
  });

  test('is forgotten when it is refused', async () => {
    start({ linkedCode: 'LASTYEAR' });
    await waitFor(() => expect(countCalls('validate-pay-per-wash')).toBe(1));
    expect(await screen.findByText('Apply Promotion')).toBeVisible();
    expect(countCalls('apply-promo-code-to-invoice')).toBe(0);
  });
});

describe('a member of the motor club', () => {
  beforeEach(async () => {
    start({ hasMotorClub: true });
    await pressText('Apply Promotion');
    await pressText('Add AAA Membership');
  });

  test('gets the discount for their number', async () => {
    await enter('Enter AAA Membership Number', '4290010012345678', 'Apply');
    expect(await screen.findByText('($1.40)')).toBeVisible();
    expect(sandbox.requests.at(-1)?.body).toMatchObject({ aaaMembershipNumber: '4290010012345678' });
  });

  test.each([
    ['4290 0100 1234 5678', 'AAA membership number must be 16 digits.', 0],
    ['4290010087654321', 'This AAA membership is no longer active.', 1],
  ])('is told what is wrong with %s', async (number, reason, calls) => {
    await enter('Enter AAA Membership Number', number, 'Apply');
    expect(await screen.findByText(reason)).toBeVisible();
    expect(countCalls('aaa/try-add-membership')).toBe(calls);
  });
});

const countCalls = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path)).length;

async function enter(label: string, text: string, button: string) {
  fireEvent.changeText(await screen.findByLabelText(label), text);
  await waitFor(() => expect(screen.getByRole('button', { name: button })).toBeEnabled());
  await act(async () => void fireEvent.press(screen.getByText(button)));
}

type Purchase = { linkedCode?: string; hasMotorClub?: boolean };

function start({ linkedCode, hasMotorClub = false }: Purchase) {
  const sale = createInvoice(sandbox.data, 'user-member', [
    { type: EProductCategory.WashType, label: 'Shine', amount: 1400, id: 2 },
  ]);
  const integrations = {
    activeIntegrationsByKey: { [EIntegrationKeys.AAA]: hasMotorClub ? [{ id: 3, key: EIntegrationKeys.AAA }] : [] },
    activeIntegrationsById: {},
    loadingActiveIntegrations: false,
  };
  const wash = {
    washSelections: {},
    wizardLocation: sandbox.data.sites[0],
    initialPromoCode: linkedCode,
  } as GetWashContextValue;

  render(
    <ModeProvider>
      <IntegrationContextProvider value={integrations}>
        <CheckoutForTests>
          <BottomSheetProvider>
            <EmployeeContextProvider value={{ employee: null }}>
              <GetWashContextProvider value={wash}>
                <RetailWashInvoiceProvider
                  initialInvoice={describeInvoice(sandbox.data, sale)}
                  vehicleId={201}
                  tunnelSessionId={null}
                  onOutdated={() => {}}
                >
                  <Checkout linkedCode={linkedCode} />
                </RetailWashInvoiceProvider>
              </GetWashContextProvider>
            </EmployeeContextProvider>
          </BottomSheetProvider>
        </CheckoutForTests>
      </IntegrationContextProvider>
    </ModeProvider>,
  );
  return sale;
}

function Checkout({ linkedCode }: { linkedCode?: string }) {
  const { invoice, loadingInvoice, updateInvoiceAddTip } = useRetailWashInvoiceContext();
  const [initialPromoCode, setInitialPromoCode] = useState<string | null | undefined>(linkedCode);
  return (
    <>
      <Text onPress={() => updateInvoiceAddTip(300)}>Tip</Text>
      <AddRemoveDiscountsCard
        cardData={useTotalCardData(invoice)}
        loading={loadingInvoice}
        initialPromoCode={initialPromoCode}
        setInitialPromoCode={setInitialPromoCode}
      />
    </>
  );
}
