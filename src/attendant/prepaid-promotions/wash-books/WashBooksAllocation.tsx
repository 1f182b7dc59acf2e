import { useState } from 'react';
import { useCompleteStep } from '@/attendant/prepaid-promotions/sale/useCompleteStep';
import { getNumberOfWashesTotal } from '@/common';
import { PrepaidPromotionCard } from '@/features/checkout/prepaid-promotions/PrepaidPromotionCard';
import { useAllocationManager } from '@/features/prepaid-promotions/recipients/useAllocationManager';
import {
  useGetDeviceType,
  ZudButtonWide,
  ZudCard,
  ZudContainer,
  ZudCounter,
  ZudIconButton,
  ZudScrollContainer,
  ZudText,
} from '@/ui';
import { EWashBookSteps } from './EWashBookSteps';
import { WashBookAllocationModal } from './WashBookAllocationModal';
import { useWashBooksContextAttendantApp } from './WashBooksContextAttendantApp';

/** Which cards the washes are loaded onto. */
export function WashBooksAllocation() {
  const { selectedPromotion, selectedQuantity, ...sale } = useWashBooksContextAttendantApp();
  const { isTablet } = useGetDeviceType();
  const total = selectedPromotion ? getNumberOfWashesTotal(selectedQuantity, selectedPromotion) : 0;
  const { allocations, validation, ...manager } = useAllocationManager({
    totalQuantityToAllocate: total,
    initialAllocations: sale.allocations,
    onAllocationsChange: sale.setAllocations,
  });
  const [isAddingCard, setIsAddingCard] = useState(!allocations.length);
  const left = validation.remainingToAllocate;
  useCompleteStep(EWashBookSteps.Allocation, left === 0);

  return (
    <ZudScrollContainer tabIndex={0} padding={4} gap={4}>
      {selectedPromotion && <PrepaidPromotionCard promotion={selectedPromotion} size={isTablet ? 'md' : 'sm'} />}
      <ZudButtonWide
        label="Add Wash Book"
        buttonType="outlined"
        colorType="primary"
        size="md"
        disabled={left <= 0}
        onPress={() => setIsAddingCard(true)}
      />
      <ZudText.BodyMd align="center" color="black" accessibilityLiveRegion="polite">
        {`${validation.totalAllocated} out of ${total} washes allocated`}
      </ZudText.BodyMd>
      {allocations.map(({ cardNumber, quantity }, index) => (
        <ZudCard key={cardNumber} padding={4}>
          {/* On phones the number has a line of its own: cards differ in its end. */}
          <ZudContainer
            flexDirection="row"
            flexWrap={isTablet ? 'nowrap' : 'wrap'}
            alignItems="center"
            justifyContent="space-between"
            gap={4}
          >
            <ZudContainer flex={isTablet ? 1 : undefined} width={isTablet ? undefined : '100%'}>
              <ZudText.BodyMd fontWeight="bold" color="black" numberOfLines={1}>
                {cardNumber}
              </ZudText.BodyMd>
            </ZudContainer>
            <ZudCounter
              dense={!isTablet}
              accessibilityLabel={`Washes on ${cardNumber}`}
              quantity={quantity}
              minQuantity={1}
              subtractDisabled={quantity <= 1}
              addDisabled={left <= 0}
              onQuantityChange={washes => manager.updateAllocationQuantity(index, washes)}
            />
            <ZudIconButton
              icon="trash-can-outline"
              accessibilityLabel={`Remove ${cardNumber}`}
              buttonType="text"
              colorType="primary"
              size="sm"
              onPress={() => manager.deleteAllocation(index)}
            />
          </ZudContainer>
        </ZudCard>
      ))}
      <WashBookAllocationModal
        visible={isAddingCard}
        allocations={allocations}
        remainingToAllocate={left}
        onDismiss={() => setIsAddingCard(false)}
        onAddCard={card => {
          manager.addAllocation(card);
          setIsAddingCard(false);
        }}
      />
    </ZudScrollContainer>
  );
}
