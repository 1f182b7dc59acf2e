import { validatePromoCode } from '@sandbox/billing/promoCodes';
import { post, type Resource } from './Resource';

const CODE = { type: 'text', codeName: 'text', subtotal: 'number', 'tunnelSessionId?': 'anything' } as const;

export const promoCodes: Resource = [
  post(
    'user/promo-code/validate-pay-per-wash',
    { ...CODE, 'washTypeId?': 'number', addOnIds: ['number'], 'locationId?': 'text', 'vehicleId?': 'number' },
    ({ data, body: { codeName, ...purchase } }) =>
      validatePromoCode(data.promoCodes, codeName, { kind: 'wash', ...purchase }),
  ),

  post(
    'user/promo-code/validate-new-subscription',
    { ...CODE, priceId: 'number', 'vehicleId?': 'number', source: 'anything', 'locationId?': 'text' },
    ({ data, body }) => validateForMembership(data.promoCodes, body),
  ),

  post(
    'user/promo-code/validate-existing-subscription',
    { ...CODE, priceId: 'number', subscriptionId: 'text', 'dealCode?': 'text' },
    ({ data, body }) => validateForMembership(data.promoCodes, body),
  ),
];

function validateForMembership(
  codes: Parameters<typeof validatePromoCode>[0],
  { codeName, subtotal }: { codeName: string; subtotal: number },
) {
  return { result: validatePromoCode(codes, codeName, { kind: 'membership', subtotal }), promotionDetails: null };
}
