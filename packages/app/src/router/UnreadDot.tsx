import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { useTheme } from '~/theme/ThemeContext';

export const UnreadDot = (position: Pick<ContainerProps, 'top' | 'right' | 'left'>) => (
  <Container
    {...position}
    position="absolute"
    width={8}
    height={8}
    borderRadius={8}
    zIndex={1}
    colorScheme={useTheme().colors.client.composition}
    reverseScheme
  />
);
