/*
 * Draws the receiver's name on the schedule step as one pressable row. The name comes from
 * useScheduleDate and the function that opens the sheet from useReceiverNameSheet, so the row
 * keeps no state of its own and changes when those contexts do.
 */
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Card } from '~/components/kit/Card/Card';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { space } from '~/theme/tokens';
import { useReceiverNameSheet } from '../ReceiverNameSheetProvider';
import { useScheduleDate } from '../ScheduleDateProvider';

/**
 * This is a text key, not words: Text gets it as its child, while the accessibility label has to
 * go through textOf.
 */
const title = 'screen.checkout.schedule_date.receiver_name_title';

/** The person who receives the order. A press opens the sheet to enter another name. */
export function ReceiverName() {
  const { receiverName } = useScheduleDate();
  const { onOpenReceiverNameSheet } = useReceiverNameSheet();
  // An empty name counts as missing, because || replaces '' as well as undefined. The required
  // text then stands in its place, in danger.color, and the label reads it out too.
  const shown = receiverName || textOf('screen.checkout.schedule_date.receiver_name_required');
  return (
    <Card p="0px">
      <Touchable
        accessibilityLabel={`${textOf(title)}: ${shown}`}
        testID="receiverName"
        onPress={onOpenReceiverNameSheet}
        style={styles.row}
      >
        <AwesomeIcon icon="user" style={styles.icon} />
        <View style={styles.texts}>
          <Text fontSize="xs" color="gray.600">
            {title}
          </Text>
          <Text raw fontSize="md" fontWeight="600" color={receiverName ? undefined : 'danger.color'}>
            {shown}
          </Text>
        </View>
        <AwesomeIcon icon="pen" size="md" color="gray.600" />
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.t3, minHeight: 72, padding: space.t4 },
  icon: { width: 24, textAlign: 'center' },
  texts: { flex: 1 },
});
