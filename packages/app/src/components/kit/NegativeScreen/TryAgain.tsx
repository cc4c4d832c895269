import { Button } from '../Button/Button';
import { NegativeScreen } from './NegativeScreen';

/** Shown in place of content that couldn't be loaded. */
export const TryAgain = ({
  title = 'errors.unexpected',
  onPress,
}: {
  title?: string;
  onPress: () => void;
}) => (
  <NegativeScreen
    bg={null}
    iconProps={{ icon: 'triangle-exclamation', size: '5xl' }}
    title={title}
    afterComponent={<Button onPress={onPress}>error.try_again</Button>}
  />
);
