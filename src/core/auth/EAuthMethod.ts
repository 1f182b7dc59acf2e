/** How the present session was signed in. */
export enum EAuthMethod {
  PASSWORD = 'PASSWORD',
  PIN = 'PIN',
}
