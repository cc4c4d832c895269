/*
 * Wraps a scroll view in a frame and brings a disc down from the top edge as a finger pulls.
 * `followPullDown` gets the scroll view's element and reports the distance, which is kept as state
 * and places the disc. A release sets it back to 0, and calls `onRefresh` if the pull was long
 * enough. From then on the caller's `refreshing` decides whether the disc stays in view.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type RefreshControlProps } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';
import { duration, shadows, space } from '~/theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Spinner } from '../Spinner/Spinner';
import { followPullDown } from './followPullDown';

const discSize = 40;
/** How far a finger has to pull. */
const threshold = 96;
const restingPlace = discSize + space.t4;

type Props = RefreshControlProps & { children?: ReactNode };

/**
 * Replaces the browser's own pull to refresh, which would load the whole app again. React Native Web gives it the
 * scroll view as its child.
 */
export function RefreshControl({ refreshing, onRefresh, children }: Props) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  // The effect below runs only once. Effect events let its callbacks read the current `refreshing`
  // and `onRefresh` without following the element anew.
  const canPull = useEffectEvent(() => !refreshing);
  const release = useEffectEvent((distance: number) => {
    setPulled(0);
    if (distance >= threshold) onRefresh?.();
  });
  useEffect(() => {
    // Relies on the scroll view being the first child of the frame, so the disc has to come after
    // it.
    const scroller = elementOf(frame.current).firstElementChild as HTMLElement;
    return followPullDown(scroller, {
      canPull: () => canPull(),
      onPull: setPulled,
      onRelease: (distance) => release(distance),
    });
  }, []);

  // A pull of 48, half the threshold, brings the disc halfway to its resting place. From 96 on it
  // stands where it also stays during loading, and a longer pull only turns it further.
  const distance = refreshing ? restingPlace : Math.min(pulled, threshold) * (restingPlace / threshold);
  return (
    <View ref={frame} style={styles.frame}>
      {children}
      <View
        style={[
          styles.disc,
          { opacity: distance ? 1 : 0, transform: `translateY(${distance}px) rotate(${pulled * 3}deg)` },
          pulled > 0 && styles.pulled,
        ]}
      >
        {refreshing ? <Spinner /> : <AwesomeIcon icon="rotate-right" size="lg" color="gray.600" />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Takes the same room as the scroll view inside. */
  frame: { flexGrow: 1, flexShrink: 1, minHeight: 0, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    top: -discSize,
    alignSelf: 'center',
    pointerEvents: 'none',
    width: discSize,
    height: discSize,
    borderRadius: discSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    ...shadows.floating,
    transitionProperty: 'transform, opacity',
    transitionDuration: `${duration.open}ms`,
  } as object,
  pulled: { transitionDuration: '0ms' } as object,
});
