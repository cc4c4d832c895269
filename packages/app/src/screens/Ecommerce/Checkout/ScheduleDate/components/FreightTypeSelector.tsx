/*
 * Shows the freights as a group of radio buttons, followed by a description of each, and reports a
 * press by its index. The selection itself lives in the schedule context, as do the invalid items
 * that decide whether UpdateItemsCard appears.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '~/components/kit/Card/Card';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { Text } from '~/components/kit/Text/Text';
import { space, touchSize } from '~/theme/tokens';
import { useScheduleDate } from '../ScheduleDateProvider';
import { UpdateItemsCard } from './UpdateItemsCard';

/** Lets the customer choose a freight if there are several, and names the products that the chosen one doesn't take. */
export function FreightTypeSelector() {
  const { schedules, freightIndex, invalidItems, onChangeDeliveryIndex } = useScheduleDate();
  // Grows with the system's font size so that labels keep their room: a scale of 1.5 gives 120
  // instead of 80, and the row wraps sooner.
  const flexBasis = 80 * useWindowDimensions().fontScale;
  // With one freight or none there is nothing to choose, but products that it doesn't take must
  // still be shown, since they block the step.
  if (schedules.length < 2) {
    return invalidItems.length > 0 ? (
      <Card>
        <UpdateItemsCard />
      </Card>
    ) : null;
  }
  return (
    <Card style={styles.card}>
      <View role="radiogroup" style={styles.freights}>
        {schedules.map(({ key, name, hasMinValueOnCart }, index) => (
          <IconButton
            key={key}
            role="radio"
            aria-checked={index === freightIndex}
            variant="form"
            active={index === freightIndex && hasMinValueOnCart}
            label={name}
            LabelProps={{ raw: true, fontSize: 'sm', textAlign: 'center', ml: 't0' }}
            disabled={!hasMinValueOnCart}
            onPress={() => onChangeDeliveryIndex(index)}
            style={[styles.freight, { flexBasis }, !hasMinValueOnCart && styles.unreached]}
          />
        ))}
      </View>
      {schedules.map(({ key, name, description }) => (
        <Text key={key} raw fontSize="xs" color="gray.600">
          <Text raw fontWeight="600" color="gray.600">
            {`${name}: `}
          </Text>
          {description}
        </Text>
      ))}
      {invalidItems.length > 0 && <UpdateItemsCard border />}
    </Card>
  );
}

/**
 * Buttons start from flexBasis and share the remaining width through flexGrow. The unreached style
 * fades a freight whose hasMinValueOnCart is false, which is also disabled.
 */
const styles = StyleSheet.create({
  card: { gap: space.t2 },
  freights: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t1, marginBottom: space.t1 },
  freight: { flexGrow: 1, minWidth: 0, minHeight: touchSize, paddingHorizontal: space.t1 },
  unreached: { opacity: 0.5 },
});
