import { ERequestSourceId } from './requestSources';

/** The platform's applications. This app is two of them: `APP` and, while staff use it, `ATTENDANT_MODE`. */
export enum EAppIdId {
  APP = 1,
  KIOSK = 2,
  WEB_APP = 3,
  EXTERNAL_API = 4,
  JOB_SERVER = 5,
  PORTAL = 6,
  ATTENDANT_MODE = 7,
}

export enum EAppIdLabel {
  APP = 'APP',
  KIOSK = 'KIOSK',
  WEB_APP = 'WEB_APP',
  EXTERNAL_API = 'EXTERNAL_API',
  JOB_SERVER = 'JOB_SERVER',
  PORTAL = 'PORTAL',
  ATTENDANT_MODE = 'ATTENDANT_MODE',
}

export enum EAppId {
  App = 'APP',
  Kiosk = 'KIOSK',
  WebApp = 'WEB_APP',
  ExternalApi = 'EXTERNAL_API',
  JobServer = 'JOB_SERVER',
  Portal = 'PORTAL',
  AttendantMode = 'ATTENDANT_MODE',
}

export enum EAppIdFriendlyLabel {
  ATTENDANT_MODE = 'Attendant Mode',
  APP = 'Mobile App',
  KIOSK = 'Kiosk',
}

export const SALES_CHANNEL_OPTIONS = [
  { id: EAppIdId.ATTENDANT_MODE, label: EAppIdFriendlyLabel.ATTENDANT_MODE },
  { id: EAppIdId.APP, label: EAppIdFriendlyLabel.APP },
  { id: EAppIdId.KIOSK, label: EAppIdFriendlyLabel.KIOSK },
];

export function mapAppIdLabelToAppId(label: string): EAppIdId | undefined {
  return APPLICATIONS.find(application => application.label === label)?.id;
}

export function mapAppIdIdToAppIdLabel(id: number): EAppIdLabel | undefined {
  return APPLICATIONS.find(application => application.id === id)?.label;
}

export function mapAppIdIdToAppId(id: number): EAppId | undefined {
  return APPLICATIONS.find(application => application.id === id)?.appId;
}

export function getRequestSourceIdFromAppId(appId: string): ERequestSourceId {
  return APPLICATIONS.find(application => application.appId === appId)?.source ?? ERequestSourceId.Unknown;
}

/** Not the way back of `getRequestSourceIdFromAppId`: several applications share a source. */
export function getAppIdFromRequestSourceId(source: number): EAppId {
  switch (source) {
    case ERequestSourceId.Kiosk:
      return EAppId.Kiosk;
    case ERequestSourceId.External:
      return EAppId.ExternalApi;
    case ERequestSourceId.Portal:
      return EAppId.Portal;
    case ERequestSourceId.Website:
      return EAppId.WebApp;
    default:
      return EAppId.App;
  }
}

const APPLICATIONS = [
  { id: EAppIdId.APP, label: EAppIdLabel.APP, appId: EAppId.App, source: ERequestSourceId.App },
  { id: EAppIdId.KIOSK, label: EAppIdLabel.KIOSK, appId: EAppId.Kiosk, source: ERequestSourceId.Kiosk },
  { id: EAppIdId.WEB_APP, label: EAppIdLabel.WEB_APP, appId: EAppId.WebApp, source: ERequestSourceId.Website },
  {
    id: EAppIdId.EXTERNAL_API,
    label: EAppIdLabel.EXTERNAL_API,
    appId: EAppId.ExternalApi,
    source: ERequestSourceId.External,
  },
  { id: EAppIdId.JOB_SERVER, label: EAppIdLabel.JOB_SERVER, appId: EAppId.JobServer, source: ERequestSourceId.Unknown },
  { id: EAppIdId.PORTAL, label: EAppIdLabel.PORTAL, appId: EAppId.Portal, source: ERequestSourceId.Portal },
  {
    id: EAppIdId.ATTENDANT_MODE,
    label: EAppIdLabel.ATTENDANT_MODE,
    appId: EAppId.AttendantMode,
    source: ERequestSourceId.App,
  },
];
