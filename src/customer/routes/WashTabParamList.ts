import type { Site } from '@/features/locations/Site';

/** The routes of the wash tab. */
export type WashTabParamList = {
  Initial: WashRequest | undefined;
  FindLocation: Pick<WashRequest, 'payPerWash'> | undefined;
  /** For a wash that is bought away from any site. */
  RwSelectLocation: undefined;
  SelectService: { location: Site } & Pick<WashRequest, 'autoSelectWashService' | 'disableAnimation'>;
  LocationNotFound: Pick<WashRequest, 'payPerWash'> | undefined;
  SalesDisabled: undefined;
};

/** What somebody wants who is sent to the wash tab. */
export interface WashRequest {
  /** The external id of a wash to start at once. Only vacuums are. */
  washTypeId?: string;
  /** For the checkout of a single wash. */
  promoCode?: string;
  /** A single wash, whatever else the customer has. */
  payPerWash?: boolean;
  /** Staff who have just sold a plan go on to its wash, where there is only one service to choose. */
  autoSelectWashService?: boolean;
  disableAnimation?: boolean;
}
