import type { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';

/** What the tenant calls its tags. */
export function useRfidLabel(key: EConfigurableText) {
  return useConfigurableText()(key, 'RFID Number');
}
