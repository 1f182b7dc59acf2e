/** The steps from a vacuum's code to the running vacuum. */
export enum EVacuumScanCodeScreen {
  SCAN_CODE = 0,
  VACUUM_STARTED = 1,
  LOADING = 2,
}
