import { useDynamicApi, useFetchDataByKey } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { type CashDeviceRow, DEVICE_QUERIES, describeDevice, ECashDeviceType } from './CashDevice';

/** The kiosks, drawers and the safe of the present site, each with its balance. */
export function useGetCashDevices() {
  const loaders = [
    useDevicesOfType(ECashDeviceType.Kiosk),
    useDevicesOfType(ECashDeviceType.CashDrawer),
    useDevicesOfType(ECashDeviceType.DigitalSafe),
  ];
  return {
    cashDevices: loaders.flatMap(({ data }) => data ?? []),
    loading: loaders.some(({ loading }) => loading),
    isError: loaders.some(({ isError }) => isError),
    refetch: async (options?: { setLoading?: boolean }) => {
      await Promise.all(loaders.map(({ retry }) => retry(options)));
    },
  };
}

function useDevicesOfType(type: ECashDeviceType) {
  const { dynamic } = useDynamicApi();
  const locationId = useLocationContext().currentLocation?.external_id__c;
  return useFetchDataByKey(
    locationId,
    async id => (await dynamic<CashDeviceRow>(DEVICE_QUERIES[type](id))).map(row => describeDevice(type, row)),
    { followsAccount: false },
  );
}
