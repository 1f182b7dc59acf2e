import { inDays } from '@sandbox/data/inDays';
import { get, post, type Resource } from '@sandbox/resources/Resource';
import { listWalletWashes } from '@sandbox/washes/walletWashes';
import type { WashBalance } from '@/features/wash-wallet/useWashWalletEndpoints';

export const washWallet: Resource = [
  get('user/wash-wallet/get-balance-by-wash-type', ({ data, user }): WashBalance[] => {
    const washes = listWalletWashes(data, user.external_id__c);
    return data.washTypes
      .map(({ external_id__c, name, wash_wallet_image_url }) => {
        const held = washes.filter(({ washTypeId }) => washTypeId === external_id__c);
        return {
          washTypeId: external_id__c,
          washTypeName: name,
          washTypeImageUrl: wash_wallet_image_url,
          count: held.length,
          countExpiringSoon: held.filter(({ expiration_date }) => expiration_date && expiration_date < inDays(30))
            .length,
        };
      })
      .filter(({ count }) => count > 0);
  }),

  post('user/wash-wallet/get-washes-by-wash-type', { washTypeId: 'text' }, ({ data, user, body }) =>
    listWalletWashes(data, user.external_id__c).filter(({ washTypeId }) => washTypeId === body.washTypeId),
  ),
];
