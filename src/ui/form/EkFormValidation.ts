import { PASSWORD_VALIDATORS, US_ZIP_CODE_VALIDATION_MESSAGE, usZipCodeRegExp } from '@/common';

/** Pattern rules of form fields. */
export const EkFormValidation = {
  PHONE_PATTERN: {
    value: /^\(?([0-9]{3})\)?[-. ]?([0-9]{3})[-. ]?([0-9]{4})$/,
    message: 'Use 10 digit number format 000-000-0000',
  },
  EMAIL_PATTERN: { value: createEmailPattern(), message: 'Email is not valid' },
  POSITIVE_FLOAT_PATTERN: { value: /([0-9]*[.])?[0-9]+/, message: 'Must be a positive number' },
  ZIP_CODE_PATTERN: { value: usZipCodeRegExp, message: US_ZIP_CODE_VALIDATION_MESSAGE },
  /** Without a message: the list of the rules below the field shows which is not met. */
  PASSWORD_PATTERN: { value: new RegExp(PASSWORD_VALIDATORS.map(({ regex }) => regex.source).join('')), message: '' },
  PASSWORD_NO_WHITESPACE_PATTERN: {
    value: /^[\S]+.*[\S]+$/,
    message: 'Password cannot have leading or trailing whitespace',
  },
  CURRENCY_PATTERN: { value: /^(?:\d+|\d*\.\d{1,2})$/, message: 'Must be a valid currency amount' },
  INT_PATTERN: { value: /^[0-9]+$/, message: 'Must be a number' },
};

/** An address after RFC 5322, anywhere in the text. */
function createEmailPattern() {
  const atom = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+";
  const escaped = String.raw`\\[\x01-\x09\x0b\x0c\x0e-\x7f]`;
  const quoted = String.raw`"(?:[\x01-\x08\x0b\x0c\x0e-\x1f\x21\x23-\x5b\x5d-\x7f]|${escaped})*"`;
  const label = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?';
  const byte = '(?:25[0-5]|2[0-4][0-9]|[01]?[0-9][0-9]?)';
  const tagged = String.raw`[a-z0-9-]*[a-z0-9]:(?:[\x01-\x08\x0b\x0c\x0e-\x1f\x21-\x5a\x53-\x7f]|${escaped})+`;
  const literal = String.raw`\[(?:${byte}\.){3}(?:${byte}|${tagged})\]`;
  return new RegExp(String.raw`(?:${atom}(?:\.${atom})*|${quoted})@(?:(?:${label}\.)+${label}|${literal})`, 'i');
}
