import { type ComponentProps, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';
import { withForm } from '@/ui';
import { PlateDetailsFormAttendantApp } from './PlateDetailsFormAttendantApp';
import { PlateDetailsFormLicensePlateScanAttendantApp } from './PlateDetailsFormLicensePlateScanAttendantApp';

type FormProps = Omit<ComponentProps<typeof PlateDetailsFormAttendantApp>, 'goToScanLicensePlate'>;

/** The form of a plate. The camera can fill it in, and leaves the rest of it as it is. */
export const PlateDetailsFormRouterAttendantApp = withForm({}, (props: FormProps) => {
  const { setValue } = useFormContext();
  const [isScanning, setIsScanning] = useState(false);

  return (
    <>
      <View style={{ flex: 1, display: isScanning ? 'none' : 'flex' }}>
        <PlateDetailsFormAttendantApp {...props} goToScanLicensePlate={() => setIsScanning(true)} />
      </View>
      {isScanning && (
        <PlateDetailsFormLicensePlateScanAttendantApp
          onScanned={plate => setValue('license_plate_number', plate, { shouldValidate: true, shouldDirty: true })}
          goBack={() => setIsScanning(false)}
        />
      )}
    </>
  );
});
