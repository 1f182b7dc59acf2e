/** A wash that is paid, now or earlier. */
export interface RedemptionRequest {
  /** As the server has named it when it asked for the payment, or the id of a remote wash. */
  checkoutId: number;
  locationExtId: string;
  vehicleId?: number | null;
  storedWashId?: number | null;
  paymentIntentId?: string | null;
  invoiceId?: string | null;
  isRemoteWash: boolean;
  tunnelSessionId?: number | string | null;
  interiorLaneId?: string | null;
  hasAttachments?: boolean | null;
  isCashPayment: boolean;
  interiorWashTypeId?: number;
  interiorWashTypeAddOnAvailableIds?: number[];
  detailWashTypeId?: number;
  detailWashTypeAddOnAvailableIds?: number[];
}
