import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EEndpointType } from '@/common';
import { TEST_IDS, useApi, useFetchData, useOnReturn } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { QrCode } from '@/features/wash-codes/symbols/QrCode';
import { EkText } from '@/ui';

interface TemporaryToken {
  token: string;
  expires: unknown;
  permissions: unknown;
}

/** Tells the cash machines at the sites who the customer is, for a short time. */
export function UserAuthQRCode({ size }: { size: number }) {
  const { external_id__c: userId } = useUserContext().currentMobileUser;
  const { post } = useApi(EEndpointType.Anonymous, 'temporary-user');
  const { data, loading, retry } = useFetchData(() => post<TemporaryToken>('get-temporary-token'));
  // Whoever has looked at it at home stands before the machine by now, and the code may have ended.
  useOnReturn(() => retry({ setLoading: false }));

  if (loading) {
    return (
      <View
        testID={TEST_IDS.UserAuthQRCode_View_Loader}
        style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}
      >
        <ActivityIndicator
          testID={TEST_IDS.UserAuthQRCode_ActivityIndicator}
          accessibilityLabel="Loading"
          size={size / 4}
        />
      </View>
    );
  }
  if (!data || !userId) {
    return (
      <EkText testID={TEST_IDS.UserAuthQRCode_EkText_QRNotAvail} style={{ textAlign: 'center' }}>
        Your QR code is unavailable. Please try again later.
      </EkText>
    );
  }
  const { token, expires, permissions } = data;
  return <QrCode value={JSON.stringify({ userId, token, expires, permissions })} size={size} />;
}
