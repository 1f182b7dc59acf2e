/** One stretch of a ladder: the threshold at its end, and how much of it is done, from 0 to 1. */
export type IntervalDatum = { interval: number; progress: number };

/** How far a value has come in each stretch. The thresholds rise, and are greater than 0. */
export function calculateIntervalProgress(progress: number, intervals: number[]): IntervalDatum[] {
  return intervals.map((interval, index) => {
    const start = intervals[index - 1] ?? 0;
    const share = (progress - start) / (interval - start);
    return { interval, progress: Math.min(Math.max(share, 0), 1) };
  });
}
