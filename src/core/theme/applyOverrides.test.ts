import { EBrandingImage, EImageCategory, ELottieAnimations } from '@/common';
import { keyImages, keyTexts, overrideAnimations } from './applyOverrides';

test.each([
  ['the wording of the theme', 'Wash now', 'Wash now'],
  ['no text where the theme blanks it', '', ''],
  ["the tenant's text where the theme says nothing", null, 'Get a wash'],
])('%s is shown', (_, value, shown) => {
  const texts = [{ id: 7, name: 'GET_A_WASH', value__c: 'Get a wash' }];
  expect(keyTexts(texts, [{ dynamic_text_id: 7, value }])).toEqual({ GET_A_WASH: shown });
});

test.each([
  ['no address at all', null, null, { uri: '', categories: [] }],
  ["the tenant's address", 'tenant.png', null, { uri: 'tenant.png', categories: [{ name: EImageCategory.CarWash }] }],
  ["the theme's address", null, 'theme.png', { uri: 'theme.png', categories: [{ name: EImageCategory.CarWash }] }],
])('an image with %s', (_, image_url__c, image_url, image) => {
  const brandImage = {
    id: 3,
    key__c: EBrandingImage.Error,
    image_url__c,
    brandImageCategories: [{ name: EImageCategory.CarWash }],
  };
  const images = keyImages([brandImage], [{ brand_image_id: 3, image_url }]);
  expect(images.Error).toEqual(image);
  expect(images.Avatar).toEqual({ uri: '', categories: [] });
});

test('a theme may bring its own animation', () => {
  const animation = { id: 5, key: ELottieAnimations.Success, source: 'tenant.json' };
  expect(overrideAnimations([animation], [{ lottie_animation_id: 5, source: 'theme.json' }])).toEqual([
    { ...animation, source: 'theme.json' },
  ]);
});
