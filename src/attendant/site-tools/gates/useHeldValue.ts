import { useEffect, useState } from 'react';

/** A gate takes a while to move and to say so. */
const LONGEST_WAIT_MS = 10_000;

/** What was asked for is shown until the live value is the same, or until nobody believes in it any more. */
export function useHeldValue(live: boolean) {
  const [held, setHeld] = useState<{ value: boolean }>();
  if (held?.value === live) setHeld(undefined);

  useEffect(() => {
    if (!held) return;
    const timer = setTimeout(() => setHeld(undefined), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [held]);

  return [held?.value ?? live, (value: boolean) => setHeld({ value })] as const;
}
