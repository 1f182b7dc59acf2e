import { EEndpointType } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';

/** Whether the service of an edge device answers. It's asked once each time the device is chosen. */
export function useEdgeDeviceStatus(edgeDeviceId: number | undefined) {
  const { post } = useApi(EEndpointType.User, 'edge-device-maintenance');
  const { loading, isError } = useFetchDataByKey(
    edgeDeviceId,
    async id => {
      await post('ping-edge-device', { edgeDeviceId: id });
      return true;
    },
    { followsAccount: false },
  );
  return {
    loadingServiceStatus: loading,
    serviceStatus: { serviceName: 'ZUD Edge Service', status: isError ? 'Offline' : 'Online' },
  };
}
