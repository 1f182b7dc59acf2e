export enum EErrorIdInternal {
  Unknown = 'UNKNOWN',
  Unauthorized = 'UNAUTHORIZED',
  Forbidden = 'FORBIDDEN',
}
