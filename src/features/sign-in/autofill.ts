/** What the device may fill in, and the keyboard that suits it. Spread onto an input. */
export const AUTOFILL = {
  email: { autoComplete: 'email', keyboardType: 'email-address', autoCapitalize: 'none' },
  phone: { autoComplete: 'tel', keyboardType: 'phone-pad' },
  // Who copies a code often takes a blank along, or copies "123-456". The servers refuse both.
  code: {
    autoComplete: 'one-time-code',
    keyboardType: 'number-pad',
    formatValue: (text: string) => text.replace(/\D/g, ''),
  },
  password: { autoComplete: 'current-password' },
  newPassword: { autoComplete: 'new-password' },
  firstName: { autoComplete: 'given-name', autoCapitalize: 'words' },
  lastName: { autoComplete: 'family-name', autoCapitalize: 'words' },
  zipCode: { autoComplete: 'postal-code', keyboardType: 'number-pad' },
} as const;
