import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useOnChange, useZudTheme } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useHasFreeWashesCustomerApp } from '@/customer/wash-wizard/useHasFreeWashesCustomerApp';
import { EkBlueTextButton, EkCardButtonBase, EkCardButtonText, EkText, getReadableColorKey, Icon } from '@/ui';
import { formatMinutesLeft, getMinutesLeft } from './minutesLeft';

interface EkNextFreeWashAvailableInProps {
  availableAt: Date;
  onEnd: () => unknown;
  /** Buys a wash meanwhile. */
  onPress: () => void;
  disabled: boolean;
}

/** For members who have used up their free washes. */
export function EkNextFreeWashAvailableIn({ availableAt, onEnd, onPress, disabled }: EkNextFreeWashAvailableInProps) {
  const { info } = useBrandingContext();
  const { colors } = useZudTheme();
  const minutesLeft = useMinutesLeft(availableAt, onEnd);
  const message = useLimitMessage(disabled);
  // Also who can't buy another wash wants to read why.
  const color = disabled ? colors.grayDark : colors[getReadableColorKey(colors, 'primaryLight', 'primary')];

  return (
    <View testID={TEST_IDS.NextFreeWashAvailableIn_View_Ancestor} style={{ alignItems: 'center', marginTop: 8 }}>
      <LinkToUsageHistory />
      <EkCardButtonBase onPress={onPress} disabled={disabled}>
        <View
          testID={TEST_IDS.NextFreeWashAvailableIn_View_TxtContainer}
          style={{ alignItems: 'center', padding: 16, gap: 8 }}
        >
          {message ? (
            <EkCardButtonText
              testID={TEST_IDS.NextFreeWashAvailableIn_EkCardButtonText_WashMessageDyn}
              style={{ textAlign: 'center', color }}
            >
              {message}
            </EkCardButtonText>
          ) : null}
          {info?.show_next_free_wash_countdown && (
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
              <Icon
                testID={TEST_IDS.NextFreeWashAvailableIn_MaterialIcons_AccessAlarmBadge}
                name="alarm"
                size={18}
                iconColor={colors.grayDark}
              />
              <EkText
                testID={TEST_IDS.NextFreeWashAvailableIn_EkText_NextFreeWashTextTenantVar}
                size={13}
                style={{ flexShrink: 1, color: colors.grayDark }}
              >
                Next free wash available in {formatMinutesLeft(minutesLeft)}
              </EkText>
            </View>
          )}
        </View>
      </EkCardButtonBase>
    </View>
  );
}

function useMinutesLeft(availableAt: Date, onEnd: () => unknown) {
  const end = availableAt.getTime();
  const [minutesLeft, setMinutesLeft] = useState(() => getMinutesLeft(end));

  useEffect(() => {
    const tick = () => setMinutesLeft(getMinutesLeft(end));
    tick();
    const timer = setInterval(tick, TICK_MS);
    return () => clearInterval(timer);
  }, [end]);

  const isOver = minutesLeft === 0;
  useOnChange(() => {
    if (isOver) onEnd();
  }, [isOver]);
  return minutesLeft;
}

const TICK_MS = 200;

function useLimitMessage(isDisabled: boolean) {
  const { hasFreeMonthly } = useHasFreeWashesCustomerApp();
  const text = useConfigurableText();
  const [enabled, disabled] = hasFreeMonthly
    ? [EConfigurableText.DailyWashLimitEnabled, EConfigurableText.DailyWashLimitDisabled]
    : [EConfigurableText.MonthlyWashLimitEnabled, EConfigurableText.MonthlyWashLimitDisabled];
  return text(isDisabled ? disabled : enabled);
}

function LinkToUsageHistory() {
  const navigation = useRootNavigation();
  return (
    <EkBlueTextButton
      testID={TEST_IDS.NextFreeWashAvailableIn_EkBlueTextButton}
      icon="account-group"
      onPress={() =>
        navigation.navigate(ERootScreens.Root, {
          screen: 'Menu',
          params: { screen: 'My Usage History', initial: false },
        })
      }
    >
      View Usage History
    </EkBlueTextButton>
  );
}
