import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen } from '@testing-library/react-native';
import { AttendantAppNavigator } from '@/attendant/navigation/AttendantAppNavigator';

jest.mock('@/sdk/signature', () => jest.requireActual('@/sdk/signature/signaturePadForTests'));

const TO_THE_PRICES = [/Session Management/, /Nora N\./, 'Sell Membership', 'Gloss Select Plan', 'Skip'];
const TO_THE_PLAN = ['Capture Card Manually', 'Save card', 'Checkout', 'Click to Review & Sign', 'Agree', /^Pay \$/];

test('a customer at the lane pays for a whole year at once, and has the plan', async () => {
  sandbox.lane.arrive('new');
  render(<AttendantAppNavigator />, { wrapper: inAttendantApp() });
  for (const name of TO_THE_PRICES) await press(name);
  await pressText('Prepaid');
  for (const name of TO_THE_PLAN) await press(name);

  expect(await screen.findAllByText('Included With Plan')).toHaveLength(3);
  expect(sandbox.charges).toMatchObject([{ method: 'card', amount: 36914 }]);
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  expect(account?.vehicles[0]).toMatchObject({ price_id: 309 });
});
