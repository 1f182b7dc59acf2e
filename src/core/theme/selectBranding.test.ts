import { selectBranding } from './selectBranding';

const brand = { id: 1, mobile_app_id: 'dunbrisk', name: '', website_url: 'https://dunbrisk.test' };
const otherBrand = { id: 2, mobile_app_id: 'other', name: 'Other' };

test("the settings carry the name and links of this app's brand, where it has them", () => {
  const generalInformation = { name: 'Dunbrisk Group', website_url__c: 'https://group.test', max_tip_amount: 20 };
  const branding = { generalInformation, brands: [otherBrand, brand] };

  expect(selectBranding({ branding }, [], 'dunbrisk')).toMatchObject({
    brand,
    info: { name: 'Dunbrisk Group', website_url__c: 'https://dunbrisk.test', max_tip_amount: 20 },
  });
  expect(selectBranding({ branding: { brands: [brand] } }, [], 'dunbrisk').info).toBeNull();
});

test('active menu options go to the tabs or to the menu, in their order', () => {
  const options = [
    { id: 1, ordinal__c: 3, is_active__c: true },
    { id: 2, ordinal__c: 2, is_active__c: true, is_bottom_tab__c: true },
    { id: 3, ordinal__c: 1, is_active__c: false },
    { id: 4, ordinal__c: 1, is_active__c: true },
    { id: 5, ordinal__c: 3, is_active__c: true },
  ];
  const menuOptions = options.map(option => ({ ...option, name: `Screen${option.id}` }));
  const { bottomTabMenuOptions, moreMenuOptions } = selectBranding({ branding: { menuOptions } }, null, 'dunbrisk');

  expect(bottomTabMenuOptions.map(({ id }) => id)).toEqual([2]);
  expect(moreMenuOptions.map(({ id }) => id)).toEqual([4, 1, 5]);
});
