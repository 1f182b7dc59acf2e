/** An offer that loads more onto a gift card than it costs. */
export interface GiftCardPromotion {
  id: number | string;
  marketing_label: string;
  promotion_tile_image_url?: string | null;
  /** What the card is worth. */
  value_cents: number;
  purchase_price_cents: number;
  effective_from?: string | null;
  /** Without a value the promotion never ends. */
  effective_to?: string | null;
}
