import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
} from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { useStyleTransition } from '@/ui/layout/useStyleTransition';

interface LoopingSlidesProps<Item> {
  items: readonly Item[];
  getKey: (item: Item) => string;
  /** The last item stands once more before the first, and the first after the last: those copies are no stops. */
  renderItem: (item: Item, isCopy: boolean) => ReactNode;
}

/** Slides as wide as the window that move on by themselves, and after the last begin anew. */
export function LoopingSlides<Item>({ items, getKey, renderItem }: LoopingSlidesProps<Item>) {
  const { width: windowWidth } = useGetDeviceType();
  const hasReducedMotion = useReducedMotion();
  const list = useRef<ScrollView>(null);
  const [isTouched, setIsTouched] = useState(false);
  /** The same at once: a swipe can be over before the next draw. */
  const isDragged = useRef(false);
  const drag = (isOn: boolean) => {
    isDragged.current = isOn;
    setIsTouched(isOn);
  };
  // On iOS slides take the touch from a pressed one when they scroll, even by themselves: these only when dragged.
  const keepPresses = {
    onScrollShouldSetResponderCapture: (event: GestureResponderEvent) => {
      if (!isDragged.current) event.stopPropagation();
    },
  };

  const count = items.length;
  const loops = count > 1;
  const slides = loops ? [...items.slice(-1), ...items, ...items.slice(0, 1)] : items;
  const [place, setPlace] = useState(Number(loops));

  const moveTo = (next: number, animated = false) => list.current?.scrollTo({ x: next * SLIDE_WIDTH, animated });

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    setPlace(Math.round(x / SLIDE_WIDTH));
    if (loops && x < 1) moveTo(count);
    if (loops && x > (count + 1) * SLIDE_WIDTH - 1) moveTo(1);
  };

  const moveOn = useEffectEvent(() => moveTo(place + 1, true));
  const isPlaying = loops && !hasReducedMotion && !isTouched;
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => moveOn(), STAY_MS);
    return () => clearInterval(timer);
  }, [isPlaying]);

  return (
    <ScrollView
      {...keepPresses}
      ref={list}
      horizontal
      snapToInterval={SLIDE_WIDTH}
      decelerationRate="fast"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onContentSizeChange={() => moveTo(Number(loops))}
      onScroll={follow}
      onScrollBeginDrag={() => drag(true)}
      onScrollEndDrag={() => drag(false)}
      contentContainerStyle={{ paddingHorizontal: (windowWidth - SLIDE_WIDTH) / 2 }}
    >
      {slides.map((item, index) => {
        const isCopy = loops && (index === 0 || index === count + 1);
        return (
          <Slide key={isCopy ? `copy ${index}` : getKey(item)} isInFront={index === place} isCopy={isCopy}>
            {renderItem(item, isCopy)}
          </Slide>
        );
      })}
    </ScrollView>
  );
}

const SLIDE_WIDTH = 300;
const STAY_MS = 5000;

function Slide({ isInFront, isCopy, children }: { isInFront: boolean; isCopy: boolean; children: ReactNode }) {
  const transition = useStyleTransition(['transform', 'opacity'], 200);
  return (
    <Animated.View
      aria-hidden={isCopy}
      accessibilityElementsHidden={isCopy}
      importantForAccessibility={isCopy ? 'no-hide-descendants' : undefined}
      style={[
        { width: SLIDE_WIDTH },
        transition,
        isInFront ? { opacity: 1, transform: [{ scale: 1 }] } : { opacity: 0.8, transform: [{ scale: 0.8 }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}
