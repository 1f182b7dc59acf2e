import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList, View } from 'react-native';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { TEST_IDS } from '@/core';
import { EkHeader, useGetDeviceType, withForm } from '@/ui';
import { MemberLookUpBase } from './MemberLookUpBase';
import type { UserLookupResult } from './UserLookupResult';
import { useRfidEnabledAtAnyLocation } from './useRfidEnabledAtAnyLocation';

/** Staff find the customer whom they are going to act for. */
export const MemberLookUpAttendantMode = withForm({}, MemberLookUp);

function MemberLookUp() {
  const { params } = useRoute<RouteProp<AttendantWizardParamList, EAttendantWizardScreens.MemberLookup>>();
  const { setImpersonateHeaders } = useUserContextAttendantApp();
  const hasTags = useRfidEnabledAtAnyLocation();
  const navigation = useAttendantWizardNavigation();
  const { goToAccountActionScreen } = useAttendantWizardNavHelpers();
  const { isTablet } = useGetDeviceType();

  const serve = ({ external_id__c, account_id, vehicle_id }: UserLookupResult) => {
    setImpersonateHeaders(
      { userId: external_id__c, accountId: account_id ?? undefined },
      { vehicleId: vehicle_id ?? null },
    );
    goToAccountActionScreen(!vehicle_id);
  };

  return (
    // A list, since only within one the list of those who are found draws no more than is in sight.
    <FlatList
      testID={TEST_IDS.MemberLookupScreen}
      data={[]}
      renderItem={null}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListHeaderComponent={
        <>
          <EkHeader mainText="How would you like to search for the user?" mode="light" />
          <View
            testID={TEST_IDS.MemberLookupContent}
            style={{ paddingTop: 16, marginHorizontal: isTablet ? '15%' : '5%' }}
          >
            <MemberLookUpBase
              defaultMemberEmailNameOrPhone={params?.memberEmail}
              onSelectMember={serve}
              onLicensePlateScanPress={() => navigation.navigate(EAttendantWizardScreens.ScanLookupLicensePlate)}
              onVinScanPress={() => navigation.navigate(EAttendantWizardScreens.ScanLookupVin)}
              onRFIDScanPress={hasTags ? () => navigation.navigate(EAttendantWizardScreens.ScanLookupRFID) : undefined}
            />
          </View>
        </>
      }
    />
  );
}
