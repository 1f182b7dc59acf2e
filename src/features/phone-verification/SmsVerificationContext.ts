import { initializeContext, type PhoneLookup } from '@/core';

export interface SmsVerificationContextValue {
  /** The one that codes go to and are checked against. */
  phoneNumber?: string;
  setPhoneNumber: (phoneNumber?: string) => void;
  /** Keeps the user out of the app until a code was confirmed. */
  needsVerification: boolean;
  setNeedsVerification: (needsVerification: boolean) => void;
  /** Whether the tenant asks this user for it at all. */
  requireSmsVerification: boolean;
  /** A verified user is verifying a new number, and may leave it at the old one. */
  previouslyVerified: boolean;
  setPreviouslyVerified: (previouslyVerified: boolean) => void;
  sendCode: (phoneNumber: string) => Promise<void>;
  confirmCode: (code: string) => Promise<CodeConfirmation>;
  verifyNewPhoneNumber: (phoneNumber: string) => void;
}

/** What the server says of a code. */
export type CodeConfirmation = Pick<PhoneLookup, 'phoneVerificationResponse'>;

export const createDefaultSmsVerificationContext = (): SmsVerificationContextValue => ({
  setPhoneNumber: () => {},
  needsVerification: true,
  setNeedsVerification: () => {},
  requireSmsVerification: true,
  previouslyVerified: false,
  setPreviouslyVerified: () => {},
  sendCode: async () => {},
  confirmCode: async () => ({}),
  verifyNewPhoneNumber: () => {},
});

export const [SmsVerificationContext, useSmsVerificationContext, SmsVerificationContextProvider] =
  initializeContext<SmsVerificationContextValue>({
    debugName: 'SMS verification',
    createInitial: createDefaultSmsVerificationContext,
  });
