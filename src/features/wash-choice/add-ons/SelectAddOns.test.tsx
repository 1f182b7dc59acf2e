import { renderWithTheme } from '@test/renderWithTheme';
import { screen, userEvent, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { EAddOnType } from '@/common';
import { TEST_IDS } from '@/core';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { EAddOnPickerImageType } from './maybeGetAddOnFullImage';
import { SelectAddOns } from './SelectAddOns';

const user = userEvent.setup();

let nextId = 1;
const addOn = (name: string, more: Partial<AddOn> = {}): AddOn => {
  const id = nextId++;
  return { id, name, type: EAddOnType.AdditionalService, price: id, washTypeAddOnAvailable: { id: id + 100 }, ...more };
};
const upgradeWith = (...includedAddOns: AddOn[]) => ({
  type: EAddOnType.WashUpgrade,
  washType: { includedAddOns } as WashTypeWithAddOns,
});

const Wax = addOn('Wax');
const Tires = addOn('Tires');
const Wheels = addOn('Wheels');
const Gloss = addOn('Gloss', upgradeWith(Wax));
const Mirror = addOn('Mirror', upgradeWith(Tires));
const ADD_ONS = [Wax, Tires, Wheels, Gloss, Mirror];

type Props = Partial<ComponentProps<typeof SelectAddOns>>;

function open(props: Props = {}, texts = {}) {
  const onContinue = jest.fn((_addOns?: AddOn[]) => {});
  renderWithTheme(
    <SelectAddOns
      addOns={ADD_ONS}
      selectedWashType={{ external_id__c: 'shine' } as WashTypeWithAddOns}
      imageType={EAddOnPickerImageType.EndUser}
      onContinue={onContinue}
      {...props}
    />,
    { texts },
  );
  return { getOrder: () => onContinue.mock.lastCall?.[0]?.map(({ name }) => name) };
}

const getTile = (name: string) => screen.getByRole('button', { name: new RegExp(`^${name},`) });
const press = async (...names: string[]) => {
  for (const name of names) await user.press(getTile(name));
};
const goOn = () => user.press(screen.getByRole('button', { name: 'Continue' }));

test.each<[string, AddOn[], string[], string[]]>([
  ['the upgrade comes first', [], ['Wheels', 'Wax', 'Mirror'], ['Mirror', 'Wheels', 'Wax']],
  ['what the upgrade includes is not ordered by itself', [], ['Wax', 'Wheels', 'Gloss'], ['Gloss', 'Wheels']],
  ['only one upgrade is ordered', [], ['Gloss', 'Mirror'], ['Mirror']],
  ['an upgrade taken back leaves what was chosen before it', [], ['Wax', 'Gloss', 'Gloss'], ['Wax']],
  ['who comes back can take back the upgrade', [Wheels, Gloss], ['Gloss'], ['Wheels']],
  ['who comes back can change the upgrade', [Wheels, Gloss], ['Mirror'], ['Mirror', 'Wheels']],
])('%s', async (_, before, presses, order) => {
  const { getOrder } = open({ initialSelectedIds: before.map(({ id }) => id) });
  await press(...presses);
  await goOn();
  expect(getOrder()).toEqual(order);
});

test('what comes with the upgrade says so, and is no choice any more', async () => {
  open();
  await press('Gloss');
  const included = screen.getByRole('button', { name: 'Wax, Included' });
  expect(included).toBeDisabled();
  // Only what can't be had is dimmed.
  expect(within(included).getByTestId(TEST_IDS.ZudPressableCard_ZudContainer_Children)).not.toHaveStyle({
    opacity: 0.5,
  });
  await press('Gloss');
  expect(screen.getByRole('button', { name: 'Wax, $1.00' })).toBeEnabled();
});

test.each([{}, { ADD_ON_SELECTION_SKIP_BUTTON: '' }, { ADD_ON_SELECTION_SKIP_BUTTON: 'No, thanks' }])(
  'one can go on without add-ons: %p',
  async texts => {
    const { getOrder } = open({}, texts);
    await press('Wax', 'Wax');
    await user.press(screen.getByRole('button', { name: Object.values(texts)[0] || 'Skip' }));
    expect(getOrder()).toBeUndefined();
  },
);

describe('add-ons that the site has no code for together', () => {
  const { id: wax } = Wax;
  const { id: tires } = Tires;
  const { id: wheels } = Wheels;
  const names = ['Wax', 'Tires', 'Wheels'];

  test.each<[string, Record<string, number[][]>, string[], string[]]>([
    ['the second of two', { shine: [[wax, tires]] }, ['Wax'], ['Tires']],
    ['the last of three', { shine: [[wax, tires, wheels]] }, ['Wax', 'Tires'], ['Wheels']],
    ['nothing before that', { shine: [[wax, tires, wheels]] }, ['Wax'], []],
    ['nothing once there is more than the two', { shine: [[wax, tires]] }, ['Wax', 'Wheels'], []],
    ['nothing on account of another wash', { gloss: [[wax, tires]] }, ['Wax'], []],
  ])('refused is %s', async (_, invalidCombosByWashType, presses, refused) => {
    open({ invalidCombosByWashType });
    await press(...presses);
    expect(names.filter(name => getTile(name).props.accessibilityState?.disabled)).toEqual(refused);
  });

  test('who had them before has to change something', async () => {
    const { getOrder } = open({ initialSelectedIds: [wax, tires], invalidCombosByWashType: { shine: [[wax, tires]] } });
    expect(screen.getByText('Invalid add on combination')).toBeVisible();
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await press('Wheels');
    await goOn();
    expect(getOrder()).toEqual(['Wax', 'Tires', 'Wheels']);
  });
});

test('add-ons stand under their headings in the order of the site, the others last', () => {
  const place = (ordinal?: number) => ({ washTypeAddOnAvailable: { id: 1, ordinal } });
  open({
    addOns: [
      addOn('Mat wash', place()),
      addOn('Scent', { category: { value: 'Inside ' }, ...place(3) }),
      addOn('Ceramic', { category: { value: 'Outside' }, ...place(2) }),
      addOn('Vacuum', { category: { value: 'Inside' }, ...place(1) }),
      addOn('Free drink', { category: { value: ' ' }, ...place(9) }),
    ],
  });
  const shown = screen.getAllByText(/Inside|Outside|Vacuum|Scent|Ceramic|drink|Mat/).map(({ props }) => props.children);
  expect(shown).toEqual(['Inside', 'Vacuum', 'Scent', 'Outside', 'Ceramic', 'Free drink', 'Mat wash']);
});

test.each<[string, Partial<AddOn>, string]>([
  [
    'the price at this wash, also when that is nothing',
    { price: 5, washTypeAddOnAvailable: { id: 1, priceOverride: 0 } },
    '$0.00',
  ],
  ['else its own price', { price: 4.5 }, '$4.50'],
])('an add-on shows %s', (_, details, price) => {
  open({ addOns: [addOn('Wax', details)] });
  expect(screen.getByText(price)).toBeVisible();
});
