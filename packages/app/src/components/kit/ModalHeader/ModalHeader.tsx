/*
 * Draws a heading with a line under it and a close button over its right corner, either of which
 * can be absent.
 */
import type { ColorValue } from '~/theme/colors';
import { Container } from '../Container/Container';
import { IconButton } from '../IconButton/IconButton';
import { Text } from '../Text/Text';

type ModalHeaderProps = {
  /**
   * Without it the line goes too, and the close button, being positioned absolutely, adds no
   * height of its own.
   */
  title?: string;
  titleColor?: ColorValue;
  onClose: () => void;
  /**
   * When false, `onClose` can't run from here, and the title loses the right padding that keeps it
   * clear of the button.
   */
  isClosable?: boolean;
};

export const ModalHeader = ({ title, titleColor, onClose, isClosable = true }: ModalHeaderProps) => (
  <Container mx="t4" pb="t1" borderBottomWidth={title ? 1 : 0} borderBottomColor="gray.200">
    {title ? (
      <Text
        role="heading"
        allowFontScaling={false}
        fontSize="3xl"
        fontWeight="600"
        mt="t1/2"
        pl="t1" // in line with the sheet's texts
        pr={isClosable ? 't8' : 't0'}
        minHeight={30}
        numberOfLines={4}
        color={titleColor}
      >
        {title}
      </Text>
    ) : null}
    {isClosable ? (
      <IconButton
        iconName="xmark"
        iconColor="gray.600"
        accessibilityLabel="component.button.close"
        testID="close"
        onPress={onClose}
        position="absolute"
        top={-5}
        right={0}
      />
    ) : null}
  </Container>
);
