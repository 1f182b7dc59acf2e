/** A wheel of prizes, as it stands for the customer. */
export interface SpinnerGame {
  configuration: SpinnerGameConfiguration;
  /** In milliseconds. 0 while a free spin waits. */
  timeToNextSpin: number;
}

export interface SpinnerGameConfiguration {
  id: number;
  ordinal: number;
  image_url?: string | null;
  /** For those who are at the event alone. */
  event_only?: boolean | null;
  /** In degrees. */
  event_latitude?: number | null;
  /** In degrees. */
  event_longitude?: number | null;
  /** In metres. */
  event_radius?: number | null;
}
