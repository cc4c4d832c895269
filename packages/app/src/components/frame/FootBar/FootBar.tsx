import { useEffect, useRef, useState, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { leaveFocus } from '~/platform/leaveFocus';
import { cubicBezier, MovingView } from '~/platform/MovingView';
import { column } from '~/theme/column';
import { makeStyles } from '~/theme/ThemeContext';
import { duration, space } from '~/theme/tokens';

/** A bar that slides over the foot of a screen, for something that has scrolled out of view. */
export function FootBar({ show, children }: PropsWithChildren<{ show: boolean }>) {
  const styles = useStyles();
  const isStill = useReducedMotion();
  const insets = useSafeAreaInsets();
  const content = useRef<View>(null);
  const [isDrawn, setDrawn] = useState(show);
  const [height, setHeight] = useState(usualHeight);

  if (show && !isDrawn) setDrawn(true);
  useEffect(() => {
    if (show) return;
    leaveFocus(content.current);
    const timer = setTimeout(() => setDrawn(false), duration.slide);
    return () => clearTimeout(timer);
  }, [show]);

  if (!isDrawn) return null;
  return (
    <MovingView
      pointerEvents={show ? 'auto' : 'none'}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      // the negative margin lets the bar cover the content's foot in place of pushing it up
      style={[styles.bar, { marginTop: -height }, !show && styles.below, !isStill && moving]}
    >
      <View ref={content} style={column}>
        {children}
      </View>
      <View style={[styles.underneath, { height: insets.bottom, bottom: -insets.bottom }]} />
    </MovingView>
  );
}

const usualHeight = 65;

const moving = {
  animationName: { from: { transform: 'translateY(100%)' } },
  animationDuration: `${duration.slide}ms`,
  transitionProperty: 'transform',
  transitionDuration: `${duration.slide}ms`,
  transitionTimingFunction: cubicBezier(0.8, 0.17, 0.15, 0.69),
} as const;

const useStyles = makeStyles(({ colors }) => ({
  bar: {
    paddingHorizontal: space.t4,
    paddingVertical: space.t3,
    borderTopWidth: 1,
    borderTopColor: colors.gray[200],
    backgroundColor: '#fff',
  },
  below: { transform: [{ translateY: '100%' }] },
  /** Fills the strip below the bar, which the phone keeps free for its own gestures. */
  underneath: { position: 'absolute', left: 0, right: 0, backgroundColor: '#fff' },
}));
