import { posPlan } from '@sandbox/data/posCustomers';
import { inCustomerApp } from '@test/inCustomerApp';
import { render, screen, userEvent } from '@testing-library/react-native';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { MigrationMembershipFoundContent } from './MigrationMembershipFoundContent';

const user = userEvent.setup();

const PLATE = { licensePlateState: 'WI', licensePlateNumber: 'OLD1' };

function show(plan: Partial<PosPlan>, plate: Partial<typeof PLATE> = PLATE, isAtLane = false) {
  render(
    <MigrationMembershipFoundContent
      posPlan={posPlan(11, 'OLD1', { next_billing_date: '2099-01-31T00:00:00.000Z', ...plan })}
      isChargePerVehicleMulti
      accountVehicles={[]}
      {...plate}
      onLicensePlatePress={() => {}}
      allowMigrationWithoutLicensePlate={isAtLane}
      onRfidOnlyMigrationChange={() => {}}
      onRfidNumberChange={() => {}}
      rfidNumber={plan.rfid}
    />,
    { wrapper: inCustomerApp('new') },
  );
}

test.each<[string, Partial<PosPlan>, string[]]>([
  [
    'what it costs and when, by the calendar of the earlier system',
    { zud_price_id: 201, pos_plan_name: 'Shine Club' },
    ['Shine Club', 'WI OLD1', '$27.99 per month', 'NEXT BILLING DATE', '1/31/2099'],
  ],
  ['its new name where it had none', { zud_price_id: 201 }, ['Shine']],
  [
    'the end of what is prepaid',
    { is_prepaid_plan: true },
    [
      'Prepaid through 1/31/2099',
      'EXPIRATION DATE',
      'This is a prepaid plan that will automatically expire on 1/31/2099 unless extended.',
    ],
  ],
  ['that its price is not known', { zud_price_id: 99999 }, ['Unknown per month', 'Unknown']],
])('a plan that was found tells %s', async (_, plan, texts) => {
  show(plan);
  for (const text of texts) await screen.findByText(text);
});

test.each([
  ['State required', { licensePlateNumber: 'OLD1' }],
  ['Number required', { licensePlateState: 'WI' }],
  ['License plate required', {}],
])('a plate that is not complete is asked for: %s', async (text, plate) => {
  show({}, plate);
  await screen.findByText(text);
  screen.getByRole('button', { name: 'Edit license plate' });
  expect(screen.queryByText('Does not have license plate')).toBeNull();
});

test('at the lane a car without a plate goes by its tag, which is asked for where it is not known', async () => {
  show({ rfid: null }, {}, true);
  await user.press(await screen.findByRole('checkbox', { name: 'Does not have license plate' }));
  expect(screen.queryByText('License plate required')).toBeNull();
  await user.type(screen.getByLabelText('RFID Number'), 'E28');
  screen.getByDisplayValue('E28');
});
