import { View } from 'react-native';
import { Card } from '~/components/kit/Card/Card';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space, touchSize } from '~/theme/tokens';
import { useScheduleDate } from '../ScheduleDateProvider';
import { UpdateItemsCard } from './UpdateItemsCard';

/** How the order can travel, where there is a choice, and what can't travel like that. */
export function FreightTypeSelector() {
  const styles = useStyles();
  const { schedules, freightIndex, invalidItems, onChangeDeliveryIndex } = useScheduleDate();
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
        {schedules.map(({ id, name, hasMinValueOnCart }, index) => {
          const isChosen = index === freightIndex && hasMinValueOnCart;
          return (
            <Touchable
              key={id}
              role="radio"
              aria-checked={index === freightIndex}
              accessibilityLabel={name}
              disabled={!hasMinValueOnCart}
              onPress={() => onChangeDeliveryIndex(index)}
              style={[styles.freight, isChosen && styles.chosen, !hasMinValueOnCart && styles.unreached]}
            >
              <Text
                raw
                textAlign="center"
                fontWeight={isChosen ? '600' : '500'}
                color={isChosen ? 'client.secondary.color' : undefined}
              >
                {name}
              </Text>
            </Touchable>
          );
        })}
      </View>
      {schedules.map(({ id, name, description }) => (
        <Text key={id} raw fontSize="xs" color="gray.600">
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

const useStyles = makeStyles(({ colors }) => ({
  card: { gap: space.t2 },
  freights: { flexDirection: 'row', flexWrap: 'wrap', gap: space.t1, marginBottom: space.t1 },
  freight: {
    flexGrow: 1,
    flexBasis: 80,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: touchSize,
    padding: space.t1,
    borderRadius: radius.control,
    backgroundColor: colors.gray[100],
  },
  chosen: { backgroundColor: colors.client.secondary.backgroundColor },
  unreached: { opacity: 0.5 },
}));
