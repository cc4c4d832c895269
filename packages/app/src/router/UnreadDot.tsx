/*
 * Draws a round dot, 8 wide and 8 high, in the retailer's colours.
 */
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { useTheme } from '~/theme/ThemeContext';

/**
 * The dot is placed absolutely: the offsets count from the parent's edges, and the parent's other
 * children don't shift when it appears.
 */
export function UnreadDot(position: Pick<ContainerProps, 'top' | 'right' | 'left'>) {
  const { composition } = useTheme().colors.client;
  return (
    <Container
      {...position}
      position="absolute"
      width={8}
      height={8}
      borderRadius={8}
      zIndex={1}
      // MINIMAL is as white as the menus
      colorScheme={composition === 'MINIMAL' ? 'PRIMARY' : composition}
      reverseScheme
    />
  );
}
