/*
 * Draws a bordered square with a smaller pressable mark in it and shows the state by colour alone.
 * It keeps no state: a press only calls `onChange`, and the look follows `checked`.
 */
import type { ColorValue } from '~/theme/colors';
import { Container } from '../Container/Container';
import { Touchable } from '../Touchable/Touchable';

type CheckboxBaseProps = {
  checked?: boolean;
  /** The box doesn't change by itself: its caller changes `checked`. */
  onChange?: () => void;
  accessibilityLabel: string;
  testID?: string;
  /** The size of the mark; the box is 6 pixels larger. */
  iconSize?: number;
  /**
   * Fills the mark while checked.
   */
  iconColor?: ColorValue;
  /**
   * Fills both the box and the mark while unchecked, so the mark can't be told from its ground.
   */
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  /**
   * Rounds the outer box only; `rounded` acts on the mark, so a fully round checkbox needs both.
   */
  borderRadius?: number;
  borderWidth?: number;
  /**
   * Shows as the ring between the mark and the border.
   */
  checkedBackgroundColor?: ColorValue;
  checkedBorderColor?: ColorValue;
  rounded?: boolean;
};

/**
 * At the default size the box is 24 wide; a border of 1 on both sides leaves 22, so a gap of 2
 * surrounds the mark of 18.
 */
export const CheckboxBase = ({
  checked = false,
  onChange,
  accessibilityLabel,
  testID,
  iconSize = 18,
  iconColor = 'gray.800',
  backgroundColor = 'white',
  borderColor = 'gray.500',
  borderRadius = 4,
  borderWidth = 1,
  checkedBackgroundColor = 'white',
  checkedBorderColor = 'gray.800',
  rounded = false,
}: CheckboxBaseProps) => (
  <Container
    width={iconSize + 6}
    height={iconSize + 6}
    alignItems="center"
    justifyContent="center"
    borderRadius={borderRadius}
    borderWidth={borderWidth}
    bg={checked ? checkedBackgroundColor : backgroundColor}
    borderColor={checked ? checkedBorderColor : borderColor}
  >
    <Touchable
      role="checkbox"
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onChange}
      width={iconSize}
      height={iconSize}
      borderRadius={rounded ? 9999 : 2}
      bg={checked ? iconColor : backgroundColor}
    />
  </Container>
);
