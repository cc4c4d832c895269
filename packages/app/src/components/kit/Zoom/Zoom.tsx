import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { duration } from '~/theme/tokens';
import { isSecondClick } from '../Touchable/isSecondClick';
import { Touchable } from '../Touchable/Touchable';
import { fingersAt, insideFrame, enlarge, wholePicture, type Look } from './look';

/** How many times larger a press makes the picture. */
const pressFactor = 2.5;

interface ZoomProps {
  /** What the picture shows, for screen readers. */
  label: string;
  /** Whether this is the picture that the customer sees. Once it isn't, it shrinks back to its whole view. */
  isShown: boolean;
  /** Runs when the picture is enlarged or whole again. Fingers move an enlarged picture, not the pages around it. */
  onZoom: (isEnlarged: boolean) => void;
  children: ReactNode;
}

/** A picture that the customer enlarges with two fingers, or by a press on the part that they want to see. */
export function Zoom({ label, isShown, onZoom, children }: ZoomProps) {
  const isStill = useReducedMotion();
  const [motion] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  const [isEnlarged, setEnlarged] = useState(false);
  const look = useRef(wholePicture);
  const frame = useRef<View>(null);
  const place = useRef({ x: 0, y: 0, width: 0, height: 0 });
  const fingers = useRef<ReturnType<typeof fingersAt>>(undefined);
  /** Whether fingers have moved the picture: a browser then reports a press at the end. */
  const isPulled = useRef(false);

  function show(next: Look, takes = 0) {
    look.current = insideFrame(next, place.current);
    for (const part of ['scale', 'x', 'y'] as const) {
      const toValue = look.current[part];
      if (takes) Animated.timing(motion[part], { toValue, duration: takes, useNativeDriver: false }).start();
      else motion[part].setValue(toValue);
    }
    const isEnlargedNow = look.current.scale > 1;
    if (isEnlargedNow === isEnlarged) return;
    setEnlarged(isEnlargedNow);
    onZoom(isEnlargedNow);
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
    // the second press of a double tap must not shrink the picture again
    if (isSecondClick(event) || (pageX && isPulled.current)) return;
    measure(() => {
      // a press by the keyboard has no position
      const point = pageX || pageY ? fromMiddle(pageX, pageY) : wholePicture;
      show(
        isEnlarged ? wholePicture : enlarge(wholePicture, pressFactor, point),
        isStill ? 0 : duration.open,
      );
    });
  }

  function follow({ nativeEvent }: GestureResponderEvent) {
    const now = fingersAt(nativeEvent.touches);
    const before = fingers.current;
    fingers.current = now;
    if (before?.count !== now.count) return;
    const next = enlarge(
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
      onMoveShouldSetResponderCapture={({ nativeEvent }) => isEnlarged || nativeEvent.touches.length === 2}
      onResponderGrant={() => {
        fingers.current = undefined;
        isPulled.current = true;
        measure();
        return true; // keeps an Android list around the picture from taking the gesture over
      }}
      onResponderMove={follow}
      onResponderTerminationRequest={() => false}
      style={[styles.frame, isEnlarged ? styles.enlarged : styles.whole]}
    >
      <Touchable
        accessibilityLabel={label}
        aria-pressed={isEnlarged}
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
  /** The browser scrolls sideways to the next page; this component follows two fingers. */
  whole: { touchAction: 'pan-x' } as object,
  /** This component follows all fingers. */
  enlarged: { touchAction: 'none' } as object,
});
