import { useCompleteStep } from '@/attendant/prepaid-promotions/sale/useCompleteStep';
import type { PlanPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import { AddRecipientModal } from '@/features/prepaid-promotions/recipients/AddRecipientModal';
import { PrepaidPromotionSummaryCard } from '@/features/prepaid-promotions/recipients/PrepaidPromotionSummaryCard';
import { RecipientItem } from '@/features/prepaid-promotions/recipients/RecipientItem';
import { ZudActionButton, ZudCard, ZudScrollContainer, ZudText } from '@/ui';
import { EPrepaidPlanSteps } from './EPrepaidPlanSteps';
import { usePrepaidPlansContext } from './PrepaidPlansContext';
import { usePrepaidPlansRecipients } from './usePrepaidPlansRecipients';

/** Who gets the plans. */
export function PrepaidPlansRecipients() {
  const { selectedPromotion, selectedPlan, selectedQuantity } = usePrepaidPlansContext();
  if (!selectedPromotion || !selectedPlan || !selectedQuantity) return null;
  return <Recipients promotion={selectedPromotion} productQuantity={selectedQuantity} />;
}

function Recipients({ promotion, productQuantity }: { promotion: PlanPromotion; productQuantity: number }) {
  const { recipientList, totalAllocated, remainingToAllocate, isValid, ...form } = usePrepaidPlansRecipients({
    productQuantity,
  });
  useCompleteStep(EPrepaidPlanSteps.Allocation, isValid);

  return (
    <ZudScrollContainer tabIndex={0} padding={4} gap={4}>
      <PrepaidPromotionSummaryCard
        prepaidPromotionDetail={promotion.prepaidPromotionDetail}
        expirationIntervalType="prepaid_plan_expiration_in_days"
      />
      <ZudCard padding={4} gap={3}>
        <ZudText.BodyMd fontWeight="bold" color="black" role="heading">
          Recipients
        </ZudText.BodyMd>
        {remainingToAllocate !== 0 && (
          <ZudText.BodyMd color="error" accessibilityLiveRegion="polite">
            {remainingToAllocate > 0
              ? `${remainingToAllocate} unallocated`
              : `Over allocated by ${-remainingToAllocate}`}
          </ZudText.BodyMd>
        )}
        {recipientList.map((recipient, index) => (
          <RecipientItem
            // A row keeps nothing of its own.
            // biome-ignore lint/suspicious/noArrayIndexKey: one person may get several parts
            key={index}
            recipient={recipient}
            productQuantity={productQuantity}
            allocatedQuantity={totalAllocated}
            updateRecipientQuantity={quantity => form.handleUpdateRecipientQuantity(index, quantity)}
            onDelete={() => form.handleDeleteRecipient(index)}
          />
        ))}
        <ZudActionButton
          label="+ Add Recipient"
          mode="secondary-action-outlined"
          disabled={remainingToAllocate <= 0}
          onPress={form.addRecipient}
        />
      </ZudCard>
      <AddRecipientModal
        visible={form.isAddingRecipient}
        onDismiss={form.cancelAddRecipient}
        addRecipient={form.submitRecipient}
        maxQuantity={remainingToAllocate}
        enableSendDateSelection
      />
    </ZudScrollContainer>
  );
}
