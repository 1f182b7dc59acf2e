export enum ERequestSourceId {
  Kiosk = 1,
  External = 2,
  App = 3,
  Portal = 4,
  Website = 5,
  Zud = 6,
  Webhook = 7,
  Unknown = 8,
}

export enum ERequestSourceLabel {
  Kiosk = 'Kiosk',
  External = 'External',
  App = 'App',
  Portal = 'Portal',
  Website = 'Website',
  Zud = 'ZUD',
  Webhook = 'Webhook',
  Unknown = 'Unknown',
}

export const REQUEST_SOURCE_FILTER_OPTIONS = [
  { id: ERequestSourceId.Kiosk, label: ERequestSourceLabel.Kiosk },
  { id: ERequestSourceId.External, label: ERequestSourceLabel.External },
  { id: ERequestSourceId.App, label: ERequestSourceLabel.App },
  { id: ERequestSourceId.Portal, label: ERequestSourceLabel.Portal },
  { id: ERequestSourceId.Website, label: ERequestSourceLabel.Website },
  { id: ERequestSourceId.Zud, label: ERequestSourceLabel.Zud },
  { id: ERequestSourceId.Webhook, label: ERequestSourceLabel.Webhook },
  { id: ERequestSourceId.Unknown, label: ERequestSourceLabel.Unknown },
];
