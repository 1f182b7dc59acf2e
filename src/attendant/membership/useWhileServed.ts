import { useServed } from '@/attendant/acting-for/ServedContext';

/**
 * For what the screens of both apps do step by step for a customer. Once somebody else is served nothing more is sent,
 * and an answer or failure never arrives: none of what would follow from it concerns them.
 */
export function useWhileServed() {
  const { served, getServed } = useServed();
  const isServed = () => getServed().account === served.account;
  return <Answer>(request: () => Promise<Answer>) => requestWhile(isServed, request);
}

async function requestWhile<Answer>(isServed: () => boolean, request: () => Promise<Answer>) {
  if (!isServed()) await NEVER;
  try {
    return await request();
  } finally {
    if (!isServed()) await NEVER;
  }
}

const NEVER = new Promise<never>(() => {});
