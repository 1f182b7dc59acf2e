import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { ErrorUtility, TEST_IDS, useBrandingContext, useZudTheme } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { openAppSettings } from '@/sdk/app-settings';
import { EkBanner, EkTitle, useOneAtATime, ZudButtonWide } from '@/ui';

type PermissionsProps = PropsWithChildren<{
  type: 'location' | 'camera';
  granted: boolean;
  /** Whether the system still asks the user. Otherwise only its settings help. */
  canAskAgain: boolean;
  /** Failures are reported, and leave the page as it is. */
  handleRequiresPermissions: () => Promise<unknown>;
  /** Off where what the permission is for is switched off on the phone. */
  hasServicesEnabled?: boolean;
  handleNoServicesEnabled?: () => Promise<unknown>;
}>;

/** Holds the screens back that can do nothing without a permission, and says how to give it. */
export function Permissions({
  type,
  granted,
  canAskAgain,
  handleRequiresPermissions,
  hasServicesEnabled = true,
  handleNoServicesEnabled,
  children,
}: PermissionsProps) {
  const { info } = useBrandingContext();
  const { isBusy, run } = useOneAtATime();
  const attempt = (step?: () => Promise<unknown>) => run(() => step?.().catch(() => {}));

  if (!hasServicesEnabled) {
    return (
      <Container>
        <EkTitle testID={TEST_IDS.Permissions_EkTitle_NotEnabledTxt} role="heading" style={{ textAlign: 'center' }}>
          We're sorry, it appears {type} services are not enabled on your phone. Please enable and try again.
        </EkTitle>
        <ZudButtonWide
          testID={TEST_IDS.Permissions_WideButton_Retry}
          label="Retry"
          loading={isBusy}
          disabled={isBusy}
          onPress={() => attempt(handleNoServicesEnabled)}
        />
      </Container>
    );
  }

  if (granted) return children;
  return (
    <Container>
      <EkTitle testID={TEST_IDS.Permissions_EkTitle_PermissionsReqTxt} role="heading" style={{ textAlign: 'center' }}>
        The {info?.name} app requires permissions to access {type} services.
      </EkTitle>
      {!canAskAgain && (
        <ZudButtonWide
          testID={TEST_IDS.Permissions_WideButton_AppSettings}
          buttonType="outlined"
          label="Open app settings"
          onPress={() => openAppSettings().catch(ErrorUtility.captureError)}
        />
      )}
      <ZudButtonWide
        testID={TEST_IDS.Permissions_WideButton_iOSRetryConditional}
        label={canAskAgain ? 'Grant Permissions' : 'Retry'}
        loading={isBusy}
        disabled={isBusy}
        onPress={() => attempt(handleRequiresPermissions)}
      />
    </Container>
  );
}

function Container({ children }: PropsWithChildren) {
  const { colors } = useZudTheme();
  return (
    <ScrollView
      style={{ backgroundColor: colors.surface }}
      contentContainerStyle={{ flexGrow: 1, alignItems: 'center', padding: 24, gap: 24 }}
    >
      <EkBanner testID={TEST_IDS.Permissions_EkBanner} />
      <View style={{ flex: 1, justifyContent: 'center', width: '100%', maxWidth: 400, gap: 16 }}>{children}</View>
      <NeedAssistanceComponent testID={TEST_IDS.Permissions_NeedAssistanceComponent} />
    </ScrollView>
  );
}
