import { EAddOnType, EWashTypeServices, EWashTypesCleaningCategory } from '@/common';
import type { SandboxSite } from './sites';

export type SandboxWashType = ReturnType<typeof createWashTypes>[number];

const { CarWash, DogWash, Vacuum } = EWashTypeServices;
const { Exterior, ExteriorAndInterior, Interior, Detail } = EWashTypesCleaningCategory;

/**
 * The single washes. Their prices are dollars. The first four are what the plans of the same ids include. Most sites sell
 * these and the vacuum alone; the others show what a site can have beside them.
 */
export function createWashTypes(sites: SandboxSite[]) {
  const washType = (id: number, name: string, price: number, { soldAt, ...more }: Partial<WashTypeDetails> = {}) => {
    const { service, category, cleaning, discount, takesAttachments } = { ...TUNNEL_WASH, ...more };
    const picture = `sandbox://images/wash/${encodeURIComponent(name)}.svg`;
    return {
      id,
      external_id__c: `wash-${id}`,
      name,
      display_name: name,
      service__c: service,
      cleaning_category: cleaning,
      cleaning_category__c: cleaning,
      washTypeCategory: { name: category },
      supports_accessories__c: takesAttachments,
      is_active: true,
      ordinal__c: id,
      price__c: price,
      /** In dollars. The app sells for less than the counter. */
      non_member_discount__c: discount,
      end_user_image_url: picture,
      attendant_mode_image_url: picture,
      wash_wallet_image_url: id <= 4 ? `sandbox://images/plan/${id}.svg` : null,
      washTypePrices: [] as {
        price: number;
        end_user_wash_menu_image?: string;
        attendant_mode_wash_menu_image?: string;
      }[],
      locationWashTypes: sites
        .filter(site => (soldAt ? soldAt.includes(site.id) : !site.coming_soon__c))
        .map(({ external_id__c }) => ({
          wash_type__r__external_id__c: `wash-${id}`,
          dunbrisk_location__r__external_id__c: external_id__c,
          conversion_text: `Wash all month for a little more than two ${name} washes`,
          is_active: true,
        })),
    };
  };

  return [
    washType(1, 'Bright', 10),
    washType(2, 'Shine', 14),
    washType(3, 'Gloss', 18),
    washType(4, 'Mirror', 24, { discount: 2 }),
    washType(5, 'Vacuum', 0, { service: Vacuum, category: 'Other', cleaning: null }),
    washType(6, 'Dog Wash', 12, { service: DogWash, category: 'Other', cleaning: null, soldAt: [4] }),
    washType(7, 'Interior Refresh', 25, { cleaning: Interior, soldAt: [4] }),
    washType(8, 'Interior Deep Clean', 45, { cleaning: Interior, soldAt: [4] }),
    washType(9, 'Hand Wax', 80, { cleaning: Detail, soldAt: [4] }),
    washType(10, 'Full Service', 39, { cleaning: ExteriorAndInterior, soldAt: [5] }),
    washType(11, 'Touchless', 16, { category: 'Automatic', takesAttachments: false, soldAt: [6] }),
    washType(12, 'Self Service Bay', 8, { category: 'Self Service', soldAt: [6] }),
    washType(13, 'Bonus', 0, { category: 'Self Service', soldAt: [6] }),
  ];
}

interface WashTypeDetails {
  service: EWashTypeServices;
  category: string;
  cleaning: EWashTypesCleaningCategory | null;
  discount: number;
  takesAttachments: boolean;
  /** The ids of the sites, where not all sell it. */
  soldAt: number[];
}

const TUNNEL_WASH: Omit<WashTypeDetails, 'soldAt'> = {
  service: CarWash,
  category: 'Tunnel',
  cleaning: Exterior,
  discount: 0,
  takesAttachments: true,
};

/** What can be had with a wash. Prices are dollars. */
export function createAddOns() {
  return [
    addOn(31, 'Tire Shine', 3, 'Wheels'),
    addOn(32, 'Wheel Scrub', 4, 'Wheels'),
    addOn(33, 'Air Freshener', 2, 'For inside', EAddOnType.AdditionalItem),
    addOn(34, 'Second Wash', 6, 'For later', EAddOnType.AdditionalWash),
    addOn(35, 'Pet Hair Removal', 15, 'For inside', EAddOnType.InteriorService),
  ];
}

function addOn(id: number, name: string, price: number, category: string, type = EAddOnType.AdditionalService) {
  return { id, name, price, type, category: { value: category }, description: null };
}
