export enum EStatusBarFontColorOptions {
  light = 'light',
  dark = 'dark',
}
