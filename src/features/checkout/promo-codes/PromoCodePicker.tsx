import { ZudClickableList, type ZudClickableListItem, ZudContainer, ZudLoadingIndicator, ZudText } from '@/ui';

type PromoCodePickerProps = {
  items?: ZudClickableListItem[] | null;
  loadingItems: boolean;
  onClickItem: (item: ZudClickableListItem) => unknown;
};

export function PromoCodePicker({ items, loadingItems, onClickItem }: PromoCodePickerProps) {
  return (
    <ZudContainer accessibilityLabel="Promo code list container">
      {items && !loadingItems ? (
        <ZudClickableList items={items} onClick={onClickItem} accessibilityLabel="Promo code list" />
      ) : (
        <ZudContainer padding={6} gap={2} alignItems="center" accessibilityLabel="Promo code list loader">
          <ZudLoadingIndicator size="sm" />
          <ZudText.BodyMd>Loading Promo Codes...</ZudText.BodyMd>
        </ZudContainer>
      )}
    </ZudContainer>
  );
}
