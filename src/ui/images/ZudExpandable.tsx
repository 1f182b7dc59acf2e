import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';
import { Icon } from '@/ui/icons/Icon';
import { getBorderRadius } from '@/ui/layout/getBorderRadius';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { useZudContainerStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { ZudModalContainerPopup } from '@/ui/modal/ZudModalContainerPopup';

type ZudExpandableProps = PropsWithChildren<ZudContainerStyleProps & { accessibilityLabel?: string }>;

/** A thumbnail that opens as large as the window allows. */
export function ZudExpandable({ children, accessibilityLabel, ...layout }: ZudExpandableProps) {
  const window = useGetDeviceType();
  const { container } = useZudContainerStyles(layout);
  const [thumbnail, setThumbnail] = useState({ width: 1, height: 1 });
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  const scale = Math.min((window.width - MARGINS) / thumbnail.width, (window.height - MARGINS) / thumbnail.height);
  const enlarged = { width: thumbnail.width * scale, height: thumbnail.height * scale };

  return (
    <>
      <PressableButton
        testID={TEST_IDS.ZudExpandable_Pressable}
        accessibilityLabel={accessibilityLabel}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        onLayout={({ nativeEvent: { layout } }) => layout.width && layout.height && setThumbnail(layout)}
        style={container}
      >
        {children}
        <View style={[styles.badge, styles.corner]}>
          <Icon name="arrow-expand" iconColor="white" size={20} />
        </View>
      </PressableButton>
      <ZudModalContainerPopup visible={isOpen} onDismiss={close}>
        <View style={[enlarged, styles.clip]}>
          {children}
          <PressableButton
            accessibilityLabel="Collapse Expanded Thumbnail"
            onPress={close}
            style={[styles.badge, styles.corner]}
          >
            <Icon name="arrow-collapse" iconColor="white" size={40} />
          </PressableButton>
        </View>
      </ZudModalContainerPopup>
    </>
  );
}

/** What stays free on two opposite sides together. */
const MARGINS = 100;

const styles = StyleSheet.create({
  badge: { padding: 4, borderRadius: getBorderRadius('sm'), backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  corner: { position: 'absolute', top: 10, right: 10 },
  clip: { borderRadius: getBorderRadius('md'), overflow: 'hidden' },
});
