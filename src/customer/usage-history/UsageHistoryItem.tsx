import { StyleSheet, View } from 'react-native';
import { EWashTypeServices, toDisplayDate, toDisplayTime } from '@/common';
import { TEST_IDS, useBrandingContext, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useLocationContext } from '@/features/locations/LocationContext';
import { getWashName, toReadonlyCode } from '@/features/usage-history/toReadonlyCode';
import type { UsageActivity } from '@/features/usage-history/UsageActivity';
import { type UsageVehicleShown, useUsageVehicle } from '@/features/usage-history/useUsageVehicle';
import { VehiclePhotoOld } from '@/features/vehicles/VehiclePhotoOld';
import { EkText, EkTouchablePrimary, Icon } from '@/ui';

/** One wash. Where the site or else the tenant allows it, a press shows its code again. */
export function UsageHistoryItem({ activity }: { activity: UsageActivity }) {
  const vehicle = useUsageVehicle()(activity);
  const navigation = useRootNavigation();
  const { info } = useBrandingContext();
  const { currentLocation } = useLocationContext();
  const hasDetails =
    currentLocation?.override_enable_usage_history_detail_view ?? info?.enable_usage_history_detail_view;

  if (!hasDetails) return <Row activity={activity} vehicle={vehicle} />;
  return (
    <EkTouchablePrimary
      onPress={() =>
        navigation.navigate(ERootScreens.UsageHistoryRoot, {
          screen: 'ReadonlyCode',
          params: toReadonlyCode(activity, vehicle),
        })
      }
    >
      <Row activity={activity} vehicle={vehicle} opens />
    </EkTouchablePrimary>
  );
}

interface RowProps {
  activity: UsageActivity;
  vehicle: UsageVehicleShown;
}

function Row({ activity, vehicle, opens = false }: RowProps & { opens?: boolean }) {
  const { colors } = useZudTheme();
  const { location, user, createddate } = activity;
  return (
    <View testID={TEST_IDS.UsageHistoryItem_View_Container} style={styles.row}>
      <ActivityIcon activity={activity} vehicle={vehicle} />
      <View testID={TEST_IDS.UsageHistoryItem_View_TxtContainer} style={styles.texts}>
        <EkText.Bold testID={TEST_IDS.UsageHistoryItem_EkTexT_WashTypeName}>{getWashName(activity)}</EkText.Bold>
        <EkText testID={TEST_IDS.UsageHistoryItem_EkText_LocationName} numberOfLines={1}>
          {location.name}
        </EkText>
        <EkText testID={TEST_IDS.UsageHistoryItem_EkText_UserNameVehicle} size={12}>
          {!!user?.contact?.name && (
            <EkText.Medium testID={TEST_IDS.UsageHistoryItem_EkTextMedium_UserItem} size={12}>
              {`${user.contact.name} | `}
            </EkText.Medium>
          )}
          <EkText testID={TEST_IDS.UsageHistoryItem_EkText_YearMakeModel} size={12}>
            {[vehicle.year, vehicle.make, vehicle.model].filter(Boolean).join(' ')}
          </EkText>
        </EkText>
      </View>
      <View testID={TEST_IDS.UsageHistoryItem_View_CreatedDateTime} style={styles.time}>
        <EkText testID={TEST_IDS.UsageHistoryItem_EkText_CreatedDate} size={12}>
          {toDisplayDate(createddate)}
        </EkText>
        <EkText testID={TEST_IDS.UsageHistoryItem_CreatedTime} size={12}>
          {toDisplayTime(createddate)}
        </EkText>
      </View>
      {opens && <Icon name="chevron-right" iconColor={colors.accentText} style={styles.chevron} />}
    </View>
  );
}

/** Who was washed. */
function ActivityIcon({ activity, vehicle }: RowProps) {
  const { colors } = useZudTheme();
  return (
    <View testID={TEST_IDS.ActivityIcon_View_Ancestor} style={styles.icon}>
      {activity.service__c === EWashTypeServices.DogWash ? (
        <Icon testID={TEST_IDS.ActivityIcon_Icon_Dog} name="dog" size={48} iconColor={colors.primary} />
      ) : (
        <VehiclePhotoOld garageVehicle={vehicle} perspective="ThreeQuarterTiny" style={styles.photo} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  icon: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  photo: { width: 72, height: 72, marginVertical: 0, marginHorizontal: 0 },
  texts: { flex: 1, gap: 2 },
  time: { alignItems: 'flex-end' },
  chevron: { marginHorizontal: -8 },
});
