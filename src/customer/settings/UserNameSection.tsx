import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { EkChevronRight, EkText, EkTitle, EkTouchablePrimary, EUserSettingsScreens } from '@/ui';
import { InitialsAvatar } from './InitialsAvatar';

export function UserNameSection() {
  const { name, email__c } = useUserContext().currentMobileUser;
  const { colors } = useZudTheme();
  const navigation = useRootNavigation();

  return (
    <EkTouchablePrimary
      testID={TEST_IDS.UserNameSection_Pressable}
      onPress={() =>
        navigation.navigate(ERootScreens.UserSettings, { screen: EUserSettingsScreens.PersonalInfo, params: undefined })
      }
    >
      <View style={styles.row}>
        <InitialsAvatar name={name ?? ''} />
        <View testID={TEST_IDS.UserNameSection_View_TxtContainer} style={styles.texts}>
          <EkTitle testID={TEST_IDS.UserNameSection_EkTitle_User}>{name}</EkTitle>
          <EkText testID={TEST_IDS.UserNameSection_EkText_Email}>{email__c}</EkText>
        </View>
        <EkChevronRight color={colors.accentText} />
      </View>
    </EkTouchablePrimary>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  texts: { flex: 1 },
});
