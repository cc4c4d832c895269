/*
 * Lists the days of the chosen schedule, each with its weekday, its day of the month and its
 * hours. The schedule comes from useScheduleDate; ScheduleTimeRanges draws the hours and stores a
 * press in that same context. If there are no days, one card with the reason from noDays takes the
 * list's place.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '~/components/kit/Card/Card';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { useToday } from '~/hooks/useToday';
import { translate } from '~/i18n/translate';
import { dayOfMonth } from '~/rules/schedule';
import { space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import { useScheduleDate } from '../ScheduleDateProvider';
import type { Schedule } from '../schedules';
import { ScheduleTimeRanges } from './ScheduleTimeRanges';

/** Says why there is no day to choose. */
function noDays(schedule: Schedule | undefined, isDelivery: boolean) {
  // A schedule that has its minimum but still no days is treated like a missing one. The order
  // amount is to blame only if hasMinValueOnCart is false.
  if (!schedule || schedule.hasMinValueOnCart)
    return `screen.checkout.schedule_date.no_schedule_${isDelivery ? 'delivery' : 'pickup'}`;
  // Rounding up keeps the named amount from falling below the real minimum: 79.90 is shown as 80,
  // where rounding down would name 79, which isn't enough.
  return translate('screen.checkout.schedule_date.warning_message_validate_products', {
    name: schedule.name,
    minOrderPrice: Math.ceil(schedule.minOrderPrice), // the text itself ends in ",00"
  });
}

/** The days of the chosen freight with their hours. */
export function ScheduleList() {
  const { schedule, isDelivery } = useScheduleDate();
  useToday(); // one of the days is called "Hoje"
  // A missing schedule gives undefined and an empty list gives 0, so both end here.
  if (!schedule?.scheduleDates.length) {
    return (
      <Card>
        <Text fontWeight="700" textAlign="center">
          {noDays(schedule, isDelivery)}
        </Text>
      </Card>
    );
  }
  // The radiogroup spans the whole card because the hours of all days form a single choice.
  return (
    <Card role="radiogroup" style={styles.card}>
      {schedule.scheduleDates.map(({ date, disabled, scheduleTimeRanges }, index) => {
        // The weekday and the number are shown as two texts but read as one group label. The
        // weekday alone also goes to the hours, whose own labels name it.
        const day = [dateHelper.weekday(date), dayOfMonth(date)];
        return (
          <View key={index}>
            {index > 0 && <Separator />}
            <View role="group" aria-label={day.join(' ')} style={styles.day}>
              <View style={[styles.name, disabled && styles.disabled]}>
                <Text raw fontSize="xs">
                  {day[0]}
                </Text>
                <Text raw fontSize="xl" fontWeight="600">
                  {day[1]}
                </Text>
              </View>
              <ScheduleTimeRanges day={day[0]} scheduleTimeRanges={scheduleTimeRanges} />
            </View>
          </View>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: space.t1 },
  // with large text the hours stand below their day
  day: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.t2, paddingVertical: space['t7/2'] },
  name: { width: 100 },
  disabled: { opacity: 0.5 },
});
