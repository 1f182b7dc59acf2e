import type { PropsWithChildren } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { EvoxDataProvider } from '@/features/vehicle-form/data/EvoxDataProvider';

/** The car that staff describe belongs to the present sale. */
export function EvoxDataProviderAttendantApp({ children }: PropsWithChildren) {
  const { served } = useServed();
  return <EvoxDataProvider owner={served.sale}>{children}</EvoxDataProvider>;
}
