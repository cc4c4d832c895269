/*
 * Renders one push message, with its title, day and body. A message about an order becomes a
 * touchable row with a triangle at its end, and a press passes its action to useActionLink; any
 * other message is a plain view. Whether it was read affects the colours alone, so orders stay
 * reachable from old messages.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import type { PushMessage } from '~/graphql/notifications/pushMessages';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';

/**
 * One colour for each part, so that a read state always brings a full set.
 */
type Colors = Record<'title' | 'date' | 'body' | 'marker', ColorValue>;

const readColors: Colors = { title: 'gray.500', date: 'gray.400', body: 'gray.400', marker: 'gray.400' };
const unreadColors: Colors = {
  title: 'gray.800',
  date: 'gray.800',
  body: 'gray.500',
  marker: 'client.secondary.backgroundColor',
};

export function NotificationItem({ item }: { item: PushMessage }) {
  // Messages without an action, with another kind of action or with an empty orderId all end up
  // with null here.
  const { title, body, read, createdAt, action } = item;
  // only an order's action comes with what it opens
  const order = action?.__typename === 'ActionViewOrder' && action.orderId ? action : null;
  const onAction = useActionLink();
  const colors = read ? readColors : unreadColors;

  // Built once and placed in either kind of row below.
  const texts = (
    <View style={styles.texts}>
      <View style={styles.heading}>
        <Text raw flex={1} fontWeight="600" color={colors.title}>
          {title}
        </Text>
        <Text raw fontSize="xs" color={colors.date}>
          {dateHelper.convert(createdAt, undefined, 'dd MMM')}
        </Text>
      </View>
      <Text raw color={colors.body}>
        {body}
      </Text>
    </View>
  );

  // Without an order there is nothing to open, so the row isn't a button for screen readers
  // either.
  if (!order) return <View style={styles.unmarked}>{texts}</View>;
  return (
    <Touchable accessibilityLabel={null} hitSlop={0} onPress={() => onAction(order)} style={styles.row}>
      {texts}
      <Triangle color={colors.marker} />
    </Touchable>
  );
}

/**
 * Resolves the colour by hand, because a plain View's border style needs an actual colour and not
 * a name from the theme.
 */
const Triangle = ({ color }: { color: ColorValue }) => (
  <View style={[styles.triangle, { borderBottomColor: resolveColor(useTheme().colors, color) }]} />
);

/**
 * Half the triangle's base. Its two side borders make a box 24.4 wide, and unmarked rows reserve
 * the same 2 * 12.2; the margins of 8 and -8 move the triangle without changing that sum. The
 * rotation doesn't affect layout.
 */
const halfMarker = 12.2;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // as much room as the triangle takes in other rows, so that all dates line up
  unmarked: { flexDirection: 'row', paddingRight: 2 * halfMarker },
  texts: { flex: 1, gap: space.t1 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: space.t2 },
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: halfMarker,
    borderRightWidth: halfMarker,
    borderBottomWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    marginLeft: 8,
    marginRight: -8,
    transform: [{ rotate: '90deg' }],
  },
});
