/** Whom a server call is for: the first segment of its path. */
export enum EEndpointType {
  Anonymous = 'anonymous',
  Public = 'public',
  User = 'user',
  Attendant = 'attendant',
  SiteLead = 'site-lead',
  Csr = 'csr',
  Admin = 'admin',
  FleetAdmin = 'fleet-admin',
  Api = 'api',
  ApiUser = 'api-user',
  Kiosk = 'kiosk',
  Maintenance = 'maintenance',
}
