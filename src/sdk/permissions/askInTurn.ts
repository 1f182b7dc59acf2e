import { Platform } from 'react-native';

/**
 * For each question that the system asks the user. Android asks one at a time: where two libraries ask at once, neither
 * ever hears the answer, and all their later questions wait for it.
 */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  if (Platform.OS !== 'android') return ask();
  const next = () => ask();
  const answer = latest.then(next, next);
  latest = answer;
  return answer;
}

let latest: Promise<unknown> = Promise.resolve();
