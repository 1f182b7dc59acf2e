import { type ReactNode, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { ZudButton } from '@/ui/buttons/ZudButton';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { getModalWidth } from '@/ui/modal/EkModal';

type EkSwiperProps<Item> = {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** Whether it stands in an `EkModal` without padding, as by default, or fills the window. */
  isModal?: boolean;
  testID?: string;
};

/** Shows one page at a time, turned by a swipe or a button. */
export function EkSwiper<Item>({
  items,
  renderItem,
  isModal = true,
  testID = TEST_IDS.Swiper_View_Ancestor,
}: EkSwiperProps<Item>) {
  const { colors } = useZudTheme();
  const window = useGetDeviceType();
  const isNarrow = window.width < 340;
  const pageWidth = isModal ? getModalWidth(window.width) : window.width;

  const pages = useRef<ScrollView>(null);
  const [active, setActive] = useState(0);
  /** The page that a button is moving to: until it is there, the pages that pass by don't count. */
  const movingTo = useRef<number>(undefined);

  const moveTo = (index: number) => {
    movingTo.current = index;
    setActive(index);
    pages.current?.scrollTo({ x: index * pageWidth, animated: true });
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const page = Math.round(contentOffset.x / layoutMeasurement.width);
    const index = Math.min(Math.max(page, 0), items.length - 1);
    if (movingTo.current === index) movingTo.current = undefined;
    if (movingTo.current === undefined) setActive(index);
  };

  return (
    <View testID={testID} style={{ flexGrow: 1, maxHeight: '100%', backgroundColor: colors.surface }}>
      <ScrollView
        ref={pages}
        testID={TEST_IDS.Swiper_ScrollView_Container}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={70}
        onScroll={follow}
        onScrollEndDrag={event => {
          movingTo.current = undefined;
          follow(event);
        }}
      >
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
          <View key={index} testID={TEST_IDS.Swiper_View_RenderItem} style={{ width: pageWidth }}>
            {renderItem(item, index)}
          </View>
        ))}
      </ScrollView>
      <View
        testID={TEST_IDS.Swiper_View_BtnContainer}
        style={[styles.controls, { paddingHorizontal: isNarrow ? 10 : 20 }]}
      >
        <MoveButton
          testID={TEST_IDS.Swiper_EkCustomButton_Back}
          label="BACK"
          isHidden={active === 0}
          onPress={() => moveTo(active - 1)}
        />
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={`Page ${active + 1} of ${items.length}`}
          style={styles.dots}
        >
          {items.map((_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot stands for a place
              key={index}
              style={[
                styles.dot,
                { marginHorizontal: isNarrow ? 5 : 9, backgroundColor: colors.primary },
                index !== active && { backgroundColor: colors.grayMedium, opacity: 0.9, transform: [{ scale: 0.75 }] },
              ]}
            />
          ))}
        </View>
        <MoveButton
          testID={TEST_IDS.Swiper_EkCustomButton_Next}
          label="NEXT"
          isHidden={active >= items.length - 1}
          onPress={() => moveTo(active + 1)}
        />
      </View>
    </View>
  );
}

type MoveButtonProps = { label: string; isHidden: boolean; onPress: () => void; testID: string };

/** Hidden, it keeps its place, so that the dots stay in the middle. */
function MoveButton({ isHidden, ...button }: MoveButtonProps) {
  return (
    <View aria-hidden={isHidden} style={{ opacity: isHidden ? 0 : 1 }}>
      <ZudButton {...button} buttonType="outlined" colorType="primary" size="md" disabled={isHidden} />
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { width: '100%', paddingVertical: 10, flexDirection: 'row', alignItems: 'center' },
  dots: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  dot: { width: 11, height: 11, borderRadius: 5.5 },
});
