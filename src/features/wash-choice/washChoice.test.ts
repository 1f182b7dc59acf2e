import { createData } from '@sandbox/data/createData';
import { describeOffers } from '@sandbox/washes/offers';
import { EAddOnType, EWashTypeServices, EWashTypesCleaningCategory } from '@/common';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { filterAddOnsForAttachmentSupport, filterAddOnsForFleetAndMembers } from './addOnFilters';
import { WashWizardService } from './WashWizardService';

const { CarWash, DogWash, Vacuum, Detail } = EWashTypeServices;
const { Exterior, ExteriorAndInterior, Interior } = EWashTypesCleaningCategory;

const washType = (name: string, more: Partial<WashTypeWithAddOns>): WashTypeWithAddOns => ({
  ...{ id: 1, external_id__c: name, name, availableAddOns: [], supports_accessories__c: true },
  ...more,
});
const service = (service__c: EWashTypeServices, more: Partial<WashTypeWithAddOns> = {}) =>
  washType(service__c, { service__c, price__c: 10, non_member_discount__c: 0, ...more });
const cleaning = (cleaning_category__c: EWashTypesCleaningCategory) => service(CarWash, { cleaning_category__c });
const inCategory = (name: string, more: Partial<WashTypeWithAddOns> = {}) =>
  washType(name, { washTypeCategory: { name }, ...more });

const ALL = [service(Vacuum), cleaning(Interior), cleaning(Exterior), service(Detail), cleaning(ExteriorAndInterior)];
const FREE_VACUUM = service(Vacuum, { price__c: null, non_member_discount__c: null });
type Flags = [offersCleaningCategories: boolean, isRemoteWash: boolean, isPaused: boolean];

test.each<[string, WashTypeWithAddOns[], Flags, string[]]>([
  ['by kind of cleaning', ALL, [true, false, false], [ExteriorAndInterior, Exterior, Vacuum, Detail]],
  ['by service', [...ALL, service(DogWash)], [false, false, false], [CarWash, Vacuum, DogWash, Detail]],
  ['away from the site', [...ALL, service(DogWash)], [false, true, false], [CarWash]],
  ['to a paused member', ALL, [false, false, true], [CarWash]],
  ['to a paused member, with a free vacuum', [...ALL, FREE_VACUUM], [false, false, true], [CarWash, Vacuum]],
])('what a site offers %s', (_, washTypes, flags, choices) => {
  expect(WashWizardService.mapToServiceChoices(washTypes, ...flags)).toEqual(choices);
});

test('the categories stand in the order in which customers think of them', () => {
  const names = ['Tunnel', 'Self Service', 'Other', 'Automatic', 'Hand Wash', 'Tunnel'];
  const washTypes = names.map(name => inCategory(name));
  const expected = ['Automatic', 'Self Service', 'Hand Wash', 'Tunnel'];
  expect(WashWizardService.mapToCategories(washTypes)).toEqual(expected);
  expect(WashWizardService.mapToCategories(washTypes, Exterior)).toEqual([]);
});

test('of washes with one name the first in the order of the site is listed, and none that the vehicle cannot take', () => {
  const washTypes = [
    inCategory('Tunnel', { id: 1, ordinal__c: 3 }),
    inCategory('Tunnel', { id: 2, ordinal__c: 1 }),
    washType('High', { id: 3, supports_accessories__c: false, ordinal__c: 2 }),
    washType('Inside', { id: 4, cleaning_category__c: Interior }),
    washType('Last', { id: 5, ordinal__c: null }),
  ];
  const list = (selections: object) => WashWizardService.mapToWashTypes(washTypes, selections).map(({ id }) => id);
  expect(list({})).toEqual([2, 3, 5]);
  expect(list({ hasAttachments: true })).toEqual([2, 5]);
  expect(list({ category: 'Tunnel' })).toEqual([2]);
  expect(list({ cleaningCategory: Interior })).toEqual([4]);
});

describe('the add-ons', () => {
  const offers = describeOffers(createData(), 'site-6');
  const shine = offers.find(({ name }) => name === 'Shine');
  const list = (addOns?: AddOn[]) => addOns?.map(({ type }) => type) ?? [];

  test.each([
    ['a vehicle without a plan', {}, true],
    ['a member', { vehicle: { active_subscription_id: 'sub_1' } }, false],
    ['a vehicle without a plate', { vehicle: { license_plate_number: null } }, false],
    ['a fleet', { isFleet: true }, false],
    ['a guest', { isGuest: true }, false],
    ['nobody knows which vehicle', { vehicle: undefined, hasVehicle: false }, false],
  ])('a second wash for %s', (_, { vehicle, isFleet = false, isGuest = false, hasVehicle = true }: Case, offered) => {
    const selected = { accountVehicle: { vehicle: { license_plate_number: 'A1', ...vehicle } } } as never;
    const addOns = filterAddOnsForFleetAndMembers(
      ...([shine?.availableAddOns ?? [], isFleet, false, hasVehicle ? selected : undefined, isGuest] as const),
    );
    expect(list(addOns).includes(EAddOnType.AdditionalWash)).toBe(offered);
    expect(list(addOns)).toContain(EAddOnType.WashUpgrade);
  });
  type Case = { vehicle?: object; isFleet?: boolean; isGuest?: boolean; hasVehicle?: boolean };

  test('with attachments no upgrade to a wash that has no room for them', () => {
    const upgrade = shine?.availableAddOns.find(({ type }) => type === EAddOnType.WashUpgrade);
    if (!shine || !upgrade?.washType) throw new Error('The sample has no upgrade.');
    expect(filterAddOnsForAttachmentSupport(shine, true)).toContain(upgrade);
    upgrade.washType.supports_accessories__c = false;
    expect(filterAddOnsForAttachmentSupport(shine, true)).not.toContain(upgrade);
    expect(filterAddOnsForAttachmentSupport(shine, false)).toContain(upgrade);
  });

  test('none, where the server sends nothing', () => {
    expect(filterAddOnsForAttachmentSupport({ availableAddOns: null }, false)).toEqual([]);
  });
});
