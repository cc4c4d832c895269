/*
 * Shows a month between two arrows and reports the month that a press leads to. It keeps no month
 * itself: the parent must pass the new one back through `month` for the title and the arrows to
 * change. Both limits are derived from today at every render.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { Text } from '~/components/kit/Text/Text';
import { useToday } from '~/hooks/useToday';
import { touchSize } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { masks } from '~/utils/masks';

const monthsBack = 12;

interface MonthSelectorProps {
  /**
   * Any day of the month will do, as only month and year are shown and compared.
   */
  month: Date;
  onChange: (month: Date) => void;
  /**
   * Turns off both arrows and fades the month.
   */
  disabled: boolean;
}

/** Lets the customer step through this month and the twelve before it. */
export function MonthSelector({ month, onChange, disabled }: MonthSelectorProps) {
  const newest = useToday();
  const oldest = dateHelper.addMonths(newest, -monthsBack);
  // `end` is the month at which this arrow stops. The check is for equality, so `month` has to
  // start within the limits; steps of one month then can't jump over them. With today in March,
  // the right arrow is off in March and the left one in March of the year before.
  const step = (name: 'left' | 'right', end: Date, months: number) => {
    const isEnd = disabled || dateHelper.isEqualMonthYear(month, end);
    return (
      <IconButton
        iconName={`chevron-${name}`}
        iconSize="lg"
        iconColor="gray.800"
        accessibilityLabel={`accessibility.component.month_selector.${name}`}
        testID={name}
        disabled={isEnd}
        onPress={() => onChange(dateHelper.addMonths(month, months))}
        style={[styles.step, isEnd && styles.end]}
      />
    );
  };
  // The month has a fixed width, so that the arrows stay under the finger when a longer or shorter
  // name appears. `aria-live` has screen readers announce the new month, as the focus remains on
  // the arrow.
  return (
    <View style={styles.row}>
      {step('left', oldest, -1)}
      <Text
        raw
        aria-live="polite"
        fontSize="lg"
        fontWeight="600"
        textAlign="center"
        style={[styles.month, disabled && styles.off]}
      >
        {masks.capitalize(dateHelper.format(month, 'MMMM / yyyy'))}
      </Text>
      {step('right', newest, 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 60 },
  step: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  end: { opacity: 0.1 },
  month: { width: 190 },
  off: { opacity: 0.6 },
});
