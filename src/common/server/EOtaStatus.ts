/** Where the check for an over-the-air update stands. */
export enum EOtaStatus {
  Checking = 'CHECKING',
  Retrying = 'RETRYING',
  Downloading = 'DOWNLOADING',
  Reloading = 'RELOADING',
  Failed = 'FAILED',
  /** The update service fell back on the app as it was installed. */
  Emergency = 'EMERGENCY',
  UpToDate = 'UP_TO_DATE',
}
