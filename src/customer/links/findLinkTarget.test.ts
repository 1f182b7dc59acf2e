import { createBranding } from '@sandbox/data/branding';
import { selectBranding } from '@/core';
import { findLinkTarget } from './findLinkTarget';

const branding = selectBranding(createBranding(), [], 'dunbrisk');
const idOf = (name: string) => createBranding().branding.menuOptions.find(option => option.name === name)?.id;
const read = (address?: string) => {
  const { initialBottomTab, initialMoreOption, queryParams } = findLinkTarget({ address }, branding);
  return { tab: initialBottomTab?.name, option: initialMoreOption?.name, params: queryParams };
};

const NOTHING = { tab: undefined, option: undefined, params: undefined };
const DEALS = `dunbrisk://open?menuOptionId=${idOf('Deals')}`;
const ABOUT = `dunbrisk://open?menuOptionId=${idOf('About')}`;

test.each([
  ['a tab', DEALS, { tab: 'Deals' }],
  [
    'a tab with parameters',
    `${DEALS}&params=${encodeURIComponent('{"dealId":"7"}')}`,
    { tab: 'Deals', params: { dealId: '7' } },
  ],
  ['a tab with broken parameters', `${DEALS}&params={"dealId"`, { tab: 'Deals' }],
  ['a web address', DEALS.replace('dunbrisk://open', 'https://dunbrisk.test/app'), { tab: 'Deals' }],
  [
    'an entry of the menu, with its whole query',
    `${ABOUT}&from=mail`,
    { tab: 'Menu', option: 'About', params: { menuOptionId: String(idOf('About')), from: 'mail' } },
  ],
])('a link names %s', (_, address, expected) => {
  expect(read(address)).toEqual({ ...NOTHING, ...expected });
});

test.each([
  ['no link', undefined],
  ['no address at all', 'menuOptionId=4'],
  ['a broken address', 'https://[?menuOptionId=4'],
  ['nothing chosen', 'dunbrisk://open'],
  ['an id that is no number', 'dunbrisk://open?menuOptionId=Deals'],
  ['an empty id', 'dunbrisk://open?menuOptionId='],
  ['an option that the tenant lacks', 'dunbrisk://open?menuOptionId=999'],
  ['a list for parameters', `${DEALS}&params=[1]`],
  ['a number for parameters', `${DEALS}&params=5`],
  ['null for parameters', `${DEALS}&params=null`],
])('%s leads nowhere', (_, address) => {
  expect(read(address)).toEqual(NOTHING);
});
