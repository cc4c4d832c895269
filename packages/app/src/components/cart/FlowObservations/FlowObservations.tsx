import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import type { EScreens } from './EScreens';

interface FlowObservationsProps {
  screenObservation: EScreens;
  /** The screen's own note, shown below the store's. */
  defaultObservation?: string;
}

/** Notes for the customer at one step of the purchase. */
export function FlowObservations({ screenObservation, defaultObservation }: FlowObservationsProps) {
  const { favoriteStore } = useConsumer();
  const notes = [favoriteStore?.[screenObservation], defaultObservation].filter(Boolean);
  return (
    <Container pb={defaultObservation ? 't2' : 't0'} gap="t2">
      {notes.map((note, index) => (
        <Text key={index} fontSize="xs" color="gray.600">
          {note}
        </Text>
      ))}
    </Container>
  );
}
