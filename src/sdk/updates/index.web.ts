import { incomingLinks } from '@/sdk/incoming-links';

/** A browser has the latest code after each reload. */
export const updates = {
  isEmergencyLaunch: false,
  check: async () => ({ isAvailable: false, manifest: undefined }),
  fetch: async () => ({ isNew: false, manifest: undefined }),
  async reload() {
    await incomingLinks.markTaken();
    window.location.reload();
  },
};
