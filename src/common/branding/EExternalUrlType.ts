/** Where a menu option's web page opens. */
export enum EExternalUrlType {
  Browser = 'Browser',
  Embedded = 'Embedded',
}
