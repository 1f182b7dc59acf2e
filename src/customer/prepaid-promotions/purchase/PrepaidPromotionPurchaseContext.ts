import type { EPrepaidPromotionType, Invoice } from '@/common';
import { initializeContext } from '@/core';
import type { InvoiceHolder } from '@/features/checkout/invoices/InvoiceHolder';
import type { TotalCardData } from '@/features/checkout/totals/useTotalCardData';
import type { PlanPromotion, PrepaidPromotion, WashPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { PrepaidWashType, SelectionItem } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import type { Product } from '@/features/products/Product';

/** How often the promotion is bought, and what that costs in dollars: 0 where it can't be worked out. */
interface Selection {
  promotionQuantity: number;
  price: number;
  /** Without the promotion. */
  originalPrice: number;
}

export interface WashTypeAndQuantityDetail extends Selection {
  wash_type: PrepaidWashType;
  /** What the recipients share. */
  washQuantity: number;
}

export interface PlanAndQuantityDetail extends Selection {
  plan: Product;
}

/** What the checkout shows. */
export interface PrepaidPromotionPurchaseDetails {
  promotion: PrepaidPromotion;
  /** Of a wash book. */
  washTypeAndQuantityDetail?: WashTypeAndQuantityDetail;
  /** Of a prepaid plan. */
  planAndQuantityDetail?: PlanAndQuantityDetail;
  recipients: PrepaidPromotionRecipient[];
  priceGroupId: number;
}

/** One purchase of a wash book or of prepaid plans, from the first choice to the payment. */
export interface PrepaidPromotionPurchase {
  /** While it isn't known what is sold here. */
  loading: boolean;
  /** Where that can't be found out. */
  retry?: () => unknown;
  promotionType?: EPrepaidPromotionType;
  /** One of the two, or none where the promotion isn't sold here. */
  selectedWashPromotion?: WashPromotion;
  selectedPlanPromotion?: PlanPromotion;
  /** What the promotion can be bought for. */
  washTypes?: SelectionItem<PrepaidWashType>[];
  plans?: SelectionItem<Product>[];
  priceGroupId?: number | null;

  washTypeAndQuantityDetail?: WashTypeAndQuantityDetail;
  planAndQuantityDetail?: PlanAndQuantityDetail;
  /** How many washes or plans there are to give out. */
  productQuantity: number;
  recipients?: PrepaidPromotionRecipient[];
  promotionPurchaseDetails?: PrepaidPromotionPurchaseDetails;
  /** What the promotion saves, in cents. */
  discount?: number;

  /** For the present choice. Once it is paid it stays, whatever is chosen. */
  invoice: Invoice | null;
  loadingInvoice: boolean;
  /** Why there is none. */
  invoiceError: unknown;
  retryInvoice: () => unknown;
  payInvoice: InvoiceHolder['payInvoice'];
  totalCardData: TotalCardData;

  handleSelectWashAndQuantity: (detail: WashTypeAndQuantityDetail) => void;
  handleSelectPlanAndQuantity: (detail: PlanAndQuantityDetail) => void;
  handleSelectRecipients: (recipients: PrepaidPromotionRecipient[]) => void;
  /** What was given out has to be confirmed again. */
  handleRecipientChange: () => void;
  handleCancelRecipients: () => void;
  handleCancelCheckout: () => void;
  handleCheckoutComplete: () => void;
}

export const [
  PrepaidPromotionPurchaseContext,
  usePrepaidPromotionPurchaseContext,
  PrepaidPromotionPurchaseContextProvider,
] = initializeContext<PrepaidPromotionPurchase>('Prepaid Wash Purchase');
