import { SAMPLE_BLOCKED_PHONE } from '@sandbox/data/people';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { TEST_IDS } from '@/core';
import { MemberLookUpAttendantMode } from './MemberLookUpAttendantMode';
import { MemberLookUpTunnel } from './MemberLookUpTunnel';
import type { UserLookupResult } from './UserLookupResult';

const user = userEvent.setup();

let served: ReturnType<typeof useServed>['served'];

function Lookup() {
  served = useServed().served;
  return <MemberLookUpAttendantMode />;
}

/** A dialog that keeps whom staff have chosen. */
function Choice() {
  const [member, choose] = useState<UserLookupResult>();
  const lookup = { selectedMember: member, setSelectedMember: choose, onSelectMember: choose };
  return (
    <>
      <Text>Chosen: {member?.name ?? 'nobody'}</Text>
      <MemberLookUpTunnel {...lookup} setUserInfoSearchValueOnUnMount={() => {}} />
    </>
  );
}

async function openLookup(params?: object, served?: object) {
  const [vehicle] = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles ?? [];
  if (vehicle) Object.assign(vehicle, { vin: '1HGCM82633A004352', rfid: 'TAG00201' });
  for (const site of sandbox.data.sites) site.uses_rfid = site.external_id__c === 'site-1';
  render(<Lookup />, { wrapper: inAttendantApp('attendant', { params, ...served }) });
  await screen.findByLabelText('Email, Phone No. or Name');
}

async function enter(label: string, text: string) {
  // A tab may have the name of its field.
  const field = (await screen.findAllByLabelText(label)).at(-1);
  await act(async () => fireEvent.changeText(field as never, text));
}

const countSearches = () => sandbox.requests.filter(({ path }) => path.includes('user-lookup')).length;

test.each([
  ['User Info', 'Email, Phone No. or Name', 'ember', /Marcus Ember/, true],
  ['License Plate', 'License Plate', 'mbr-2 0', /WI MBR201/, false],
  ['VIN', 'VIN Number', '1hgcm8', /Vin: 1HGCM82633A004352/, false],
  ['RFID Number', 'RFID Number', 'tag002', /: TAG00201/, false],
])(
  'a customer is found by %s and served, with the car that they were found by',
  async (tab, label, text, found, asks) => {
    await openLookup();
    if (tab !== 'User Info') await user.press(screen.getByRole('button', { name: tab }));
    await enter(label, text);
    await pressText(found);
    expect(getRoute()).toEqual(['AccountActions', { showAccountPicker: asks }]);
    expect(served.customer?.userId).toBe('user-member');
    expect(served.vehicleId).toBe(asks ? null : 201);
  },
);

test('what was chosen for a customer is gone when they are looked up anew: no guest car takes the place of theirs', async () => {
  await openLookup({ memberEmail: 'ember' }, { serving: 'user-member', vehicleId: null, isVehicleChosen: true });
  await pressText('Marcus Ember');
  expect(served).toMatchObject({ customer: { userId: 'user-member' }, vehicleId: null, isVehicleChosen: false });
});

test('of two searches the later one counts, and what is typed in one go is asked for once', async () => {
  await openLookup();
  const release = sandbox.holdNext('lookup-users-by-user-info');
  await enter('Email, Phone No. or Name', 'Milligan');
  await waitFor(() => expect(countSearches()).toBe(1));
  await enter('Email, Phone No. or Name', 'Emb');
  await enter('Email, Phone No. or Name', 'Ember');
  expect(await screen.findByText('Marcus Ember')).toBeVisible();
  await act(async () => release());
  expect(screen.queryByText('Fay Milligan')).toBeNull();
  expect(countSearches()).toBe(2);

  await enter('Email, Phone No. or Name', '');
  expect(screen.queryByText('Marcus Ember')).toBeNull();
  expect(screen.queryByText('No results found')).toBeNull();
});

test('a search that fails shows nobody from before, and can be tried again', async () => {
  await openLookup({ memberEmail: 'Milligan' });
  await screen.findByText('Fay Milligan');
  sandbox.failNext('lookup-users-by-user-info', 500);
  await enter('Email, Phone No. or Name', 'Ember');
  await screen.findByText(/could not look for customers/);
  expect(screen.queryByText('Fay Milligan')).toBeNull();
  await pressText('Try again');
  expect(await screen.findByText('Marcus Ember')).toBeVisible();
});

test('a customer who was chosen from an earlier search is chosen no more', async () => {
  render(<Choice />, { wrapper: inAttendantApp() });
  await screen.findByLabelText('Email, Phone No. or Name');
  await enter('Email, Phone No. or Name', 'Ember');
  await pressText('Marcus Ember');
  expect(screen.getByText('Chosen: Marcus Ember')).toBeVisible();
  await enter('Email, Phone No. or Name', 'Milligan');
  await screen.findByText('Fay Milligan');
  expect(screen.getByText('Chosen: nobody')).toBeVisible();
});

test('who was already asked for is looked up at once; the guest is nobody to be found', async () => {
  await openLookup({ memberEmail: 'guest' });
  expect(await screen.findByText('No results found')).toBeVisible();
});

test('a customer with a blocked phone is shown, and not served', async () => {
  const blocked = sandbox.data.users.find(({ external_id__c }) => external_id__c === 'user-member');
  if (blocked) blocked.phone_number__c = SAMPLE_BLOCKED_PHONE;
  await openLookup({ memberEmail: 'ember' });
  expect(await screen.findByText('Blocked')).toBeVisible();
  expect(screen.getByTestId(TEST_IDS.MemberLookupSearchResult)).toBeDisabled();
});
