import { useModal } from '@/core';
import { usePrepaidPromotionsNavigation } from '@/features/navigation/stackNavigations';
import { Icon } from '@/ui';

/** Leaves the purchase for the list of promotions, once the customer has confirmed it. */
export function CancelPurchaseButton() {
  const navigation = usePrepaidPromotionsNavigation();
  const { confirm } = useModal();

  return (
    <Icon
      name="close"
      accessibilityLabel="Close"
      iconColor="white"
      style={{ marginHorizontal: 16 }}
      onPress={() =>
        confirm({
          headerText: 'Cancel transaction?',
          message: 'Please confirm that you would like to cancel this transaction.',
          onConfirm: () => navigation.popToTop(),
        })
      }
    />
  );
}
