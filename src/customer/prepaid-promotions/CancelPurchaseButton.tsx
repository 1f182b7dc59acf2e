import { useModal } from '@/core';
import { usePrepaidPromotionsNavigation } from '@/customer/routes/stackNavigations';
import { goBackToPreviousStack, Icon } from '@/ui';

/**
 * Leaves the purchase for the list of promotions, once the customer has confirmed it. What is paid can't be cancelled: it is
 * finished without the screen.
 */
export function CancelPurchaseButton({ hasPaid = false }: { hasPaid?: boolean }) {
  const navigation = usePrepaidPromotionsNavigation();
  const { confirm } = useModal();

  const leave = () => {
    // Nothing lies below the purchase once it is paid, nor where a link has led to it.
    if (navigation.getState().index > 0) navigation.popToTop();
    else goBackToPreviousStack(navigation);
  };

  return (
    <Icon
      name="close"
      accessibilityLabel="Close"
      iconColor="white"
      style={{ marginHorizontal: 16 }}
      onPress={() =>
        hasPaid
          ? leave()
          : confirm({
              headerText: 'Cancel transaction?',
              message: 'Please confirm that you would like to cancel this transaction.',
              onConfirm: leave,
            })
      }
    />
  );
}
