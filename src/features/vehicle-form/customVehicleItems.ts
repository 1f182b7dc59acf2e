import { _CUSTOM_ITEMS_BODY, _CUSTOM_ITEMS_COLOR } from '@/common';

export { _CUSTOM_ITEMS_BODY, _CUSTOM_ITEMS_COLOR };

/** In place of a value from the vehicle data: the customer has entered one of their own. */
export const CUSTOM_VALUE = '___CUSTOM___';

export const _CUSTOM_LABEL = 'OTHER';

/** Ends every list of the vehicle form. */
export const _CUSTOM_ITEM = { label: _CUSTOM_LABEL, value: CUSTOM_VALUE };

export const _CUSTOM_ITEMS_BODY_LOOKUP_MAP: Partial<Record<string, (typeof _CUSTOM_ITEMS_BODY)[number]>> =
  Object.fromEntries(_CUSTOM_ITEMS_BODY.map(item => [item.value, item]));
