import { OutcomeUnknownError } from '@/core';

/** What people read who have paid for a wash and don't get it at this attempt. */
export const explainMissingWash = (error: unknown) =>
  error instanceof OutcomeUnknownError ? error.message : 'Something went wrong. Please contact support.';
