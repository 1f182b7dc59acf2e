import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent } from '@testing-library/react-native';
import { PrepaidPromotionsNavigator } from '@/customer/prepaid-promotions/PrepaidPromotionsNavigator';

const user = userEvent.setup();
const open = () => render(<PrepaidPromotionsNavigator />, { wrapper: inCustomerApp('new') });

const NAMES = ['Six for Five', 'Shine Ten Pack', 'A Month to Give', 'A Year of Gloss'];
const readOffers = () => NAMES.filter(name => screen.queryByText(name));

test('one kind is shown alone, and all again at a second press; each promotion opens by its id and its kind', async () => {
  open();
  await screen.findByText('Six for Five');
  await press('Plans');
  expect(readOffers()).toEqual(['A Month to Give', 'A Year of Gloss']);
  await press('Washes');
  expect(readOffers()).toEqual(['Six for Five', 'Shine Ten Pack']);
  await press('Washes');
  expect(readOffers()).toEqual(NAMES);

  await user.press(screen.getByText('A Month to Give'));
  expect(getRoute()).toMatchObject([
    'PrepaidWashesRoot',
    { screen: 'PromotionDetail', params: { promotionId: 1, promotionType: 'PLAN', promotionName: 'A Month to Give' } },
  ]);
});

test.each([
  ['is over', { effective_to: '2024-02-01T00:00:00.000Z' }],
  ['has yet to begin', { effective_from: '2999-01-01T00:00:00.000Z' }],
  ['was deleted', { is_deleted: true }],
  ['is for another brand', { brand_id: 99 }],
])('a plan that %s is not offered', async (_, change) => {
  Object.assign(sandbox.data.planPromotions[0] ?? {}, change);
  open();
  await screen.findByText('A Year of Gloss');
  expect(readOffers()).not.toContain('A Month to Give');
});

test('nor is one whose plans have no price at the site', async () => {
  const [aMonth] = sandbox.data.planPromotions;
  if (aMonth) aMonth.prepaidPlanPromotion.prepaidPlanPromotionPlans = [{ id: 1, product_id: 99 }];
  open();
  await screen.findByText('A Year of Gloss');
  expect(readOffers()).not.toContain('A Month to Give');
});

test.each([
  ['the wash books', 'prepaid-wash-promotions/get'],
  ['the washes that they are for', 'dynamic/query/washTypes'],
])('when %s could not be loaded, they can be asked for again', async (_, path) => {
  sandbox.failAlways(path, 500);
  open();
  expect(await screen.findByText('Something went wrong')).toBeVisible();
  sandbox.recover();
  await press('Try again');
  expect(await screen.findByText('Six for Five')).toBeVisible();
});

test('one that is gone says so to whoever comes by a link', async () => {
  const params = { screen: 'PromotionDetail', params: { promotionId: 99 } };
  render(<PrepaidPromotionsNavigator />, { wrapper: inCustomerApp('new', { params }) });
  expect(await screen.findByText('This promotion is no longer available.')).toBeVisible();
});
