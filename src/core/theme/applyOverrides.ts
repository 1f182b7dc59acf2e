import {
  type BrandImage,
  type BrandImageOverride,
  type ConfigurableText,
  type ConfigurableTextOverride,
  EBrandingImage,
  type LottieAnimation,
  type LottieAnimationOverride,
} from '@/common';

/** The tenant's texts by name, in the wording of the theme where it has one. */
export function keyTexts(texts: ConfigurableText[], overrides?: ConfigurableTextOverride[] | null) {
  const values = new Map(overrides?.map(override => [override.dynamic_text_id, override.value]));
  const keyed: Partial<Record<string, string | null>> = {};
  for (const { id, name, value__c } of texts) keyed[name] = values.get(id) ?? value__c;
  return keyed;
}

export interface ThemeImage {
  /** Empty when the tenant has no such image. */
  uri: string;
  categories: BrandImage['brandImageCategories'];
}

/** The tenant's images by key, in the theme's version where it has one. Every known key has an entry. */
export function keyImages(images: BrandImage[], overrides?: BrandImageOverride[] | null) {
  const urls = new Map(overrides?.map(override => [override.brand_image_id, override.image_url]));
  const keyed = {} as ThemeImages;
  for (const key of Object.values(EBrandingImage)) keyed[key] = { uri: '', categories: [] };

  for (const { id, key__c, image_url__c, brandImageCategories } of images) {
    const override = urls.get(id);
    if (override || image_url__c) {
      keyed[key__c] = { uri: override ?? image_url__c ?? '', categories: brandImageCategories };
    }
  }
  return keyed;
}

export type ThemeImages = Record<EBrandingImage, ThemeImage> & { [key: string]: ThemeImage | undefined };

export function overrideAnimations(animations: LottieAnimation[], overrides?: LottieAnimationOverride[] | null) {
  const sources = new Map(overrides?.map(override => [override.lottie_animation_id, override.source]));
  return animations.map(animation => ({ ...animation, source: sources.get(animation.id) ?? animation.source }));
}
