import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Text } from '../components/Text/Text';
import { Touchable } from '../components/Touchable/Touchable';
import type { MenuButton } from '../graphql/config/appMenuButtons';
import { useReducedMotion } from '../hooks/useReducedMotion';
import { useColorScheme } from '../theme/colorScheme';
import { useTheme } from '../theme/ThemeContext';
import { duration } from '../theme/tokens';
import { MenuIcon } from './MenuIcon';
import { UnreadDot } from './UnreadDot';

type TabButtonProps = Pick<MenuButton, 'id' | 'icon' | 'iconType'> & {
  title: string;
  isSelected: boolean;
  /** A placeholder stands in its place, and presses do nothing. */
  isLoading: boolean;
  hasDot?: boolean;
  onPress: () => void;
};

const focusCurve = Easing.bezier(0.8, 0.17, 0.15, 0.69);
/** Overshoots before it settles. */
const riseCurve = Easing.bezier(0.4, 1, 0.27, 1.4);

function useRunTo(target: number, easing: (value: number) => number) {
  const [value] = useState(() => new Animated.Value(target));
  const isStill = useReducedMotion();
  useEffect(() => {
    const run = Animated.timing(value, {
      toValue: target,
      duration: isStill ? 0 : duration.tab,
      easing,
      useNativeDriver: true,
    });
    run.start();
    return () => run.stop();
  }, [value, target, easing, isStill]);
  return value;
}

const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** A button of the bottom bar; the selected one rises out of it on a coloured disc. */
export function TabButton({
  id,
  icon,
  iconType,
  title,
  isSelected,
  isLoading,
  hasDot,
  onPress,
}: TabButtonProps) {
  const { composition } = useTheme().colors.client;
  const { composeClientColors } = useColorScheme();
  const disc = composeClientColors({ colorScheme: composition })?.backgroundColor;
  const target = Number(isSelected);
  const focus = useRunTo(target, focusCurve);
  const rise = useRunTo(target, riseCurve);

  if (isLoading) return <View style={styles.placeholder} />;
  return (
    <Touchable
      role="tab"
      accessibilityLabel={title}
      aria-selected={isSelected}
      testID={`bottomTabButton_${id}`}
      dimTo={1}
      hitSlop={0}
      onPress={onPress}
      style={styles.area}
    >
      <Animated.View
        style={[
          styles.button,
          { transform: [{ translateY: between(rise, 10, 0) }, { scale: between(focus, 1, 1.2) }] },
        ]}
      >
        <View style={styles.content}>
          <Animated.View style={[styles.disc, { backgroundColor: disc, transform: [{ scale: focus }] }]} />
          <MenuIcon
            icon={icon}
            iconType={iconType}
            size="xl"
            pictureSize={18}
            colorScheme={isSelected ? composition : 'MINIMAL'}
          />
          {hasDot && <UnreadDot top={1} right={2} />}
        </View>
        <Animated.View style={{ transform: [{ scale: between(focus, 1, 1.05) }] }}>
          <Text colorScheme="MINIMAL" fontSize="xs" numberOfLines={1}>
            {title}
          </Text>
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { alignItems: 'center', justifyContent: 'center' },
  content: {
    width: 50,
    height: 50,
    borderRadius: 24,
    borderWidth: 4,
    borderColor: 'white',
    backgroundColor: 'white',
    alignItems: 'center',
    justifyContent: 'center',
  },
  placeholder: {
    flex: 1,
    height: 50,
    marginHorizontal: 10,
    marginTop: 5,
    borderRadius: 25,
    backgroundColor: '#E2E8F0',
  },
  disc: { ...StyleSheet.absoluteFill, borderRadius: 48 },
});
