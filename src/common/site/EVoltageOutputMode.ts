export enum EVoltageOutputMode {
  PULSE = 'PULSE',
  ON_OFF = 'ON_OFF',
}
