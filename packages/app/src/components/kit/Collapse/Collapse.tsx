/*
 * Opens and closes a section by animating the height of its content, while the chevron turns. A
 * press flips `isOpen` at once, but `isLaidOut` keeps the content displayed until the closing has
 * ended. An inner view reports the content's full height, and the outer one clips it to the share
 * that `growth` has reached. The children stay mounted throughout, so they keep their state.
 */
import { useState, type ReactElement, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { useNativeDriver } from '~/platform/nativeDriver';
import { duration, space, type FontSize } from '~/theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

/** A text is the row's spoken name too; any other title needs an `accessibilityLabel`. */
type CollapseTitle =
  | { title: string; accessibilityLabel?: string }
  | { title: ReactElement; accessibilityLabel: string };

type CollapseProps = CollapseTitle & {
  /** Title while the section is open. */
  closeTitle?: string;
  hasIcon?: boolean;
  isInitialOpen?: boolean;
  contentLocation?: 'top' | 'bottom';
  iconSize?: FontSize;
  /**
   * Gets the new state at the press, before the animation has run.
   */
  onToggle?: (isOpen: boolean) => void;
  testID?: string;
  children?: ReactNode;
};

/**
 * Milliseconds for the height; the chevron has its own duration.
 */
const contentDuration = 400;

/** A section that its title row opens and closes. */
export function Collapse({
  title,
  closeTitle,
  hasIcon = true,
  isInitialOpen = false,
  contentLocation = 'bottom',
  accessibilityLabel,
  iconSize = 'lg',
  onToggle,
  testID,
  children,
}: CollapseProps) {
  const [isOpen, setOpen] = useState(isInitialOpen);
  /** Stays true until the closing animation has ended. */
  const [isLaidOut, setLaidOut] = useState(isInitialOpen);
  // Undefined until the first layout with a height. A layout of 0, as when the content isn't
  // displayed, is ignored, so the last real height stays.
  const [fullHeight, setFullHeight] = useState<number>();
  // Two values, because one that the native driver has taken over can't be animated from
  // JavaScript as well, and heights need that. The state's initializer keeps the same value over
  // all renders.
  const [turn] = useState(() => new Animated.Value(isInitialOpen ? 1 : 0));
  const [growth] = useState(() => new Animated.Value(isInitialOpen ? 1 : 0));
  const isStill = useReducedMotion();

  const toggle = () => {
    const toValue = isOpen ? 0 : 1;
    setOpen(!isOpen);
    onToggle?.(!isOpen);
    // Content that isn't displayed has no height to measure, so it must be laid out before it can
    // grow.
    if (!isOpen) setLaidOut(true);
    Animated.timing(turn, {
      toValue,
      duration: isStill ? 0 : duration.open,
      easing: Easing.linear,
      useNativeDriver,
    }).start();
    Animated.timing(growth, {
      toValue,
      duration: isStill ? 0 : contentDuration,
      useNativeDriver: false, // it can't animate heights
    }).start(({ finished }) => {
      // `isOpen` is the value from before the press, so true means this was a closing. Reopening
      // starts a new animation on `growth`, which stops this one with `finished` false, and the
      // content stays.
      if (finished && isOpen) setLaidOut(false);
    });
  };

  // A section that starts open takes its natural height until it is measured, or it would first
  // show as empty. After that, a full height of 240 with `growth` at 0.5 gives 120. One that
  // starts closed has height 0 until its first opening measures it.
  const height =
    fullHeight === undefined && isInitialOpen
      ? undefined
      : growth.interpolate({ inputRange: [0, 1], outputRange: [0, fullHeight ?? 0] });
  const content = (
    <Animated.View style={{ overflow: 'hidden', display: isLaidOut ? 'flex' : 'none', height }}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setFullHeight(layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );

  // Without a `closeTitle` the title stays the same in both states. The spoken name follows the
  // shown title unless `accessibilityLabel` is given.
  const shownTitle = (isOpen && closeTitle) || title;
  return (
    <View>
      {contentLocation === 'top' && content}
      <Touchable
        accessibilityLabel={accessibilityLabel ?? String(shownTitle)}
        aria-expanded={isOpen}
        testID={testID}
        hitSlop={0}
        onPress={toggle}
        style={styles.title}
      >
        {typeof shownTitle === 'string' ? (
          <Text fontSize="lg" fontWeight="600">
            {shownTitle}
          </Text>
        ) : (
          shownTitle
        )}
        {hasIcon && (
          <Animated.View
            style={{
              marginLeft: space.t2,
              transform: [
                { rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }) },
              ],
            }}
          >
            <AwesomeIcon icon="chevron-down" size={iconSize} />
          </Animated.View>
        )}
      </Touchable>
      {contentLocation === 'bottom' && content}
    </View>
  );
}

/**
 * The content's padding belongs to the measured view, so it is part of the animated height and
 * leaves no gap when closed.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space['t5/2'],
  },
  content: { paddingVertical: space.t1 },
});
