import { EWashTypeServices, EWashTypesCleaningCategory } from '@/common';
import type { SandboxSite } from './sites';

/** The single washes, offered at every open site. Their prices are dollars. */
export function createWashTypes(sites: SandboxSite[]) {
  const washType = (id: number, name: string, price: number, service__c = EWashTypeServices.CarWash) => ({
    id,
    external_id__c: `wash-${id}`,
    name,
    display_name: name,
    service__c,
    cleaning_category: EWashTypesCleaningCategory.Exterior,
    is_active: true,
    ordinal__c: id,
    price__c: price,
    end_user_image_url: `sandbox://images/plan/${Math.min(id, 4)}.svg`,
    attendant_mode_image_url: `sandbox://images/plan/${Math.min(id, 4)}.svg`,
    wash_wallet_image_url: `sandbox://images/plan/${Math.min(id, 4)}.svg`,
    washTypePrices: [] as {
      price: number;
      end_user_wash_menu_image?: string;
      attendant_mode_wash_menu_image?: string;
    }[],
    locationWashTypes: sites
      .filter(({ coming_soon__c }) => !coming_soon__c)
      .map(({ external_id__c }) => ({
        wash_type__r__external_id__c: `wash-${id}`,
        dunbrisk_location__r__external_id__c: external_id__c,
        is_active: true,
      })),
  });

  return [
    washType(1, 'Bright', 10),
    washType(2, 'Shine', 14),
    washType(3, 'Gloss', 18),
    washType(4, 'Mirror', 24),
    washType(5, 'Vacuum', 0, EWashTypeServices.Vacuum),
  ];
}
