const MASK = '***';

/**
 * A copy without passwords, PINs, tokens, texted codes, and the codes of washes and gift cards, fit for an error report.
 * Reaches into records and lists, and into texts that hold JSON.
 */
export function maskSecrets(value: unknown): unknown {
  if (typeof value === 'string') return maskText(value);
  if (Array.isArray(value)) return value.map(maskSecrets);
  if (isRecord(value)) return maskRecord(value);
  return value;
}

export function maskText(text: string): string {
  return /^\s*[[{"]/.test(text) ? maskJson(text) : maskLooseText(text);
}

function maskJson(text: string) {
  try {
    const value: unknown = JSON.parse(text);
    return JSON.stringify(maskSecrets(value));
  } catch {
    // Cut short or malformed. What it holds is as secret as in a sound text.
    return maskLooseText(text);
  }
}

function maskRecord(record: Record<string, unknown>): Record<string, unknown> {
  const isSecret = findSecrets(Object.keys(record));
  const masked = Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, isSecret(name) && tells(value) ? MASK : maskSecrets(value)]),
  );
  const column = findComparedColumn(record);
  return column ? { ...masked, right: maskRecord({ [column]: record.right })[column] } : masked;
}

/** A condition of a query names its column apart from the value. */
function findComparedColumn({ left }: Record<string, unknown>) {
  return isRecord(left) && typeof left.column === 'string' ? left.column : undefined;
}

/** For text that is no JSON: addresses, messages, and bodies that were cut short. */
function maskLooseText(text: string) {
  const withoutFiles = text.replace(DATA_URL, `$1${MASK}`);
  const isSecret = findSecrets([...withoutFiles.matchAll(PAIR)].map(([, name = '']) => name));
  return withoutFiles
    .replace(PAIR, (pair, name: string, between: string) => (isSecret(name) ? name + between + MASK : pair))
    .replace(LOOK_UP_ADDRESS, (_, route: string, sought: string) => route + sought.replace(/[^/]+/g, MASK))
    .replace(JWT, MASK);
}

// A text may hold a photo of some megabytes without a blank. Each pattern therefore begins where a word begins: tried
// again at every letter of such a word, it would take minutes.

/** `"name": "value"` and `name=value`, the value perhaps without its end. */
const PAIR = /(?<![\w-])([\w-]+)("\s*:\s*|=)("[^"\\]*(?:\\.[^"\\]*)*"?|[^\s,&}\]"]+)/g;

const DATA_URL = /(\bdata:\w+\/[^\s",]{1,100},)[^\s"]+/g;

/** What is sought by e-mail or phone number, and the code that was texted to it. */
const LOOK_UP_ADDRESS = /(-by-(?:email|phone-number)\/)([^\s"]*[^\s")])/g;

const JWT = /(?<![\w-])eyJ[\w-]+\.[\w-]+\.[\w-]*/g;

/** Tells of the names that stand together which of them hold a secret. */
function findSecrets(names: string[]) {
  const textedCode = names.some(isCodeName) && names.some(isPhoneName);
  const publicCode = !textedCode && names.some(isBesidePublicCode);
  const washCode = names.some(isBesideWashCode);
  return (name: string) =>
    isSecretName(name) ||
    (isCodeName(name) && !publicCode) ||
    (isPhoneName(name) && textedCode) ||
    (name === 'name' && washCode);
}

function isSecretName(name: string) {
  return SECRET.test(toSnakeCase(name)) || SECRET_CODE.test(toSnakeCase(name));
}

const SECRET = /password|passcode|secret|token|authorization|ephemeral_key|(^|_)pins?(_|$)/;

const SECRET_CODE = /(verification|confirmation|sms|gift_card|scan)_?code/;

/** Whoever has it may get a wash, a gift card or an account with it. */
function isCodeName(name: string) {
  return /^code(_name)?$/.test(toSnakeCase(name));
}

/** Promo codes and the codes of errors are no secrets. */
function isBesidePublicCode(name: string) {
  return /^message$|coupon|discount|subtotal/.test(toSnakeCase(name));
}

/** A wash code calls itself "name". */
function isBesideWashCode(name: string) {
  return name === 'is_dynamic_code' || name === 'scan_code_override';
}

function isPhoneName(name: string) {
  return toSnakeCase(name).includes('phone');
}

function toSnakeCase(name: string) {
  return name.replace(/([a-z0-9])([A-Z])/g, '$1_$2').toLowerCase();
}

/** "pin: null" and "resetPin: true" give nothing away, and help to understand a failure. */
function tells(value: unknown) {
  return value !== null && value !== undefined && typeof value !== 'boolean' && value !== '';
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
