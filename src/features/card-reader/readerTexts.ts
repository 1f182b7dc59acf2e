/** "45.6%" for 0.456. */
export const getPercentageFromNumber = (fraction: number) => `${(fraction * 100).toFixed(1)}%`;

/** The name of the icon, which shows the charge by tens. */
export function getBatteryLevelIcon(level?: number | null) {
  const tens = level ? Math.floor((level * 100) / 10) * 10 : 100;
  return tens === 100 ? 'battery' : `battery-${tens}`;
}
