import { Fragment } from 'react';
import { View } from 'react-native';
import { EkSeparator } from '@/ui';
import { ReferralActitivtyItem } from './ReferralActitivtyItem';
import type { ReferralActivity } from './ReferralActivity';

export function ReferralActivityList({ referrals }: { referrals: ReferralActivity[] }) {
  return (
    <View>
      {referrals.map((referral, index) => (
        <Fragment key={referral.id}>
          {index > 0 && <EkSeparator style={{ width: '100%' }} />}
          <ReferralActitivtyItem referral={referral} />
        </Fragment>
      ))}
    </View>
  );
}
