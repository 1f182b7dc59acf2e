import { createSandbox } from '@sandbox/createSandbox';
import { pauseSubscription } from '@sandbox/data/accounts';
import { describeAccount } from '@sandbox/resources/accounts/describeUser';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EAccountApproach, EAccountType, SUBSCRIPTION_METADATA_KEYS } from '@/common';
import { indexProducts } from '@/features/products/indexProducts';
import type { Product } from '@/features/products/Product';
import { ProductsContextProvider } from '@/features/products/ProductsContext';
import { toGarageVehicle } from '@/features/vehicles/toGarageVehicle';
import { useGetVehicleMemberPillDataGlobal } from './useGetVehicleMemberPillDataGlobal';
import { useMergeAccountContextWithOverviews } from './useMergeAccountContextWithOverviews';

const DAY = 24 * 60 * 60;
const { ChargePerUser, ChargePerVehicleMulti, ChargePerVehicleSingle, ChargePerWash } = EAccountApproach;

type Member = ReturnType<typeof createMember>;

/** Marcus Ember, whose vehicle is on the plan "Gloss"; elsewhere than `ChargePerVehicleMulti` his account is. */
function createMember(approach: EAccountApproach) {
  const { data } = createSandbox();
  const account = data.accounts.find(({ holderId }) => holderId === 'user-member');
  const vehicle = account?.vehicles[0];
  const subscription = vehicle?.subscription;
  if (!account || !vehicle || !subscription) throw new Error('The sample member has no membership.');

  account.account_approach__c = approach;
  if (approach !== ChargePerVehicleMulti) {
    account.subscription = subscription;
    account.price_id = vehicle.price_id;
  }
  return { data, account, vehicle, subscription, periodEnd: toText(subscription.current_period_end) };
}

function toText(seconds: number) {
  return new Date(seconds * 1000).toLocaleDateString();
}

interface ShowOptions {
  pastDueSince?: string;
  getPastDueInvoiceDate?: () => Promise<string | undefined>;
  accountType?: EAccountType;
  /** As it was noted for the vehicle, and for the account, before now. */
  cancelDate?: string;
}

function show({ data, account }: Member, { cancelDate, ...options }: ShowOptions = {}) {
  const accountContext = describeAccount(data, account);
  // Loaded before the account has come to be as it is.
  const overview = {
    external_id__c: account.external_id__c,
    isPrimary: true,
    primaryAccountHolderName: '',
    isMemberAccount: true,
    canDeleteAccount: false,
    accountApproach: account.account_approach__c,
    cancelDate,
  };
  const [accountVehicle] = accountContext.accountVehicles;
  if (!accountVehicle?.vehicle) throw new Error('The member has no vehicle.');
  accountVehicle.vehicle.cancel_date ??= cancelDate;

  const products = indexProducts(data.products as unknown as Product[]);
  const wrapper = ({ children }: PropsWithChildren) => (
    <ProductsContextProvider value={products as never}>{children}</ProductsContextProvider>
  );
  const { result, rerender } = renderHook(
    () =>
      useGetVehicleMemberPillDataGlobal({
        garageVehicle: toGarageVehicle(accountVehicle, undefined, { sideUrl: '', threeQuarterUrl: '' }),
        accounts: useMergeAccountContextWithOverviews([overview], accountContext),
        selectedAccountId: account.external_id__c,
        accountType: options.accountType ?? EAccountType.Standard,
        isChargePerVehicle: [ChargePerVehicleMulti, ChargePerVehicleSingle].includes(account.account_approach__c),
        getPastDueInvoiceDate: options.getPastDueInvoiceDate ?? (async () => options.pastDueSince),
      }),
    { wrapper },
  );
  return () => {
    rerender({});
    const { accountMembershipType, accountMembershipActivityStatus: line, chipType } = result.current;
    return [accountMembershipType, line && `${line.statusPrefix} ${line.statusDate}`, chipType];
  };
}

