export enum ETunnelSessionScanFieldId {
  LicensePlateNumber = 1,
  LicensePlateState = 2,
  Make = 3,
  Model = 4,
  Color = 5,
}

export enum ETunnelSessionScanFieldLabel {
  LicensePlateNumber = 'License Plate Number',
  LicensePlateState = 'License Plate State',
  Make = 'Make',
  Model = 'Model',
  Color = 'Color',
}
