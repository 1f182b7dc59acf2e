import type { PropsWithChildren } from 'react';
import { Pressable, View } from 'react-native';
import { TEST_IDS, useUserImpersonation, useZudTheme } from '@/core';
import { EkText, Icon, StatusBarPlaceholder, TopBar } from '@/ui';
import { useUserContext } from './UserContext';

/** Tells staff who act for a customer in the customer app whose account is open. */
export function AttendantModeAppTopBar() {
  const { showImpersonateBar } = useUserImpersonation();
  const { currentMobileUser } = useUserContext();
  const { colors } = useZudTheme();

  if (!showImpersonateBar) {
    return (
      <StatusBarPlaceholder
        testID={TEST_IDS.AttendantModeTopBar_StatusBarPlaceholder}
        style={{ backgroundColor: colors.primary }}
      />
    );
  }
  return (
    <TopBar
      headerLeft={() => (
        <Sign testID={TEST_IDS.AttendantModeTopBar_Pressable_AcctActions}>
          <View testID={TEST_IDS.AttendantModeTopBar_View_ArrowLeft}>
            <Icon name="arrow-left" iconColor={colors.surface} />
          </View>
        </Sign>
      )}
      center={() => (
        <View
          testID={TEST_IDS.AttendantModeTopBar_View_CurIcon}
          style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}
        >
          <Icon name="account-switch" iconColor={colors.surface} />
          <EkText testID={TEST_IDS.AttendantModeTopBar_EkText_CurUser} style={{ color: colors.surface }}>
            {`Current User: ${currentMobileUser.name ?? ''}`}
          </EkText>
        </View>
      )}
      headerRight={() => (
        <Sign testID={TEST_IDS.AttendantModeTopBar_Pressable_Initial}>
          <View testID={TEST_IDS.AttendantModeTopBar_View_Icon}>
            <Icon name="home" iconColor={colors.surface} />
          </View>
        </Sign>
      )}
    />
  );
}

/** A sign answers a press, and leads nowhere: screen readers don't offer it. */
function Sign({ testID, children }: PropsWithChildren<{ testID: string }>) {
  return (
    <Pressable
      testID={testID}
      accessible={false}
      focusable={false}
      style={({ pressed }) => ({ width: 30, opacity: pressed ? 0.4 : 1 })}
    >
      {children}
    </Pressable>
  );
}
