import { issueCode, setStatus } from '@sandbox/washes/washCodes';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { ECodeType, EMobileUserActivityStatusId, EWashTypeServices } from '@/common';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import type { WashCode } from '@/features/activity/WashCode';
import type { ReadonlyCode } from '@/features/usage-history/toReadonlyCode';
import { EkUsageHistoryScreen } from './EkUsageHistoryScreen';
import { ReadonlyOnlyCodeScreenCustomerApp } from './UsageHistoryNavigator';

/** The phone is at the second of them. */
const getSites = () => {
  const [elsewhere, here] = sandbox.data.sites;
  if (!here || !elsewhere) throw new Error('There are no sample sites.');
  return { here, elsewhere };
};

function wash(userId: string, vehicleId: number, more: Partial<Parameters<typeof issueCode>[1]> = {}) {
  const washTypeId = sandbox.data.washTypes[0]?.id ?? 0;
  const locationId = getSites().elsewhere.external_id__c;
  const activity = issueCode(sandbox.data, { userId, vehicleId, washTypeId, locationId, ...more });
  if (!activity) throw new Error('The site has no codes left.');
  setStatus(activity, EMobileUserActivityStatusId.Finished);
  return activity;
}

const open = (as = 'family') => render(<EkUsageHistoryScreen />, { wrapper: inCustomerApp(as) });

test('a family looks at the washes of one, and of all', async () => {
  wash('user-family', 301);
  wash('user-milo', 302);
  open();
  await screen.findByText(/Honda Odyssey/);
  expect(screen.queryByText(/Milo Milligan/)).toBeNull();

  await press('Account Usage');
  await screen.findByText(/Milo Milligan/);
  screen.getByText(/Fay Milligan/);
});

test('a member sees what the plan has saved', async () => {
  wash('user-member', 201, { isMemberWash: true });
  open('member');
  await screen.findByText('DUNBRISK LIFETIME SAVINGS');
});

test('a history that could not be loaded is loaded again', async () => {
  sandbox.failNext('account-billing/user-savings', 500);
  open();
  await press('Try again');
  await screen.findByText("Looks like you haven't been to a Dunbrisk yet.");
});

test.each([
  ['the tenant', true, null, true],
  ['the site against the tenant', false, true, true],
  ['nobody', false, null, false],
  ['the tenant against the site', true, false, false],
])('a wash opens where it is allowed by %s', async (_, byTenant, bySite, opens) => {
  sandbox.data.branding.generalInformation.enable_usage_history_detail_view = byTenant;
  for (const site of sandbox.data.sites) site.override_enable_usage_history_detail_view = bySite;
  wash('user-family', 301);
  open();
  await screen.findByText(/Honda Odyssey/);
  // The site is known a moment later.
  const findRow = () => screen.queryByRole('button', { name: /Honda Odyssey/ });
  await waitFor(() => expect(findRow() !== null).toBe(opens));
  if (!opens) return;
  await press(/Honda Odyssey/);
  expect(getRoute()[0]).toBe(ERootScreens.UsageHistoryRoot);
});

describe('a past wash', () => {
  const show = (more: Partial<ReadonlyCode> = {}) => {
    const { id, name } = getSites().elsewhere;
    const params: ReadonlyCode = {
      code: { external_id__c: 'code-1', name: '880104000001' },
      washTypeName: 'Gloss',
      codeType: ECodeType.ScanCode,
      addOns: [],
      tipAmount: 300,
      vehicle: { make: 'Honda', model: 'Odyssey' },
      location: { id, name },
      ...more,
    };
    render(<ReadonlyOnlyCodeScreenCustomerApp />, { wrapper: inCustomerApp('family', { params }) });
  };

  test('shows its tip in dollars and its day, and no gate', async () => {
    show({ finishDate: '2026-03-14T15:30' });
    await screen.findByText('Tip: $3.00');
    screen.getByText(/^Date of Service: 3\/14\/2026/);
    expect(screen.queryByText(/waits for you/)).toBeNull();
  });

  test.each([
    ['that is finished offers no kiosk', '2026-03-14T15:30:00.000Z', 0],
    ['that waits can be had at a kiosk', undefined, 1],
  ])('%s', async (_, finishDate, buttons) => {
    const wash_type = { service__c: EWashTypeServices.CarWash };
    show({ finishDate, codeType: ECodeType.QRCode, code: { external_id__c: '1', name: '88', wash_type } as WashCode });
    await screen.findByText('Tip: $3.00');
    // The site is known a moment later.
    await act(() => new Promise(resolve => setTimeout(resolve, 200)));
    await waitFor(() => expect(screen.queryAllByText('Scan the Kiosk Instead')).toHaveLength(buttons));
  });

  test('that waits at another site says where', async () => {
    show();
    await screen.findByText(`This wash waits for you at ${getSites().elsewhere.name}.`);
  });

  test('that waits at this site leads to its gate', async () => {
    const { id, name } = getSites().here;
    show({ location: { id, name } });
    await press('Scan the Gate');
    expect(getRoute()).toEqual([
      ERootScreens.WashWizard,
      expect.objectContaining({ params: expect.objectContaining({ code: expect.anything() }) }),
    ]);
  });
});
