import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useZudTheme } from '@/core';
import { openAppSettings } from '@/sdk/app-settings';
import { ZudButtonWide } from '@/ui/buttons/ZudButtonWide';
import { Icon } from '@/ui/icons/Icon';
import { EkText } from '@/ui/text/EkText';

type CameraPermissionPanelProps = {
  /** Until it is known whether the app may use the camera. */
  loading?: boolean;
  /** Asks the phone again whether it may. */
  onTryAgain?: () => Promise<void>;
  style?: StyleProp<ViewStyle>;
};

/** Stands in the camera's place while the app may not use it. */
export function CameraPermissionPanel({ loading = false, onTryAgain, style }: CameraPermissionPanelProps) {
  const { colors } = useZudTheme();
  return (
    <ScrollView style={[styles.panel, style]} contentContainerStyle={styles.content}>
      {loading ? (
        <ActivityIndicator accessibilityLabel="Loading" color={colors.primary} />
      ) : (
        <>
          <Icon name="alert" size={60} />
          <EkText.Bold size={22} accessibilityRole="header" style={{ textAlign: 'center' }}>
            Camera Access Requested
          </EkText.Bold>
          <EkText size={18} style={{ fontWeight: '600', color: colors.gray, textAlign: 'center' }}>
            Enable camera permissions in settings to start capturing.
          </EkText>
          <View style={{ width: '80%', maxWidth: 400, gap: 12 }}>
            <ZudButtonWide size="sm" label="Open Settings" onPress={openAppSettings} />
            {onTryAgain && <ZudButtonWide size="sm" label="Try Again" onPress={onTryAgain} />}
          </View>
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    height: '100%',
  },
  // With large text it is higher than its place.
  content: {
    flexGrow: 1,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
});
