import { QuantityStep } from '@/attendant/prepaid-promotions/sale/QuantityStep';
import { getPlanPromotionCostData } from '@/common';
import { EPrepaidPlanSteps } from './EPrepaidPlanSteps';
import { usePrepaidPlansContext } from './PrepaidPlansContext';

export function PrepaidPlansSelectPlan() {
  const {
    plans = [],
    selectedPromotion,
    selectedPlan,
    selectedQuantity,
    priceGroupId,
    ...sale
  } = usePrepaidPlansContext();
  if (!selectedPromotion) return null;

  return (
    <QuantityStep
      stepKey={EPrepaidPlanSteps.Quantity}
      promotion={selectedPromotion}
      field={{
        name: 'selectedPlan',
        label: 'Select a plan',
        placeholder: 'Select plan',
        required: 'Plan selection is required',
      }}
      options={plans.map(({ key, label, value }) => ({ key, label, value: value.id }))}
      chosen={selectedPlan?.id}
      onChoose={id => sale.setSelectedPlan(plans.find(({ value }) => value.id === id)?.value ?? null)}
      quantity={selectedQuantity}
      onQuantityChange={sale.setSelectedQuantity}
      cost={getPlanPromotionCostData(selectedQuantity, selectedPlan, selectedPromotion, priceGroupId)}
    />
  );
}
