import { EEmailTemplateTypeId, mapEmailTemplateTypeIdToLabel } from './EEmailTemplateTypeId';
import { mapRegionIdToLabel } from './ERegionId';
import { EMAIL_TEMPLATE_TYPE_TO_UNLAYER_MERGE_TAGS_MAPPING } from './emailTemplateMergeTags';

test.each([
  [3, undefined],
  [4, 'US_ALABAMA'],
  [12, 'US_DISTRICT_OF_COLUMBIA'],
  [47, 'US_TEXAS'],
  [54, 'US_WYOMING'],
  [55, undefined],
  ['47', undefined],
])('region %p is %s', (id, label) => expect(mapRegionIdToLabel(id)).toBe(label));

test.each([
  [26, 'Subscription Payment Receipt'],
  [24, undefined],
  [25, undefined],
])('e-mail template %d is %s', (id, label) => expect(mapEmailTemplateTypeIdToLabel(id)).toBe(label));

test('a merge tag stands in the template under its own key', () => {
  const tags = EMAIL_TEMPLATE_TYPE_TO_UNLAYER_MERGE_TAGS_MAPPING;

  expect(tags[EEmailTemplateTypeId.RENEWAL_REMINDER].planName).toEqual({
    name: 'Plan Name',
    value: '{{planName}}',
    sample: 'Unlimited Wash Plan',
  });
  expect(tags[EEmailTemplateTypeId.SUBSCRIPTION_RECEIPT].planName?.sample).toBe('Unlimited Wash Club');
});
