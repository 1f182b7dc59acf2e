import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { type ContactMethod, TEST_IDS, useConfigurableText, useNeedsAssistanceContext } from '@/core';
import { EkText, Icon, SheetScrollView, ZudText } from '@/ui';

interface NeedAssistanceMethodBottomSheetProps {
  supportMethods: ContactMethod[];
  setIsSupportOptionsVisible: (isVisible: boolean) => void;
}

export function NeedAssistanceMethodBottomSheet({
  supportMethods,
  setIsSupportOptionsVisible,
}: NeedAssistanceMethodBottomSheetProps) {
  const { cancellationSupportData } = useNeedsAssistanceContext();
  const text = useConfigurableText();

  return (
    <SheetScrollView testID={TEST_IDS.NeedAssistance_View} contentContainerStyle={styles.sheet}>
      {cancellationSupportData && (
        <ZudText.BodyMd color="gray" align="center" style={styles.note}>
          {text(EConfigurableText.MobileAppCancelContactSupport)}
        </ZudText.BodyMd>
      )}
      <View style={styles.tiles}>
        {supportMethods.map(method => (
          <ContactTile key={method.icon} method={method} onDone={() => setIsSupportOptionsVisible(false)} />
        ))}
      </View>
    </SheetScrollView>
  );
}

function ContactTile({ method, onDone }: { method: ContactMethod; onDone: () => void }) {
  const { label, icon, iconBackgroundColor, action } = method;
  return (
    <Pressable
      testID={TEST_IDS.NeedAssistance_Pressable}
      role="button"
      aria-label={label}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      onPress={() => {
        action();
        onDone();
      }}
    >
      <LinearGradient
        testID={TEST_IDS.NeedAssistance_LinearGradient}
        colors={iconBackgroundColor}
        style={[styles.square, { backgroundColor: iconBackgroundColor[0] }]}
      >
        <Icon testID={TEST_IDS.NeedAssistance_Icon} name={icon} size={50} iconColor="white" />
      </LinearGradient>
      <EkText.Bold testID={TEST_IDS.NeedAssistance_EkText} size={12} style={styles.label}>
        {label}
      </EkText.Bold>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: '10%', paddingTop: 10 },
  note: { marginHorizontal: 10, marginBottom: 20 },
  tiles: { minHeight: 130, flexDirection: 'row', justifyContent: 'space-evenly' },
  // Four of them are wider than the room on a phone, and the last would stand at the window's edge.
  tile: { width: 80, flexShrink: 1, alignItems: 'center' },
  pressed: { opacity: 0.7 },
  square: {
    width: 65,
    height: 65,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    boxShadow: '-4px 4px 3px rgba(23, 23, 23, 0.2)',
  },
  label: { marginTop: 4, textAlign: 'center' },
});
