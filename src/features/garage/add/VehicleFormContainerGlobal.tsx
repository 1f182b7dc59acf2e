import { type ComponentProps, type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { VehicleForm } from '@/features/vehicle-form/VehicleForm';
import { EkGarageGrowingInfoModal, type OptionsListOption, useGetDeviceType } from '@/ui';
import { ManageVehicleScrollView } from './ManageVehicleScrollView';
import { SkipAddVehicle } from './SkipAddVehicle';

type FormProps = ComponentProps<typeof VehicleForm>;

export interface VehicleFormContainerGlobalProps
  extends Pick<FormProps, 'submitText' | 'vehicleId' | 'isChargePerVehicle' | 'accountVehicles' | 'checkIsDirty'> {
  onSubmit: FormProps['handleSubmit'];
  /** Shows a button to go on without a vehicle. */
  onSkip?: () => void;
  validateLicensePlate?: FormProps['customLicensePlateValidator'];
  /** Tells above the form which account gets the vehicle. */
  renderSelectAccountBar?: () => ReactNode;
  /** How many accounts the user can choose from. */
  numberOfAccounts: number;
  /** The row in which the account can be changed. It can open what there is to know about it. */
  getAccountsOption?: (openInformation: () => void) => OptionsListOption | undefined;
}

/** The vehicle form as a screen, with the account that the vehicle is for. */
export function VehicleFormContainerGlobal({
  onSubmit,
  onSkip,
  validateLicensePlate,
  renderSelectAccountBar,
  numberOfAccounts,
  getAccountsOption,
  ...form
}: VehicleFormContainerGlobalProps) {
  const { colors } = useZudTheme();
  const { sizeIsAtMost, isLow } = useGetDeviceType();
  const { loading, isLoadingInitialData } = use(EvoxDataContext);
  const [isInformationOpen, setIsInformationOpen] = useState(false);
  const { vehicleId, accountVehicles } = form;

  if (vehicleId && isLoadingInitialData) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator
          testID={TEST_IDS.GarageVehicleForm_ActivityIndicator}
          accessibilityLabel="Loading"
          size={45}
        />
      </View>
    );
  }
  return (
    <View style={{ flex: 1 }}>
      {renderSelectAccountBar && !vehicleId && (Boolean(accountVehicles?.length) || numberOfAccounts > 1) && (
        <View style={[styles.bar, { backgroundColor: colors.surface }]}>{renderSelectAccountBar()}</View>
      )}
      <ManageVehicleScrollView>
        <VehicleForm
          {...form}
          handleSubmit={onSubmit}
          customLicensePlateValidator={validateLicensePlate}
          accountsOption={getAccountsOption?.(() => setIsInformationOpen(true))}
          garageGrowingModal={
            <EkGarageGrowingInfoModal
              testID={TEST_IDS.VehicleForm_EkGarageGrowingInfoModal}
              visible={isInformationOpen}
              onDismiss={() => setIsInformationOpen(false)}
            />
          }
          hideVehicleImage={sizeIsAtMost('sm') || isLow}
        >
          {onSkip && <SkipAddVehicle onSkip={onSkip} disabled={loading} />}
        </VehicleForm>
      </ManageVehicleScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bar: { zIndex: 1 },
});
