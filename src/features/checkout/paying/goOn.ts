import { ErrorUtility } from '@/core';

/** What follows a success: it may fail, which is reported, and takes nothing back. */
export async function goOn(step?: () => unknown) {
  await ErrorUtility.watchError(async () => step?.()).catch(() => {
    // Reported.
  });
}
