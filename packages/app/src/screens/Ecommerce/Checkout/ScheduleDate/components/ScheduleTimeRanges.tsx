/*
 * Draws one day's hours as radio buttons, each with its price. The selection isn't kept here: a
 * press hands the whole range to setScheduleTime, and scheduleTimeSelected comes back from the
 * same context to mark the active one. This way the lists of several days share one selection.
 */
import { View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { hoursBetween } from '~/rules/schedule';
import { restOfRow } from '~/theme/restOfRow';
import { makeStyles } from '~/theme/ThemeContext';
import { space, touchSize } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { useScheduleDate } from '../ScheduleDateProvider';
import type { TimeRange } from '../schedules';

export function ScheduleTimeRanges({
  day,
  scheduleTimeRanges,
}: {
  /**
   * The weekday, used only in the accessibility label, since the visible button shows just price
   * and hours.
   */
  day: string;
  scheduleTimeRanges: TimeRange[];
}) {
  const styles = useStyles();
  const { scheduleTimeSelected, setScheduleTime } = useScheduleDate();
  return (
    <View style={styles.ranges}>
      {scheduleTimeRanges.map((range) => {
        const { id, fromTime, toTime, price, disabled } = range;
        // With nothing selected the right side is undefined, which equals no id, so no button is
        // active.
        const isActive = id === scheduleTimeSelected?.id;
        const colorScheme = isActive ? 'SECONDARY' : undefined;
        // The price is shown, not the fee: hours without a price of their own show the freight's,
        // say 11.90, although their fee is 0.
        const [cost, hours] = [currency(price), hoursBetween(fromTime, toTime)];
        return (
          <Touchable
            key={id}
            role="radio"
            aria-checked={isActive}
            accessibilityLabel={`${cost} ${hours}, ${day}`}
            disabled={disabled}
            needsLook
            onPress={() => setScheduleTime(range)}
            style={[styles.range, isActive && styles.active, disabled && styles.disabled]}
          >
            <View style={styles.texts}>
              <Text raw colorScheme={colorScheme}>
                {cost}
              </Text>
              <Text raw fontWeight="600" colorScheme={colorScheme}>
                {hours}
              </Text>
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * A radius of half touchSize gives a button of minimum height fully round ends. The active style
 * recolours the border instead of removing it, so a selection doesn't change the button's size.
 */
const useStyles = makeStyles(({ colors }) => ({
  ranges: { ...restOfRow(180), gap: space.t2 },
  range: {
    justifyContent: 'center',
    minHeight: touchSize,
    paddingVertical: space.t1,
    paddingHorizontal: space.t4,
    borderWidth: 1,
    borderColor: colors.gray[300],
    borderRadius: touchSize / 2,
  },
  /** Large text wraps into a second line. */
  texts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: space.t2 },
  active: {
    borderColor: colors.client.secondary.backgroundColor,
    backgroundColor: colors.client.secondary.backgroundColor,
  },
  disabled: { opacity: 0.5 },
}));
