import { createData } from '@sandbox/data/createData';
import { describeOffers } from '@sandbox/washes/offers';
import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { toDisplayDate } from '@/common';
import { BrandingContextProvider, selectBranding, TEST_IDS } from '@/core';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { PayPerWashCards } from './PayPerWashCards';

const data = createData();
const [shine, interior] = ['Shine', 'Interior Refresh'].map(
  name => describeOffers(data, 'site-4').find(offer => offer.name === name) as WashTypeWithAddOns,
);

function show(
  total: number,
  { atSite = true, isRemoteWash = true, days = 30, wash = shine as WashTypeWithAddOns } = {},
) {
  Object.assign(data.branding.generalInformation, { remote_wash_expiration_interval: days });
  const [tireShine] = wash.availableAddOns.filter(({ name }) => name === 'Tire Shine');
  const offer = { ...tireShine?.washTypeAddOnAvailable, id: 1, priceOverride: '0.00' as never };
  renderWithTheme(
    <BrandingContextProvider value={selectBranding({ branding: data.branding }, [], 'dunbrisk')}>
      <LocationContextProvider value={{ currentLocation: atSite ? data.sites[3] : undefined } as never}>
        <PayPerWashCards
          washType={wash}
          addOns={tireShine && [{ ...tireShine, washTypeAddOnAvailable: offer }]}
          interiorWashType={interior}
          amountDue={{ washTypeAmountDue: { total, discount: 0 } }}
          isRemoteWash={isRemoteWash}
        />
      </LocationContextProvider>
    </BrandingContextProvider>,
  );
}

test('each wash stands with its add-ons, at the price of this site', () => {
  show(1400);
  expectRows('Shine $14.00', 'Tire Shine $0.00', 'Interior Refresh $25.00');
});

test('prices may come as texts', () => {
  const asTexts = (_: string, value: unknown) => (typeof value === 'number' ? String(value) : value);
  show(1400, { wash: JSON.parse(JSON.stringify(shine, asTexts)) });
  expectRows('Shine $14.00', 'Tire Shine $0.00', 'Interior Refresh $25.00');
});

test('what the plan includes says so beside its price', () => {
  show(0);
  expectRows('Shine $14.00 Included With Plan', 'Tire Shine $0.00', 'Interior Refresh $25.00');
  expect(screen.getByText('$14.00')).toHaveStyle({ textDecorationLine: 'line-through' });
});

function expectRows(...texts: string[]) {
  const rows = screen.getAllByTestId(TEST_IDS.CheckoutItems_View_ItemName);
  expect(rows).toHaveLength(texts.length);
  for (const [index, text] of texts.entries()) expect(rows[index]).toHaveTextContent(text);
}

test('a wash that never costs anything is not the merit of a plan', () => {
  show(0, { wash: { ...(shine as WashTypeWithAddOns), price__c: 0 } });
  expect(screen.queryByText('Included With Plan')).toBeNull();
});

test.each([
  ['away from the site it has to be used by a day', { atSite: false }, true],
  ['at the site it is used at once', { atSite: true }, false],
  ['a phone may take itself for off the site', { atSite: false, isRemoteWash: false }, false],
  ['the tenant may set no such day', { atSite: false, days: 0 }, false],
])('%s', (_, place, expected) => {
  const inThirtyDays = new Date();
  inThirtyDays.setDate(inThirtyDays.getDate() + 30);
  show(1400, place);
  expect(screen.queryAllByText(`Use by ${toDisplayDate(inThirtyDays)}`)).toHaveLength(expected ? 2 : 0);
});
