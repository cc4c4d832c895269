/*
 * Shows a text beside an icon in a box with the warning background.
 */
import { radius } from '~/theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';
import { Text } from '../Text/Text';

/**
 * The box is drawn even when the text is missing, so the caller decides whether to render it.
 */
export const Warning = ({ text }: { text?: string }) => (
  <Container
    flexDirection="row"
    justifyContent="space-between"
    alignItems="center"
    bg="warning.backgroundColor"
    borderRadius={radius.control}
    p="t2"
    mt="t4"
    gap="t2"
  >
    <Container flex={1} alignItems="center">
      <AwesomeIcon icon="circle-exclamation" size="lg" />
    </Container>
    <Text flex={12} fontSize="xs">
      {text}
    </Text>
  </Container>
);
