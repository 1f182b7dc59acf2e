/** The wash from the customer's wash wallet that can pay for the one being bought. */
export interface StoredWashState {
  storedWashApplied: boolean;
  storedWashAvailable: boolean;
  washTypeName: string;
}
