/**
 * The rules of a new password, in the order shown. They must not be weaker than those of the sign-in service.
 * Each is a look-ahead, because the patterns are also joined into one that tests the whole password.
 */
export const PASSWORD_VALIDATORS = [
  { description: 'At least 8 characters', regex: /(?=.{8,})/ },
  { description: 'At least 1 uppercase letter', regex: /(?=.*[A-Z])/ },
  { description: 'At least 1 lowercase letter', regex: /(?=.*[a-z])/ },
  { description: 'At least 1 number', regex: /(?=.*\d)/ },
  { description: 'At least 1 special character', regex: /(?=.*[\^$*.[\]{}()?"!@#%&/\\,><':;|_~`=+-])/ },
];
