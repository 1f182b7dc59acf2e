import { keepTaps } from './keepTaps';

/** A browser has the latest code after each reload. */
export const updates = {
  isEmergencyLaunch: false,
  check: async () => ({ isAvailable: false, manifest: undefined }),
  fetch: async () => ({ isNew: false, manifest: undefined }),
  reload: () => keepTaps(async () => window.location.reload()),
};
