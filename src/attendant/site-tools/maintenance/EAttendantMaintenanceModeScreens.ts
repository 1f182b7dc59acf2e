export enum EAttendantMaintenanceModeScreens {
  Maintenance = 'Maintenance',
  MaintenanceScreenSelectedDevice = 'MaintenanceScreenSelectedDevice',
  MaintenanceCollectCash = 'MaintenanceCollectCash',
}
