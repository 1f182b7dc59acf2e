import { createSandbox } from '@sandbox/createSandbox';
import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BrandingContextProvider, selectBranding } from '@/core';
import { GetWashContextProvider, type GetWashContextValue } from '@/features/checkout/wash-selection/GetWashContext';
import type { Site } from '@/features/locations/Site';
import { BottomSheetProvider, ModalProvider } from '@/ui';
import { AddRemoveTipCard } from './AddRemoveTipCard';

test.each([
  ['1', 100],
  ['12.34', 1234],
  ['0.29', null],
  ['1.29', 129],
  ['20', 2000],
  ['20.01', null],
])('a tip of %s dollars, where 20 is the most, is %s cents', async (typed, cents) => {
  const { addTip } = await openSheet({ max_tip_amount: 20 });
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();

  await act(async () => fireEvent.changeText(screen.getByLabelText('Tip Amount'), typed));
  if (cents === null) {
    expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
    return;
  }
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
  await act(async () => void fireEvent.press(screen.getByText('Submit')));
  await act(async () => void fireEvent.press(screen.getByText('Submit')));
  expect(addTip.mock.calls).toEqual([[cents]]);
});

test('a tip that could not be added is no secret', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { addTip } = await openSheet({ max_tip_amount: null });
  addTip.mockRejectedValue(new Error('Busy'));
  await act(async () => fireEvent.changeText(screen.getByLabelText('Tip Amount'), '99.99'));
  await act(async () => void fireEvent.press(screen.getByText('Submit')));
  expect(await screen.findByText('Your tip was not added. Please try again.')).toBeTruthy();
});

test('who changes their mind leaves without a tip', async () => {
  const { addTip } = await openSheet();
  await act(async () => void fireEvent.press(screen.getByText('Cancel')));
  await waitFor(() => expect(screen.queryByText('How much would you like to tip?')).toBeNull());
  expect(addTip).not.toHaveBeenCalled();
});

test('sites that take no tips offer none', () => {
  renderCard({ enable_tipping: false });
  expect(screen.queryByText('Add a tip')).toBeNull();
});

test('once the payment sheet has been open the invoice takes no tip any more, and none is offered', () => {
  renderCard({ enable_tipping: true }, undefined, 'open');
  expect(screen.queryByText('Add a tip')).toBeNull();
});

async function openSheet(information?: object) {
  const view = renderCard({ enable_tipping: true }, information);
  fireEvent.press(screen.getByText('Add a tip'));
  await screen.findByText('How much would you like to tip?');
  return view;
}

function renderCard(site: Partial<Site>, information?: object, status = 'draft') {
  const { branding } = createSandbox().data;
  Object.assign(branding.generalInformation, information);
  const addTip = jest.fn(async (_: number) => {});

  renderWithTheme(
    <ModalProvider>
      <BrandingContextProvider value={selectBranding({ branding }, [], 'dunbrisk')}>
        <BottomSheetProvider>
          <GetWashContextProvider value={{ wizardLocation: site } as GetWashContextValue}>
            <AddRemoveTipCard
              invoice={{ id: 'in_1', status, lines: { data: [] }, subtotal: 0, total: 0, amount_due: 0 }}
              loading={false}
              tipAmount={0}
              addTipToInvoice={addTip}
              deleteTipFromInvoice={async () => {}}
            />
          </GetWashContextProvider>
        </BottomSheetProvider>
      </BrandingContextProvider>
    </ModalProvider>,
  );
  return { addTip };
}
