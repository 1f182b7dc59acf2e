/** What lies over the home screen's background image. A theme that says nothing means `Custom`. */
export enum EHomeScreenOverlayConfigOptions {
  Auto = 'auto',
  Custom = 'custom',
  None = 'none',
}
