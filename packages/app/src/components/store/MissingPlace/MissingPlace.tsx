import type { ErrorLike } from '@apollo/client';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TextButton } from '~/components/kit/NegativeScreen/TextButton';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { LoadFailure } from '../PlacePicker/LoadFailure';

interface MissingPlaceProps {
  title: string;
  subtitle: string;
  /** The query for the list in which the chosen place is looked up. */
  query: { loading: boolean; error?: ErrorLike; refetch: () => Promise<unknown> };
  /** Left out where there is nothing to choose. */
  onChoose?: () => void;
  isChoosing?: boolean;
}

/** Tells the customer to choose a store or unit first. While a chosen one is still loading, a spinner shows. */
export function MissingPlace({ title, subtitle, query, onChoose, isChoosing }: MissingPlaceProps) {
  if (query.loading) return <Spinner size="large" style={{ flex: 1, minHeight: 200 }} />;
  if (query.error) return <LoadFailure onTryAgain={() => void query.refetch().catch(() => {})} />;
  return (
    <NegativeScreen
      bg={null}
      iconProps={{ icon: 'store', size: '5xl' }}
      title={title}
      subtitle={subtitle}
      afterComponent={
        onChoose && (
          <TextButton busy={isChoosing} testID="choosePlace" onPress={onChoose}>
            component.missing_place.button
          </TextButton>
        )
      }
    />
  );
}
