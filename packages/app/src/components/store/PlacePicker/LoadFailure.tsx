import { Button } from '~/components/kit/Button/Button';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';

/** Shown in place of a list of stores that couldn't be loaded. */
export const LoadFailure = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <NegativeScreen
    iconProps={{ icon: 'store', size: '5xl' }}
    title="screen.select_store.error"
    afterComponent={
      <Button size="lg" mt="t4" onPress={onTryAgain}>
        error.try_again
      </Button>
    }
  />
);
