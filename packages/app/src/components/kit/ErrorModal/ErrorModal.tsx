import { Modal } from 'react-native';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Button } from '../Button/Button';
import { Container } from '../Container/Container';
import { Text, textOf } from '../Text/Text';

/** Fills the screen until the customer tries again. */
export const ErrorModal = ({ show, onClose }: { show: boolean; onClose: () => void }) => (
  <Modal visible={show} onRequestClose={onClose} aria-label={textOf('error.message')}>
    <Container flex={1} alignItems="center" justifyContent="center" px="t5">
      <AwesomeIcon icon="triangle-exclamation" size="8xl" />
      <Text fontSize="2xl" textAlign="center" my="t4">
        error.message
      </Text>
      <Button testID="tryAgain" onPress={onClose}>
        error.try_again
      </Button>
    </Container>
  </Modal>
);
