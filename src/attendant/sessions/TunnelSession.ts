import type {
  EInteriorServiceTunnelSessionStatusId,
  EMobileUserActivityStatusId,
  ESecondaryLaneTunnelSessionStatusId,
  ESessionRealTimeOfferStatusId,
  ETunnelSessionStatusId,
} from '@/common';

/** One vehicle's visit to a site's wash lanes, as the server knows it. */
export interface TunnelSession {
  sessionData: SessionData;
  /** The customer whom the cameras or the attendant tied to the visit. */
  userData: SessionUser;
  vehicleData: SessionVehicle;
  /** When the server last changed the record. Of two copies the later one counts. */
  lastUpdated: string;
}

export interface SessionData {
  id: string;
  statusId: ETunnelSessionStatusId;
  statusModified?: string | null;
  laneId?: string | null;
  laneName?: string | null;
  secondaryLaneId?: string | null;
  /** Whether the vehicle may go on to its secondary lane. */
  secondaryLaneStatusId?: ESecondaryLaneTunnelSessionStatusId | null;

  interiorLaneId?: string | null;
  interiorLaneName?: string | null;
  /** `None` marks an exterior session. */
  interiorServiceStatusId: EInteriorServiceTunnelSessionStatusId;
  interiorServiceStatusModified?: string | null;

  /** The wash that was bought or redeemed for the visit. */
  activityId?: string | null;
  activityStatusId?: EMobileUserActivityStatusId | null;
  interiorActivityId?: string | null;
  interiorActivityStatusId?: EMobileUserActivityStatusId | null;
  detailActivityId?: string | null;

  contactId?: string | null;
  /** The vehicle's plan of the earlier point-of-sale system. */
  posPlanImportedId?: string | null;
  isFirstSession?: boolean | null;
  sessionRealTimeOfferStatusId?: ESessionRealTimeOfferStatusId | null;
  sessionRealTimeOfferOfferId?: string | null;
}

export interface SessionUser {
  userId?: string | null;
  name?: string | null;
  isBlocked?: boolean | null;
  isSuspicious?: boolean | null;
}

export interface SessionVehicle {
  vehicleId?: string | null;
  /** The account that the vehicle belongs to. */
  accountId?: string | null;
  licensePlateNumber?: string | null;
  licensePlateState?: string | null;
  /** Missing while the vehicle has no membership. */
  planName?: string | null;
  make?: string | null;
  model?: string | null;
  primaryImage?: string | null;
  compressedPrimaryImage?: string | null;
}