describe.each([ChargePerVehicleMulti, ChargePerVehicleSingle, ChargePerUser, ChargePerWash])('%s', approach => {
  test.each([
    ['a running plan', () => {}, 'Renews on', 'Member'],
    ['a plan that was canceled', endAtPeriodEnd, 'Cancels on', 'Member'],
    ['a plan that was sold with an end', endBySale, 'Ends on', 'Member'],
    ['a term that was paid at once', payAtOnce, 'Ends on', 'Member'],
    ['a pause that has been arranged', pauseLater, 'Pauses on', 'Paused'],
  ])('%s', (_, change, line, chip) => {
    const member = createMember(approach);
    change(member);
    expect(show(member)()).toEqual(['Gloss', `${line} ${member.periodEnd}`, chip]);
  });

  test('a plan that was kept, or joined again, has no end anymore', () => {
    const member = createMember(approach);
    const read = show(member, { cancelDate: '2026-01-31T12:00:00.000Z' });
    expect(read()).toEqual(['Gloss', `Renews on ${member.periodEnd}`, 'Member']);
  });

  test('a pause tells its end', () => {
    const member = createMember(approach);
    member.subscription.current_period_end -= 30 * DAY;
    pauseSubscription(member.subscription, 2);
    const end = toText(member.subscription.pause_collection?.resumes_at ?? 0);
    expect(show(member)()).toEqual(['Gloss', `Paused until ${end}`, 'Paused']);
  });
});

function endAtPeriodEnd({ subscription }: Member) {
  subscription.cancel_at = subscription.current_period_end;
}

function endBySale(member: Member) {
  endAtPeriodEnd(member);
  const { metadata, current_period_end } = member.subscription;
  metadata[SUBSCRIPTION_METADATA_KEYS.cancelDate] = String(current_period_end);
}

/** A year of the same plan. */
function payAtOnce({ account, vehicle }: Member) {
  vehicle.price_id = 309;
  if (account.subscription) account.price_id = 309;
}

function pauseLater({ subscription }: Member) {
  pauseSubscription(subscription, 2);
}

test.each([ChargePerVehicleMulti, ChargePerUser, ChargePerWash])(
  '%s: a change of plan that is still to come has a date, and the plan until then its name',
  approach => {
    const member = createMember(approach);
    const plan = approach === ChargePerVehicleMulti ? member.vehicle : member.account;
    Object.assign(plan, { price_id: 101, tempPriceId: plan.price_id });
    expect(show(member)()).toEqual(['Gloss', `Changes on ${member.periodEnd}`, 'Member']);
  },
);

test('a canceled plan tells since when, and nothing to come', () => {
  const member = createMember(ChargePerVehicleMulti);
  endAtPeriodEnd(member);
  member.subscription.status = 'canceled';
  expect(show(member)()).toEqual([`Canceled ${member.periodEnd}`, undefined, 'Member']);
});

test.each([ChargePerVehicleMulti, ChargePerVehicleSingle])(
  '%s: a plan that the provider has ended after failed payments does not renew',
  approach => {
    const member = createMember(approach);
    const { subscription } = member;
    Object.assign(subscription, { status: 'canceled', canceled_at: subscription.current_period_start });
    const end = toText(subscription.current_period_start);
    expect(show(member)()).toEqual([`Canceled ${end}`, undefined, 'Member']);
  },
);

test.each([
  ['since its invoice', ChargePerVehicleMulti, '2026-03-05T12:00', 'Overdue as of 3/5/2026'],
  ['since its period began, without an invoice', ChargePerVehicleMulti, undefined, /^Overdue as of /],
  ['with nothing known of it, as before', ChargePerUser, undefined, /^Renews on /],
])('a plan is overdue %s', async (_, approach, pastDueSince, line) => {
  const member = createMember(approach);
  member.subscription.status = 'past_due';
  const read = show(member, { pastDueSince });
  await waitFor(() => expect(read()[1]).toEqual(typeof line === 'string' ? line : expect.stringMatching(line)));
  expect(read()[2]).toBe('Member');
});

test('a plan is overdue since its own invoice, also when that of the plan shown before is found later', async () => {
  const member = createMember(ChargePerVehicleMulti);
  member.subscription.status = 'past_due';
  const answers: ((date: string) => void)[] = [];
  const read = show(member, { getPastDueInvoiceDate: () => new Promise(resolve => answers.push(resolve)) });
  member.subscription.id = 'another';
  read();

  await act(async () => answers[1]?.('2026-03-05T12:00'));
  await act(async () => answers[0]?.('2026-01-01T12:00:00.000Z'));
  expect(read()[1]).toBe('Overdue as of 3/5/2026');
});

test('a fleet that pays by the wash has no plan', () => {
  const fleet = { accountType: EAccountType.FleetPayPerWash };
  expect(show(createMember(ChargePerWash), fleet)()).toEqual(['Fleet Pay Per Wash', undefined, 'NonMember']);
});
