import type { SandboxData } from '@sandbox/data/createData';
import type { SandboxWashType } from '@sandbox/data/washTypes';
import { EAddOnType, EWashTypeServices, EWashTypesCleaningCategory } from '@/common';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';

/** The washes that a site sells, or those of some categories, each with what can be had with it. */
export function describeOffers(
  { washTypes, addOns, tables }: SandboxData,
  locationExtId: string,
  categoryExtIds?: string[] | null,
): WashTypeWithAddOns[] {
  const categories = tables.washTypeCategory
    ?.filter(({ external_id__c }) => categoryExtIds?.includes(String(external_id__c)))
    .map(({ name }) => name);
  const sold = washTypes.filter(
    ({ locationWashTypes, washTypeCategory }) =>
      (!categoryExtIds || categories?.includes(washTypeCategory.name)) &&
      locationWashTypes.some(
        ({ dunbrisk_location__r__external_id__c: site, is_active }) => is_active && site === locationExtId,
      ),
  );
  return sold.map(washType => {
    const isInside = washType.cleaning_category__c === EWashTypesCleaningCategory.Interior;
    const extras = takesAddOns(washType)
      ? addOns.filter(({ type }) => (type === EAddOnType.InteriorService) === isInside)
      : [];
    return {
      ...describeWashType(washType),
      availableAddOns: [...describeUpgrade(washType, sold), ...extras.map(extra => offer(washType, extra))],
    };
  });
}

function describeWashType({ locationWashTypes: _, cleaning_category: __, ...washType }: SandboxWashType) {
  const isOfTunnel = washType.washTypeCategory.name === 'Tunnel';
  const controllerWashTypes = isOfTunnel ? [{ controller: { id: 1 } }] : [];
  return { ...washType, includedAddOns: [], availableAddOns: [], controllerWashTypes };
}

function takesAddOns({ service__c, price__c }: SandboxWashType) {
  return service__c === EWashTypeServices.CarWash && price__c > 0;
}

/** To the next better wash of the tunnel. */
function describeUpgrade(washType: SandboxWashType, sold: SandboxWashType[]): AddOn[] {
  const next = sold.find(({ id }) => id === washType.id + 1);
  if (!next || next.id > 4) return [];
  const price = next.price__c - washType.price__c;
  return [
    offer(washType, {
      id: 100 + next.id,
      name: `${next.name} instead`,
      price,
      type: EAddOnType.WashUpgrade,
      category: { value: 'A better wash' },
      washType: describeWashType(next),
    }),
  ];
}

function offer(washType: SandboxWashType, addOn: AddOn): AddOn {
  return { ...addOn, washTypeAddOnAvailable: { id: washType.id * 1000 + addOn.id, ordinal: addOn.id } };
}
