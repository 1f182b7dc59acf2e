import { useState } from 'react';
import { FlatList } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { ZudContainer, ZudSearchFilterInput } from '@/ui';
import { useAttendantMaintenanceContext } from './AttendantMaintenanceContext';
import { DeviceItem } from './DeviceItem';
import { EAttendantMaintenanceModeScreens } from './EAttendantMaintenanceModeScreens';
import { DEVICE_FILTERS, type DeviceFilter, selectDevices } from './selectDevices';
import { useAttendantMaintenanceModeNavigation } from './useAttendantMaintenanceModeNavigation';

export function MaintenanceScreenAttendantApp() {
  const { allDeviceOptions, loadingDevices, selectDevice } = useAttendantMaintenanceContext();
  const navigation = useAttendantMaintenanceModeNavigation();
  const [searchText, setSearchText] = useState('');
  const [filters, setFilters] = useState<DeviceFilter[]>([]);

  return (
    <ZudContainer flex={1} padding={4} gap={4}>
      <ZudSearchFilterInput
        placeholder="Search device"
        value={searchText}
        onChangeText={setSearchText}
        filter={{
          filterOptions: DEVICE_FILTERS,
          getOptionKey: ({ label }) => label,
          getOptionLabel: ({ label }) => label,
          onFilterChange: setFilters,
        }}
      />
      {loadingDevices ? (
        <ActivityIndicator accessibilityLabel="Loading" size="large" />
      ) : (
        <FlatList
          data={selectDevices(allDeviceOptions, searchText, filters)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ gap: 12 }}
          renderItem={({ item }) => (
            <DeviceItem
              device={item}
              handlePress={key => {
                selectDevice(key);
                navigation.navigate(EAttendantMaintenanceModeScreens.MaintenanceScreenSelectedDevice);
              }}
            />
          )}
        />
      )}
    </ZudContainer>
  );
}
