import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { duration, radius, shadows } from '~/theme/tokens';
import { isSecondClick } from '../Touchable/isSecondClick';
import { followPulls } from './followPulls';
import { SheetDialog } from './SheetDialog';
import type { SlidingPanelProps } from './SlidingPanel';
import { useDismiss } from './useDismiss';

/** In place of a resting height: on its way out. */
const leaving = -1;

const lengthOf = (height: string | number) => (typeof height === 'number' ? `${height}px` : height);

/** What a phone's panel does, by the browser's own means: the first page is spared three libraries. */
export function SlidingPanel(props: SlidingPanelProps) {
  const { label, snapPoints = [], isClosable, onDismiss, opening, children } = props;
  const { top } = useSafeAreaInsets();
  const isStill = useReducedMotion();
  const panel = useRef<View>(null);
  /** Which of the `snapPoints` it has. */
  const [rest, setRest] = useState(0);
  const [pulled, setPulled] = useState(0);
  const dismiss = useDismiss(isClosable, onDismiss);

  const [lastOpening, setLastOpening] = useState(opening);
  if (lastOpening !== opening) {
    setLastOpening(opening);
    if (rest === leaving) setRest(0);
  }

  const end = useEffectEvent(onDismiss);
  useEffect(() => {
    if (rest !== leaving) return;
    const timer = setTimeout(() => end(), isStill ? 0 : duration.sheet);
    return () => clearTimeout(timer);
  }, [rest, isStill]);

  const canGo = useEffectEvent((way: 'up' | 'down') =>
    way === 'up' ? rest < snapPoints.length - 1 : rest > 0 || isClosable,
  );
  const settle = useEffectEvent((distance: number, speed: number) => {
    setPulled(0);
    if (Math.abs(distance) > 100 || speed > 0.5) setRest(distance < 0 ? rest + 1 : rest - 1);
  });
  useEffect(
    () =>
      followPulls(panel.current as unknown as HTMLElement, {
        canGo: (way) => canGo(way),
        onPull: setPulled,
        onRelease: (distance, speed) => settle(distance, speed),
      }),
    [],
  );

  const isLeaving = rest === leaving;
  const heights = snapPoints.map(lengthOf);
  const height = heights[Math.max(rest, 0)];
  const place = {
    height: height && `calc(${height} + ${Math.max(-pulled, 0)}px)`,
    maxHeight: heights.at(-1) ?? `calc(100% - ${top}px)`,
    transform: `translateY(${isLeaving ? '100%' : `${Math.max(pulled, 0)}px`})`,
  };
  const still = { animationDuration: '0ms', transitionDuration: '0ms' };

  return (
    <View style={styles.area}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        disabled={!isClosable}
        onPress={(event) => isSecondClick(event) || setRest(leaving)}
        style={[styles.ground, { opacity: isLeaving ? 0 : 0.5 }, isStill && (still as object)]}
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
  /** In a wide window a sheet stays as wide as can be read. */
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
