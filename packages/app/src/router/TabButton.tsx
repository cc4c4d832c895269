/*
 * Draws one button of the bottom bar, or a shimmering placeholder while the menu loads. Selecting
 * a button sets new end values for four transforms, and the transitions of the MovingViews carry
 * the views there. These views are nested, so the lift and the growth of an outer one also move
 * what is inside it. With reduced motion the transitions take no time, and the button jumps to the
 * same end state.
 */
import { StyleSheet, View } from 'react-native';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { MenuButton } from '~/graphql/config/appMenuButtons';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { cubicBezier, MovingView } from '~/platform/MovingView';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { duration } from '~/theme/tokens';
import { MenuIcon } from './MenuIcon';
import { UnreadDot } from './UnreadDot';

type TabButtonProps = Pick<MenuButton, 'id' | 'icon' | 'iconType'> & {
  title: string;
  isSelected: boolean;
  /** Shows a placeholder, which can't be pressed. */
  isLoading: boolean;
  /**
   * Has to be a boolean, not a count: it stands before && in the JSX, where a 0 would be rendered
   * as bare text outside a Text.
   */
  hasDot?: boolean;
  onPress: () => void;
};

/**
 * With flex: 1 the placeholders share the bar equally, whereas the real buttons get their widths
 * from their titles.
 */
const placeholder = { flex: 1, height: 50, marginHorizontal: 10, marginTop: 5, borderRadius: 25 };

const growing = cubicBezier(0.8, 0.17, 0.15, 0.69);
/** Goes a little too far, then settles. */
const rising = cubicBezier(0.4, 1, 0.27, 1.4);

/** A button of the bottom bar. The selected one rises out of the bar on a coloured disc. */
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
  const isStill = useReducedMotion();
  // Without a pair of colours this is undefined, and the disc stays see-through on the white
  // circle.
  const disc = composeClientColors({ colorScheme: composition })?.backgroundColor;

  // The movements differ only in their curve. They share one duration, so that the lift and the
  // growth end together.
  const moving = (transitionTimingFunction: typeof growing) =>
    ({
      transitionProperty: 'transform',
      transitionDuration: `${isStill ? 0 : duration.tab}ms`,
      transitionTimingFunction,
    }) as const;
  // Nested scales multiply. The selected title has 1.05 inside the button's 1.2, which makes 1.26
  // in all.
  const scaled = (scale: number) => ({ ...moving(growing), transform: [{ scale }] });

  // This return has to stay below the hooks, because React needs the same hooks in each render and
  // isLoading changes while the button is mounted.
  if (isLoading) return <Shimmer shape={placeholder} />;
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
      <MovingView
        style={[styles.place, { ...moving(rising), transform: [{ translateY: isSelected ? 0 : 10 }] }]}
      >
        <MovingView style={[styles.button, scaled(isSelected ? 1.2 : 1)]}>
          <View style={styles.content}>
            <MovingView style={[styles.disc, { backgroundColor: disc }, scaled(isSelected ? 1 : 0)]} />
            <MenuIcon
              icon={icon}
              iconType={iconType}
              size="xl"
              pictureSize={18}
              colorScheme={isSelected ? composition : 'MINIMAL'}
            />
            {hasDot && <UnreadDot top={1} right={2} />}
          </View>
          <MovingView style={[styles.title, scaled(isSelected ? 1.05 : 1)]}>
            <Text colorScheme="MINIMAL" fontSize="xs" numberOfLines={1}>
              {title}
            </Text>
          </MovingView>
        </MovingView>
      </MovingView>
    </Touchable>
  );
}

/**
 * The border of 4 leaves 42 of the circle's 50 for the disc, which fills the space inside the
 * border. Its radius of 48 is more than half of that, so the disc is round.
 */
const styles = StyleSheet.create({
  // a long title takes some of the room that short ones leave
  area: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', alignItems: 'center', justifyContent: 'center' },
  place: { width: '100%' },
  button: { alignItems: 'center' },
  // a long title may reach into the gaps beside its button
  title: { maxWidth: '106%' },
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
  disc: { ...StyleSheet.absoluteFill, borderRadius: 48 },
});
