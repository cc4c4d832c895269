import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { duration } from '~/theme/tokens';
import { isSecondClick } from '../Touchable/isSecondClick';
import { Touchable } from '../Touchable/Touchable';
import { fingersAt, insideFrame, nearer, wholePicture, type Look } from './look';

/** How much nearer a press brings the picture. */
const pressFactor = 2.5;

interface ZoomProps {
  /** What the picture is, for those who can't see it. */
  label: string;
  /** What isn't looked at any more is whole again. */
  isShown: boolean;
  /** While the picture is near, fingers move it and not what it stands in. */
  onZoom: (isNear: boolean) => void;
  children: ReactNode;
}

/** A picture to look at from near: with two fingers, or by a press on what shall come nearer. */
export function Zoom({ label, isShown, onZoom, children }: ZoomProps) {
  const isStill = useReducedMotion();
  const [motion] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  const [isNear, setNear] = useState(false);
  const look = useRef(wholePicture);
  const frame = useRef<View>(null);
  const place = useRef({ x: 0, y: 0, width: 0, height: 0 });
  const fingers = useRef<ReturnType<typeof fingersAt>>(undefined);
  /** A browser takes the end of a pull for a press. */
  const isPulled = useRef(false);

  function show(next: Look, takes = 0) {
    look.current = insideFrame(next, place.current);
    for (const part of ['scale', 'x', 'y'] as const) {
      const toValue = look.current[part];
      if (takes) Animated.timing(motion[part], { toValue, duration: takes, useNativeDriver: false }).start();
      else motion[part].setValue(toValue);
    }
    const isNearNow = look.current.scale > 1;
    if (isNearNow === isNear) return;
    setNear(isNearNow);
    onZoom(isNearNow);
  }

  const leave = useEffectEvent(() => show(wholePicture));
  useEffect(() => {
    if (!isShown) leave();
  }, [isShown]);

  const measure = (then?: () => void) =>
    frame.current?.measureInWindow((x, y, width, height) => {
      place.current = { x, y, width, height };
      then?.();
    });
  const fromMiddle = (pageX: number, pageY: number) => {
    const { x, y, width, height } = place.current;
    return { x: pageX - x - width / 2, y: pageY - y - height / 2 };
  };

  function press(event: GestureResponderEvent) {
    const { pageX, pageY } = event.nativeEvent;
    // who taps twice wants it near, too
    if (isSecondClick(event) || (pageX && isPulled.current)) return;
    measure(() => {
      // a key presses nowhere
      const point = pageX || pageY ? fromMiddle(pageX, pageY) : wholePicture;
      show(isNear ? wholePicture : nearer(wholePicture, pressFactor, point), isStill ? 0 : duration.open);
    });
  }

  function follow({ nativeEvent }: GestureResponderEvent) {
    const now = fingersAt(nativeEvent.touches);
    const before = fingers.current;
    fingers.current = now;
    if (before?.count !== now.count) return;
    const next = nearer(
      look.current,
      before.apart ? now.apart / before.apart : 1,
      fromMiddle(before.x, before.y),
    );
    show({ ...next, x: next.x + now.x - before.x, y: next.y + now.y - before.y });
  }

  return (
    <View
      ref={frame}
      onStartShouldSetResponderCapture={() => {
        isPulled.current = false;
        return false;
      }}
      onMoveShouldSetResponderCapture={({ nativeEvent }) => isNear || nativeEvent.touches.length === 2}
      onResponderGrant={() => {
        fingers.current = undefined;
        isPulled.current = true;
        measure();
        return true; // keeps an Android list around it from taking the fingers
      }}
      onResponderMove={follow}
      onResponderTerminationRequest={() => false}
      style={[styles.frame, isNear ? styles.near : styles.whole]}
    >
      <Touchable
        accessibilityLabel={label}
        aria-pressed={isNear}
        hitSlop={0}
        dimTo={1}
        onPress={press}
        style={styles.frame}
      >
        <Animated.View
          style={[
            styles.frame,
            { transform: [{ translateX: motion.x }, { translateY: motion.y }, { scale: motion.scale }] },
          ]}
        >
          {children}
        </Animated.View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  /** A browser goes on to the next page, and leaves two fingers to us; */
  whole: { touchAction: 'pan-x' } as object,
  /** then it leaves everything. */
  near: { touchAction: 'none' } as object,
});
