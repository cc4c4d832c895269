/*
 * Draws the marks of a pager as a list of tabs and reports a press by its index. It holds no
 * state: the caller passes the active index and has to change it after a press. Without onPress
 * the dots are disabled and only show the position.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { translate } from '~/i18n/translate';
import { makeStyles } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { Touchable } from '../Touchable/Touchable';

type DotsProps = {
  count: number;
  active: number;
  activeStyle?: ViewStyle;
  /**
   * Receives an index that counts from 0; the spoken page number is one higher.
   */
  onPress?: (index: number) => void;
  style?: ViewStyle;
};

/** A dot for each page, the current one longer. A single page needs no dots. */
export function Dots({ count, active, activeStyle, onPress, style }: DotsProps) {
  // Has to stay above the early return: hooks must run in the same order on each render, also when
  // count grows from 1 to 2.
  const colors = useColors();
  if (count < 2) return null;
  return (
    <View role="tablist" style={[styles.dots, style]}>
      {Array.from({ length: count }, (_, index) => {
        const isActive = index === active;
        return (
          <Touchable
            key={index}
            role="tab"
            aria-selected={isActive}
            accessibilityLabel={translate('accessibility.component.pagination.page', { page: index + 1 })}
            disabled={!onPress}
            // reaches as far as the next dot
            hitSlop={{ top: 18, bottom: 18, left: space.t1, right: space.t1 }}
            onPress={() => onPress?.(index)}
            style={[styles.dot, colors.dot, isActive && [styles.active, colors.active, activeStyle]]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: space.t2 },
  dot: { width: 8, height: 8, borderRadius: 8 },
  active: { width: 24 },
});

const useColors = makeStyles(({ colors }) => ({
  dot: { backgroundColor: colors.gray[300] },
  active: { backgroundColor: colors.client.primary.backgroundColor },
}));
