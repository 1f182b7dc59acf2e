import { StackActions, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EkText } from '@/ui';

export function NotFoundScreen() {
  const { colors } = useZudTheme();
  const navigation = useNavigation();

  return (
    <View
      testID={TEST_IDS.NotFoundScreen_View_Ancestor}
      style={[styles.screen, { backgroundColor: colors.primaryBackground }]}
    >
      <EkText.Bold testID={TEST_IDS.NotFoundScreen_EkTextBold_ScreenNotExist} size={20}>
        This screen doesn't exist.
      </EkText.Bold>
      <Pressable
        testID={TEST_IDS.NotFoundScreen_TouchableOpacity}
        role="link"
        style={styles.link}
        onPress={() => navigation.dispatch(StackActions.popTo(ERootScreens.Root, { screen: 'Home' }))}
      >
        <EkText testID={TEST_IDS.NotFoundScreen_EkText_GoToHome} size={14} style={{ color: colors.notification }}>
          Go to home screen!
        </EkText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  link: { marginTop: 15, paddingVertical: 15 },
});
