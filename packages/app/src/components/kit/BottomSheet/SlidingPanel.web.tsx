/*
 * Draws a panel that slides in, rests at one of the given heights or at its content's, and slides
 * out before its caller hears of it. `snapIndex` steers this: a press on the ground, a released
 * pull or a new `opening` can change it, the styles derive height and position from it, and -1
 * starts the timer that ends in `onDismiss`. Meanwhile `pulled` holds the finger's offset, which
 * goes back to 0 on release.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { elementOf } from '~/platform/elementOf.web';
import { duration, radius, shadows } from '~/theme/tokens';
import { followPulls } from './followPulls';
import { SheetDialog } from './SheetDialog';
import type { SlidingPanelProps } from './SlidingPanel';
import { useDismiss } from './useDismiss';

/** The value of `snapIndex` while the panel slides out. */
const slidingOut = -1;

const lengthOf = (height: string | number) => (typeof height === 'number' ? `${height}px` : height);

/** Does in a browser what the phone's panel does, without the three libraries that would slow the first page down. */
export function SlidingPanel(props: SlidingPanelProps) {
  const { label, snapPoints = [], isClosable, onDismiss, opening, children } = props;
  const { top } = useSafeAreaInsets();
  const isStill = useReducedMotion();
  const panel = useRef<View>(null);
  /** The place of the current height in `snapPoints`. */
  const [snapIndex, setSnapIndex] = useState(0);
  const [pulled, setPulled] = useState(0);
  // The dismiss key runs `onDismiss` at once, without the slide that follows a press on the
  // ground.
  const dismiss = useDismiss(isClosable, onDismiss);

  const [lastOpening, setLastOpening] = useState(opening);
  // Setting state while rendering makes React render again before the effects run. A panel resting
  // at a higher place keeps its height; only one that is sliding out returns to the first.
  if (lastOpening !== opening) {
    setLastOpening(opening);
    if (snapIndex === slidingOut) setSnapIndex(0);
  }

  const end = useEffectEvent(onDismiss);
  useEffect(() => {
    if (snapIndex !== slidingOut) return;
    // Waits as long as the transition takes. If `opening` brings the panel back first, `snapIndex`
    // changes and the cleanup cancels the call.
    const timer = setTimeout(() => end(), isStill ? 0 : duration.sheet);
    return () => clearTimeout(timer);
  }, [snapIndex, isStill]);

  // Without `snapPoints` the way up is closed, since 0 < -1 is false, and the way down depends on
  // `isClosable` alone.
  const canGo = useEffectEvent((way: 'up' | 'down') =>
    way === 'up' ? snapIndex < snapPoints.length - 1 : snapIndex > 0 || isClosable,
  );
  const settle = useEffectEvent((distance: number, speed: number) => {
    setPulled(0);
    // At place 0, a release at -120 moves to place 1, and one at 120 gives -1, which slides the
    // panel out. A pull of 30 pixels in 50 ms also counts, at a speed of 0.6.
    if (Math.abs(distance) > 100 || speed > 0.5) setSnapIndex(distance < 0 ? snapIndex + 1 : snapIndex - 1);
  });
  useEffect(
    () =>
      followPulls(elementOf(panel.current), {
        canGo: (way) => canGo(way),
        onPull: setPulled,
        onRelease: (distance, speed) => settle(distance, speed),
      }),
    [],
  );

  const isSlidingOut = snapIndex === slidingOut;
  const heights = snapPoints.map(lengthOf);
  const height = heights[Math.max(snapIndex, 0)];
  // At a height of 50%, a pull of -40 stretches the panel to `calc(50% + 40px)`, up to the last
  // height, and a pull of 40 shifts it down by 40 pixels.
  const place = {
    height: height && `calc(${height} + ${Math.max(-pulled, 0)}px)`,
    maxHeight: heights.at(-1) ?? `calc(100% - ${top}px)`,
    transform: `translateY(${isSlidingOut ? '100%' : `${Math.max(pulled, 0)}px`})`,
  };
  // Also used during a pull: with a transition running, the panel would lag behind the finger.
  const still = { animationDuration: '0ms', transitionDuration: '0ms' };

  return (
    <View style={styles.area}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        {...{ dataSet: { needsLook: true } }}
        disabled={!isClosable}
        onPress={() => setSnapIndex(slidingOut)}
        style={[styles.ground, { opacity: isSlidingOut ? 0 : 0.5 }, isStill && (still as object)]}
      />
      <View
        ref={panel}
        style={[styles.panel, place as object, (isStill || pulled !== 0) && (still as object)]}
      >
        <SheetDialog label={label} onDismiss={dismiss} style={height ? styles.fill : undefined}>
          {children}
        </SheetDialog>
      </View>
    </View>
  );
}

const motion = (property: string, from: object) => ({
  animationKeyframes: { from },
  animationDuration: `${duration.sheet}ms`,
  animationTimingFunction: 'ease-out',
  transitionProperty: property,
  transitionDuration: `${duration.sheet}ms`,
  transitionTimingFunction: 'ease-out',
});

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: 'black', ...motion('opacity', { opacity: 0 }) },
  fill: { flex: 1 },
  /** Keeps the lines readable in a wide window. */
  panel: {
    ...shadows.sheet,
    ...motion('transform, height', { transform: 'translateY(100%)' }),
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    overflow: 'hidden',
    userSelect: 'none',
    backgroundColor: '#fff',
    borderTopLeftRadius: radius.panel,
    borderTopRightRadius: radius.panel,
  },
});
