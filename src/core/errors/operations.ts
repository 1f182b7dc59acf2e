import type { EHttpMethod } from '@/core/requests/EHttpMethod';

export enum EOperationType {
  Unknown = 'UNKNOWN',
  Custom = 'CUSTOM',
  Http = 'HTTP',
}

export enum EOperationId {
  LoadFonts = 'LOAD_FONTS',
  DownloadUpdates = 'DOWNLOAD_UPDATES',
  MaintenanceModeReloadApp = 'MAINTENANCE_MODE_RELOAD_APP',
}

/** Names a piece of work in the report that it takes too long. */
export type Operation =
  | { type: EOperationType.Unknown }
  | { type: EOperationType.Custom; id: EOperationId }
  | { type: EOperationType.Http; method: EHttpMethod; url: string };
