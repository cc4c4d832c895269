import { Button } from '../Button/Button';
import { NegativeScreen } from '../NegativeScreen/NegativeScreen';

type LoadFailureProps = {
  onTryAgain: () => void;
  /** Where no header offers to leave. */
  onBack?: () => void;
};

/** Stands in place of places that couldn't be had. */
export const LoadFailure = ({ onTryAgain, onBack }: LoadFailureProps) => (
  <NegativeScreen
    iconProps={{ icon: 'store', size: '5xl' }}
    title="screen.select_store.error"
    afterComponent={
      <>
        <Button size="lg" mt="t4" onPress={onTryAgain}>
          error.try_again
        </Button>
        {onBack && (
          <Button variant="cancel" mt="t3" onPress={onBack}>
            component.button.back
          </Button>
        )}
      </>
    }
  />
);
