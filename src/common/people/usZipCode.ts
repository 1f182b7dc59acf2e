/** Five digits, or nine; the hyphen may be missing, since some fields keep digits only. */
export const usZipCodeRegExp = /^\d{5}(?:-?\d{4})?$/;

export const US_ZIP_CODE_VALIDATION_MESSAGE = 'Enter a valid ZIP code, such as 12345';
