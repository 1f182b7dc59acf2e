/** What `app.config.ts` hands the app in `extra`: all that differs from tenant to tenant and from build to build. */
export type BuildSettings = {
  /** Off in development: no error reports, no minimum build, no updates over the air. */
  production: boolean;
  /** Without it nobody is asked whether they may be tracked: iOS would end the app. */
  advertises: boolean;
  tenantKey: string;
  /** "True" or "False": whether testers may switch the tenant while the app runs. */
  tenantSwitchable: string;
  apiUrl: string;
  /** Where the user pool answers. Empty for the address of its region. */
  signInUrl: string;
  fileStorageUrl: string;
  spinnerGameUrl: string;
  errorReportingDsn: string;
  /** Where the browser app, which has no reporting service, posts its error reports. */
  browserReportsUrl?: string;
  buildDate: string;
  /** Names the bundle that came over the air. */
  otaVersion: string;
  startUpColor: string;
  applePayMerchantId: string;
  appStoreUrl: string;
  playStoreUrl: string;
  /** The web domains credited on the information pages. */
  platformDomain: string;
  vehicleImagesDomain: string;
};
