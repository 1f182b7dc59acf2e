import { setUser } from '@sentry/react-native';

/** Whom later error reports name. */
export const setReportedUser = (email?: string) => setUser(email ? { email } : null);
