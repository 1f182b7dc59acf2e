import { formatCurrency } from '@/common';
import { TEST_IDS } from '@/core';
import {
  useGetDeviceType,
  useIsFocusedEffect,
  ZudContainer,
  ZudIcon,
  ZudNoteCard,
  ZudPressableCard,
  ZudScrollContainer,
  ZudSkeleton,
  ZudText,
} from '@/ui';
import { type CashDevice, ECashDeviceType } from './CashDevice';
import {
  EAttendantCashManagementScreens as Screen,
  useCashManagementNavigation,
} from './EAttendantCashManagementScreens';
import { useGetCashDevices } from './useGetCashDevices';

/** All cash of the site, and where it is. */
export function CashManagementScreen() {
  const { isTablet } = useGetDeviceType();
  const { cashDevices, loading, isError, refetch } = useGetCashDevices();
  const openDevice = useOpenDevice();
  useIsFocusedEffect(() => void refetch({ setLoading: false }));

  return (
    <ZudContainer flex={1}>
      <ZudContainer
        testID={TEST_IDS.CashManagementScreen_ZudContainer_Header}
        backgroundColor="white"
        alignItems="flex-end"
        padding={4}
      >
        <ZudText.BodyMd color="text">Total Cash Balance</ZudText.BodyMd>
        <ZudText.BodyXxl color="successDark" fontWeight="bold">
          {formatCurrency(cashDevices.reduce((total, { totalCash }) => total + totalCash, 0))}
        </ZudText.BodyXxl>
      </ZudContainer>
      <ZudScrollContainer padding={4} gap={4}>
        {isError && (
          <ZudNoteCard
            colorType="warning"
            icon="alert"
            body="Some balances could not be loaded."
            callToAction={{ message: 'Try again', action: refetch }}
          />
        )}
        <ZudContainer columnsConfig={{ numColumns: isTablet ? 2 : 1, forceRespectColumns: true }} gap={4}>
          {loading
            ? PLACEHOLDERS.map(key => <ZudSkeleton key={key} height={124} />)
            : cashDevices.map(device => (
                <DeviceCard key={`${device.type} ${device.id}`} device={device} onPress={() => openDevice(device)} />
              ))}
        </ZudContainer>
      </ZudScrollContainer>
    </ZudContainer>
  );
}

const PLACEHOLDERS = [1, 2, 3, 4, 5, 6];

function DeviceCard({ device, onPress }: { device: CashDevice; onPress: () => void }) {
  return (
    <ZudPressableCard onPress={onPress}>
      <ZudContainer flex={1} gap={3}>
        <ZudContainer
          testID={TEST_IDS.CashManagementScreen_ZudContainer_DeviceName}
          flexDirection="row"
          alignItems="center"
          gap={2}
        >
          <ZudIcon icon={ICONS[device.type]} size="sm" />
          <ZudContainer flexShrink={1}>
            <ZudText.BodyLg color="text" fontWeight="bold">
              {device.displayName}
            </ZudText.BodyLg>
          </ZudContainer>
        </ZudContainer>
        <ZudContainer
          testID={TEST_IDS.CashManagementScreen_ZudContainer_CurrentBalance}
          flexDirection="row"
          justifyContent="space-between"
          gap={2}
        >
          <ZudText.BodyMd color="text">Current Balance</ZudText.BodyMd>
          <ZudText.BodyMd color="successDark" fontWeight="bold">
            {formatCurrency(device.totalCash)}
          </ZudText.BodyMd>
        </ZudContainer>
      </ZudContainer>
    </ZudPressableCard>
  );
}

const ICONS: Record<ECashDeviceType, string> = {
  [ECashDeviceType.Kiosk]: 'monitor',
  [ECashDeviceType.CashDrawer]: 'cash-multiple',
  [ECashDeviceType.DigitalSafe]: 'safe-square-outline',
};

function useOpenDevice() {
  const navigation = useCashManagementNavigation();
  return ({ type, id, displayName }: CashDevice) => {
    switch (type) {
      case ECashDeviceType.Kiosk:
        return navigation.navigate(Screen.CashManagementKiosk, { kioskId: id, kioskName: displayName });
      case ECashDeviceType.CashDrawer:
        return navigation.navigate(Screen.CashDrawerDetail, { deviceId: id, deviceName: displayName });
      case ECashDeviceType.DigitalSafe:
        return navigation.navigate(Screen.DigitalSafeDetail, { deviceId: id });
    }
  };
}
