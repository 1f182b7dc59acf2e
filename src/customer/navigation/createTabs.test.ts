import { createBranding } from '@sandbox/data/branding';
import type { MenuOption } from '@/core';
import { EkCarWashSvg } from '@/features/checkout/items/EkCarWashSvg';
import { createTabs } from './createTabs';

const COUNTS = { unreadCount: 0, freeSpinCount: 0, remoteWashesCount: 3 };

const [home] = createBranding().branding.menuOptions;
const option = (name: string, members?: Partial<MenuOption>): MenuOption => ({
  id: 1,
  ordinal__c: 1,
  ...home,
  name,
  display_name__c: `Our ${name}`,
  ...members,
});
const page = (page_json: string) => ({ configurablePage: { page_json } });

test.each<[string, MenuOption, object]>([
  ['a count shows at its tab', option('Wash'), { label: 'Our Wash', badge: 3 }],
  ['a count of nothing does not', option('Messages'), { badge: undefined }],
  ['an icon that is not chosen is the usual one', option('Deals', { icon__c: null }), { icon: 'currency-usd' }],
  ['that of the washes is a drawing', option('Wash', { icon__c: null }), { icon: EkCarWashSvg }],
  [
    'an icon that was renamed keeps its picture',
    option('Games', { icon__c: 'google-controller' }),
    { icon: 'controller' },
  ],
  ['the locations are always called so', option('LocationsBottom'), { routeName: 'Locations', label: 'Locations' }],
  ['a page of widgets is a tab of any name', option('Summer', page('{"widgets":[]}')), { routeName: 'Summer' }],
])('%s', (_, given, expected) => {
  expect(createTabs([given], COUNTS)).toMatchObject([expected]);
});

test('options that make no tab, or a second one of the same name, leave the others alone', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const options = [
    option('Unheard of'),
    option('Broken', page('{"widgets"')),
    option('Home', page('{"widgets":5}')),
    option('Deals'),
    option('LocationsBottom'),
    option('Locations', page('{"widgets":[]}')),
  ];
  expect(createTabs(options, COUNTS).map(({ routeName }) => routeName)).toEqual(['Deals', 'Locations']);
  expect(warn.mock.calls).toEqual([
    ['Page JSON for menu option Broken is not valid.'],
    ['Page JSON for menu option Home is not valid.'],
  ]);
});
