/*
 * One animated value runs from 0 (closed) to 1 (open), and the options' position, scale and
 * opacity and the main button's quarter turn all derive from it. `toggle` drives that value and
 * flips `isOpen`, which at once decides what can be pressed and what screen readers find, even
 * while the animation still runs. Choosing an option marks it, tells the caller and closes the
 * menu through the same `toggle`. The options stay mounted while closed, so they can animate in
 * both directions.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { useNativeDriver } from '~/platform/nativeDriver';
import { useTheme } from '~/theme/ThemeContext';
import { AwesomeIcon, type IconName } from '../AwesomeIcon/AwesomeIcon';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

type Value = string | number;

type FloatMenuProps = {
  /** The options from bottom to top. Screen readers say the name even where an icon shows. */
  listItems: readonly { value: Value; name: string; icon?: IconName }[];
  /**
   * Called at each press of an option, the marked one included. The mark is the menu's own state,
   * so the caller can't set or clear it.
   */
  onPressButton: (value: Value) => void;
  /** Shows icons in place of the names. */
  isIcon?: boolean;
  useSecondaryColor?: boolean;
  /** The main button's spoken name. */
  accessibilityLabel: string;
};

/** A round button in the screen's corner that opens a column of options above it. */
export function FloatMenu({
  listItems,
  onPressButton,
  isIcon = false,
  useSecondaryColor = false,
  accessibilityLabel,
}: FloatMenuProps) {
  const [isOpen, setOpen] = useState(false);
  // Undefined until the first choice, so no option starts out marked. The mark stays when the menu
  // closes.
  const [selected, setSelected] = useState<Value>();
  // The initializer makes the value once per mount; one made in the body would start at 0 again on
  // each render and lose the running animation.
  const [opening] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  const { client } = useTheme().colors;
  const pair = useSecondaryColor ? client.secondary : client.primary;

  const toggle = () => {
    const toValue = isOpen ? 0 : 1;
    // With reduced motion the value jumps to its end. The spring can swing past it, and the
    // interpolations continue beyond their range, so options may briefly overshoot their place.
    if (isStill) opening.setValue(toValue);
    else Animated.spring(opening, { toValue, friction: 5, useNativeDriver }).start();
    setOpen(!isOpen);
  };
  const choose = (value: Value) => {
    setSelected(value);
    onPressButton(value);
    // Options are disabled while the menu is closed, so this toggle closes it.
    toggle();
  };
  // Maps 0 to 1 onto two numbers or two strings with a unit. The first option ends at -(0 * 60 +
  // 90) = -90 and the second at -150, so they stand 60 apart going up. Opacity has its own range:
  // it stays 0 until halfway and is 0.5 at 0.75.
  const between = <Output extends string | number>(closed: Output, open: Output) =>
    opening.interpolate({ inputRange: [0, 1], outputRange: [closed, open] as number[] | string[] });

  return (
    <View style={styles.menu}>
      {listItems.map(({ value, name, icon }, index) => {
        const isSelected = value === selected;
        // A marked option swaps the pair's two colours, so its content takes the background colour
        // to stand out from the swapped background.
        const color = isSelected ? pair.backgroundColor : pair.color;
        return (
          <Animated.View
            key={value}
            aria-hidden={!isOpen}
            style={[
              styles.option,
              {
                opacity: opening.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] }),
                transform: [{ translateY: between(0, -(index * 60 + 90)) }, { scale: opening }],
              },
            ]}
          >
            <Touchable
              accessibilityLabel={name}
              aria-pressed={isSelected}
              disabled={!isOpen}
              onPress={() => choose(value)}
              style={[
                styles.button,
                isIcon ? styles.icon : styles.name,
                { backgroundColor: isSelected ? pair.color : pair.backgroundColor },
              ]}
            >
              {isIcon ? (
                <AwesomeIcon icon={icon ?? 'plus'} size="md" color={color} />
              ) : (
                <Text color={color}>{name}</Text>
              )}
            </Touchable>
          </Animated.View>
        );
      })}
      <Touchable
        accessibilityLabel={accessibilityLabel}
        aria-expanded={isOpen}
        onPress={toggle}
        style={[styles.button, styles.main, { backgroundColor: pair.backgroundColor }]}
      >
        <Animated.View style={{ transform: [{ rotate: between('0deg', '90deg') }] }}>
          <AwesomeIcon icon={isOpen ? 'xmark' : 'arrow-up-wide-short'} size="2xl" color={pair.color} />
        </Animated.View>
      </Touchable>
    </View>
  );
}

/**
 * The left margin is minus half the width, which centres the button on 90% of its parent's width.
 * The options are positioned absolutely and don't enlarge this box.
 */
const styles = StyleSheet.create({
  menu: { position: 'absolute', left: '90%', bottom: 80, width: 50, height: 50, marginLeft: -25, zIndex: 3 },
  option: { position: 'absolute', top: 20, right: 3 },
  button: { alignItems: 'center', justifyContent: 'center' },
  main: { width: 50, height: 50, borderRadius: 25 },
  icon: { width: 48, height: 48, borderRadius: 24 },
  name: { width: 100, minHeight: 48, borderRadius: 10 },
});
