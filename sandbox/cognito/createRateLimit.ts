import { refuse } from './refuse';

/** Lets each person do something a few times an hour. */
export function createRateLimit(most: number, now: () => number) {
  const times = new Map<string, number[]>();

  return (person: string) => {
    const lastHour = (times.get(person) ?? []).filter(time => time > now() - 3_600_000);
    if (lastHour.length >= most)
      refuse('LimitExceededException', 'Attempt limit exceeded, please try after some time.');
    times.set(person, [...lastHour, now()]);
  };
}
