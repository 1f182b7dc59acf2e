import { QuantityStep } from '@/attendant/prepaid-promotions/sale/QuantityStep';
import { getWashPromotionCostData } from '@/common';
import { EWashBookSteps } from './EWashBookSteps';
import { useWashBooksContextAttendantApp } from './WashBooksContextAttendantApp';

export function WashBooksSelectQuantity() {
  const {
    washTypes = [],
    selectedPromotion,
    selectedWash,
    selectedQuantity,
    ...sale
  } = useWashBooksContextAttendantApp();
  if (!selectedPromotion) return null;

  return (
    <QuantityStep
      stepKey={EWashBookSteps.Quantity}
      promotion={selectedPromotion}
      field={{
        name: 'selectedWash',
        label: 'Select a wash',
        placeholder: 'Select wash type',
        required: 'Wash selection is required',
      }}
      options={washTypes.map(({ key, label, value }) => ({ key, label, value: value.external_id__c }))}
      chosen={selectedWash?.value.external_id__c}
      onChoose={id => sale.setSelectedWash(washTypes.find(({ value }) => value.external_id__c === id) ?? null)}
      quantity={selectedQuantity}
      onQuantityChange={sale.setSelectedQuantity}
      cost={getWashPromotionCostData(selectedQuantity, selectedWash?.value, selectedPromotion)}
    />
  );
}
