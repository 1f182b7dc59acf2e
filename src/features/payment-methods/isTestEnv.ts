import { environment } from '@/core';

/** The Apple Pay merchants of the platform's test builds. */
const TEST_ENV_IDENTIFIERS = [
  'merchant.zud.sandbox',
  'merchant.zud.brennistal',
  'merchant.zud.zud-demo',
  'merchant.zud.dev',
  'merchant.zud.preprod-Fenwarly',
  'merchant.zud.preprod-dunbrisk',
  'merchant.corvalt.dev-client',
];

/** Whether Google Pay takes no real money. */
export const isTestEnv =
  TEST_ENV_IDENTIFIERS.includes(environment.applePay.merchantIdentifier) || !environment.production;
