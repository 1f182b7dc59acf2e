import { icsRegex, sonnysRegex } from '@/common';

/** The number of the tag whose bar code has this text. Other codes give none. */
export function toRfidNumber(text: string) {
  return RFID_BARCODES.find(({ rawFormat }) => rawFormat.test(text))?.transformRaw(text);
}

/** What manufacturers print on their tags, and what the platform keeps of it. */
const RFID_BARCODES = [
  { rawFormat: /^\$[A-Za-z] \d{11}$/, transformRaw: (text: string) => `${text.slice(3, 8)}+${text.slice(8)}` },
  { rawFormat: icsRegex, transformRaw: (text: string) => text },
  { rawFormat: sonnysRegex, transformRaw: (text: string) => text },
];
