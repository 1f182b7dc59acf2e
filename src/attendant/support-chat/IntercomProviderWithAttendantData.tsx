import type { PropsWithChildren } from 'react';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { IntercomProvider } from './IntercomProvider';

export function IntercomProviderWithAttendantData({ children }: PropsWithChildren) {
  const { email__c, external_id__c, name } = useAttendantContext().attendantZudContext?.mobileUser ?? {};
  return (
    <IntercomProvider userEmail={email__c} userId={external_id__c} userName={name || 'Attendant'}>
      {children}
    </IntercomProvider>
  );
}
