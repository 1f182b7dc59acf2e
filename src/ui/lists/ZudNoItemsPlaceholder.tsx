import { StyleSheet, View } from 'react-native';
import type { EBrandingImage } from '@/common';
import { useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { ZudBrandImage } from '@/ui/images/ZudBrandImage';
import { ZudText } from '@/ui/text/ZudText';

type ZudNoItemsPlaceholderProps = {
  title: string;
  body: string;
  iconName?: string;
  /** Shown in place of the icon. */
  brandImage?: `${EBrandingImage}`;
};

/** Stands where a list has nothing to show yet. */
export function ZudNoItemsPlaceholder({ title, body, iconName, brandImage }: ZudNoItemsPlaceholderProps) {
  const { colors } = useZudTheme();
  return (
    <View style={styles.place}>
      <View style={styles.column}>
        {brandImage ? (
          <ZudBrandImage image={brandImage} resizeMode="contain" height={IMAGE_HEIGHT} />
        ) : (
          iconName && <Icon name={iconName} size={56} iconColor={colors.primaryLight2} />
        )}
        <ZudText.H4_Old accessibilityRole="header" color="text" align="center" lineHeight={20} style={styles.title}>
          {title}
        </ZudText.H4_Old>
        <ZudText.P_Old color="info" align="center" lineHeight={20}>
          {body}
        </ZudText.P_Old>
      </View>
    </View>
  );
}

const IMAGE_HEIGHT = 160;

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  column: { width: 289, alignItems: 'center' },
  title: { marginVertical: 16 },
});
