import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { EAddOnType } from '@/common';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { BarCode } from '@/features/wash-codes/symbols/BarCode';
import { nameVehicle } from './nameVehicle';
import { WashDescription } from './WashDescription';

test.each([
  ['Toyota', 'RAV4', ['Toyota', 'RAV4']],
  ['Unknown', 'RAV4', ['', 'RAV4']],
  ['Toyota', 'undefined', ['Toyota', '']],
  ['Unknown', 'Unknown', ['', 'Make & Model Unknown']],
  ['', 'N/A', ['', 'N/A']],
])('a vehicle "%s" "%s" has a name that can be read', (make, model, lines) => {
  expect(Object.values(nameVehicle({ make, model }))).toEqual(lines);
});

test('whoever took an upgrade reads the name of the better wash', () => {
  const addOns = [
    { id: 1, name: 'Upgrade', type: EAddOnType.WashUpgrade, washType: { name: 'mirror-2', display_name: 'Mirror' } },
    { id: 2, name: 'Tire Shine', type: EAddOnType.AdditionalService },
  ] as AddOn[];
  renderWithTheme(<WashDescription washTypeName="Gloss" addOns={addOns} />);
  expect(screen.getByText('Mirror')).toBeVisible();
  expect(screen.getByText('Add Ons: Tire Shine')).toBeVisible();
  expect(screen.queryByText(/Gloss|Tip/)).toBeNull();
});

test('a code that no bars can say is there to be read', () => {
  renderWithTheme(<BarCode value="Wäsche" barWidth={5} height={85} maxWidth={300} />);
  expect(screen.getByText('Wäsche')).toBeVisible();
});
