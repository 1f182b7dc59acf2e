import type { EImageCategory } from './EImageCategory';

/** An image of the tenant. */
export interface BrandImage {
  id: number;
  /** Mostly an `EBrandingImage`; a tenant may add images of its own. */
  key__c: string;
  image_url__c?: string | null;
  brandImageCategories: { name: EImageCategory }[];
}

/** Another picture that a theme puts in the place of an image. */
export interface BrandImageOverride {
  brand_image_id: BrandImage['id'];
  image_url?: string | null;
}
