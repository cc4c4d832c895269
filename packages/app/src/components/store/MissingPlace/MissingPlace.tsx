import type { ErrorLike } from '@apollo/client';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TextButton } from '~/components/kit/NegativeScreen/TextButton';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { LoadFailure } from '../PlacePicker/LoadFailure';

interface MissingPlaceProps {
  title: string;
  subtitle: string;
  /** The list in which a place that was chosen is looked up. */
  query: { loading: boolean; error?: ErrorLike; refetch: () => Promise<unknown> };
  /** Missing where there is none to choose. */
  onChoose?: () => void;
  isChoosing?: boolean;
}

/** Says that a place has to be chosen first. One that was chosen can be unknown still: then it is on its way. */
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
