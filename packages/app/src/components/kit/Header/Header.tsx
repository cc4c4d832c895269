/*
 * Draws a centred heading with an optional subtitle on white, with a smaller title where
 * `useIsCramped` answers true.
 */
import { useIsCramped } from '~/hooks/useIsCramped';
import { Container, type ContainerProps } from '../Container/Container';
import { Text } from '../Text/Text';

type HeaderProps = Omit<ContainerProps, 'children' | 'bg' | 'backgroundColor' | 'alignItems'> & {
  title?: string;
  /** A text, not a key. */
  subtitle?: string;
};

/**
 * The paddings stand before the spread, so a caller can replace them; background and alignment
 * stand after it and stay fixed.
 */
export const Header = ({ title, subtitle, ...props }: HeaderProps) => (
  <Container py="t8" px="t2" {...props} bg="white" alignItems="center">
    <Text role="heading" fontSize={useIsCramped() ? 'xl' : '3xl'} fontWeight="700" textAlign="center">
      {title}
    </Text>
    {subtitle ? (
      <Text raw mt="t4" color="gray.600" textAlign="center">
        {subtitle}
      </Text>
    ) : null}
  </Container>
);
