import { useIsShown } from '~/hooks/useIsShown';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import type { ClientColors } from '~/theme/colors';
import { Button } from '../Button/Button';
import { Container } from '../Container/Container';
import { Text } from '../Text/Text';

type ClientPair = Exclude<keyof ClientColors, 'composition'>;

export type Question = {
  title?: string;
  action: () => unknown;
  buttonTitle: string;
  backgroundButton?: ClientPair;
};

type ActionContentProps = Question & { onClose: () => void };

/** Asks whether to run an action, and runs it. Mounted anew for each question. */
export function ActionContent({
  title,
  action,
  buttonTitle,
  backgroundButton = 'primary',
  onClose,
}: ActionContentProps) {
  const isShown = useIsShown();

  const [confirm, isRunning] = useOneAtATime(async () => {
    try {
      await action();
      // an action that ends late must not close the next question
      if (isShown()) onClose();
    } catch (error) {
      // the action has shown the error itself; the question stays open for another try
      console.warn('[Confirm::Error]', error);
    }
  });

  return (
    <>
      <Container alignItems="center" mb="t6">
        <Text fontSize="lg" fontWeight="500" textAlign="center" width="70%">
          {title}
        </Text>
      </Container>
      <Container flexDirection="row" gap="t2">
        <Button flex={1} variant="cancel" testID="cancelAction" needsLook onPress={onClose}>
          component.button.cancel
        </Button>
        <Button
          flex={1}
          testID="confirmAction"
          needsLook
          bgColor={`client.${backgroundButton}.backgroundColor`}
          color={`client.${backgroundButton}.color`}
          loading={isRunning}
          onPress={() => void confirm()}
        >
          {buttonTitle}
        </Button>
      </Container>
    </>
  );
}
