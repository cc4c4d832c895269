/*
 * Draws the question mark button of a header, with its size, spoken name and test id fixed, and
 * hands presses to the caller.
 */
import type { ColorValue } from '~/theme/colors';
import { Container } from '../Container/Container';
import { IconButton } from '../IconButton/IconButton';

type TutorialButtonProps = {
  onPress: () => void;
  /** The colour of the header's texts. */
  tintColor?: ColorValue;
};

/**
 * White unless told otherwise, so a light header must pass its own colour.
 */
export const TutorialButton = ({ onPress, tintColor = 'white' }: TutorialButtonProps) => (
  <Container pr="t1/2">
    <IconButton
      iconName="circle-question"
      iconSize="3xl"
      iconColor={tintColor}
      accessibilityLabel="accessibility.component.tutorial_button.icon_button"
      testID="tutorial_button"
      onPress={onPress}
    />
  </Container>
);
