import { issueCode } from '@sandbox/washes/washCodes';
import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AmScorecardScreen } from './AmScorecardScreen';

const open = () => render(<AmScorecardScreen />, { wrapper: inAttendantApp() });

test('a wash of today is counted, and leads to its code', async () => {
  const sold = issueCode(sandbox.data, {
    ...{ userId: 'user-member', vehicleId: 201, washTypeId: 2 },
    ...{ locationId: 'site-2', attendantId: 'user-attendant' },
  });
  open();
  await screen.findByText('Total Washes');
  fireEvent.press(screen.getByRole('tab', { name: 'WASH DETAILS' }));
  expect(await screen.findByText(/WI MBR201/)).toBeVisible();
  fireEvent.press(screen.getByText(/Andy Tennant/));
  expect(getRoute()).toEqual([
    'ReadOnlyCodeScreen',
    expect.objectContaining({ mobileUserHistoryId: sold?.id, attendantName: 'Andy Tennant' }),
  ]);
});

test('a day that could not be loaded can be asked for again', async () => {
  sandbox.failNext('attendant-score-card/', 500);
  open();
  await pressText('Try again');
  await screen.findByText('No washes recorded');
});

test('the chosen attendant stays named on the other tab', async () => {
  open();
  await screen.findByText('Total Washes');
  await pressText('All Attendants');
  turnWheel(1);
  fireEvent.press(screen.getByText('Done'));
  await screen.findByText('Andy Tennant');
  fireEvent.press(screen.getByRole('tab', { name: 'WASH DETAILS' }));
  expect(screen.getByText('Andy Tennant')).toBeVisible();
});
