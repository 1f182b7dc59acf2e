import { lazy } from 'react';

/** Its code is loaded when someone enters it: customers never need it. */
export const LazyAttendantApp = lazy(() => import('@/attendant/AttendantApp'));
