import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { useWashNavigation } from '@/customer/routes/stackNavigations';
import { useGetOfferedAddOns } from '@/customer/wash-wizard/useGetOfferedAddOns';
import { type Order, useOrderWash } from '@/customer/wash-wizard/useOrderWash';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { CleaningSelections } from '@/features/checkout/wash-selection/WashSelections';

// What follows each choice. After the wash come the cleanings that the site sells beside it, and then the checkout.

const { SelectInteriorWashType, SelectInteriorAddOns, SelectDetailWashType, SelectDetailAddOns } =
  EWashWizardRouteNames;

type Cleaning = Pick<CleaningSelections, 'washType' | 'addOns'>;

export function useNavAfterWashSelection() {
  const { showInteriorPage, showDetailPage } = useGetWashContext();
  const { orderWash, isOrdering } = useOrderWash();
  const { navigate } = useWashNavigation();

  const goOn = async (wash: Order) => {
    if (showInteriorPage) return navigate(SelectInteriorWashType);
    if (showDetailPage) return navigate(SelectDetailWashType);
    await orderWash(wash);
  };
  return { goOn, isOrdering };
}

export function useNavAfterInteriorWashSelection() {
  const { interiorWashSelections: interior } = useGetWashContext();
  const hasAddOns = useGetOfferedAddOns()(interior.washType?.availableAddOns).length > 0;
  const goOn = useNavAfterInteriorAddOnsSelection();
  const { navigate } = useWashNavigation();
  return async () => (hasAddOns ? navigate(SelectInteriorAddOns) : goOn(interior));
}

/** Also for customers who want no interior cleaning. */
export function useNavAfterInteriorAddOnsSelection() {
  const { showDetailPage, washSelections } = useGetWashContext();
  const { orderWash } = useOrderWash();
  const { navigate } = useWashNavigation();

  return async (interior: Cleaning) =>
    showDetailPage
      ? navigate(SelectDetailWashType)
      : orderWash({ ...describeWash(washSelections), ...describeInterior(interior) });
}

export function useNavAfterDetailWashSelection() {
  const { detailWashSelections: detail } = useGetWashContext();
  const hasAddOns = useGetOfferedAddOns()(detail.washType?.availableAddOns).length > 0;
  const goOn = useNavAfterDetailAddOnsSelection();
  const { navigate } = useWashNavigation();
  return async () => (hasAddOns ? navigate(SelectDetailAddOns) : goOn(detail));
}

/** Also for customers who want no detail service. */
export function useNavAfterDetailAddOnsSelection() {
  const { washSelections, interiorWashSelections } = useGetWashContext();
  const { orderWash } = useOrderWash();

  return async (detail: Cleaning) =>
    orderWash({
      ...describeWash(washSelections),
      ...describeInterior(interiorWashSelections),
      detailWashType: detail.washType,
      detailAddOns: detail.addOns,
    });
}

const describeWash = ({ washType, addOns, storedWashId }: CleaningSelections): Order => ({
  washType,
  addOns,
  storedWashId,
});

const describeInterior = ({ washType, addOns }: Cleaning): Order => ({
  interiorWashType: washType,
  interiorAddOns: addOns,
});
