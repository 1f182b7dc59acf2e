import { EIntegrationKeys } from '@/common/site/EIntegrationKeys';
import { EIntegrationStrategy } from './EIntegrationStrategy';

/** Found anywhere in the text, since a scanned sticker carries more than its number. */
export const drbRegex = /\b\d{5}\+\b\d{6}\b/;
export const icsRegex = /^\d{4,12}$/;
export const sonnysRegex = /^[A-Z0-9]{8}$/;
export const vOvevRegex = /^[A-Z0-9]{8}$/;
export const acceptAllRegex = /.*/;

export const integrationRegexArr = [drbRegex, icsRegex, sonnysRegex, vOvevRegex];

export const integrationRegexDict = {
  [EIntegrationKeys.DRB]: drbRegex,
  [EIntegrationKeys.ICS]: icsRegex,
  [EIntegrationKeys.Sonnys]: sonnysRegex,
  [EIntegrationKeys.vOvev]: vOvevRegex,
};

/** The patterns of the RFID stickers that a site takes: a text that matches one of them is a sticker's number. */
export function getAcceptedRfidPatterns(integrationKey?: string, strategy?: string): RegExp[] {
  if (strategy === EIntegrationStrategy.ManuallyHandledInPos) return [acceptAllRegex];
  if (isIntegrationKeyWithRegex(integrationKey)) return [integrationRegexDict[integrationKey]];
  return integrationRegexArr;
}

export function validateRFID(rfid: string, integrationKey?: string, strategy?: string): boolean {
  return getAcceptedRfidPatterns(integrationKey, strategy).some(pattern => pattern.test(rfid));
}

function isIntegrationKeyWithRegex(key?: string): key is keyof typeof integrationRegexDict {
  return key !== undefined && Object.keys(integrationRegexDict).includes(key);
}
