import type { ColorValue } from '~/theme/colors';
import type { StyleProps } from '~/theme/styleProps';
import { Container } from '../Container/Container';

type SeparatorProps = StyleProps<'spacing' | 'color'> & {
  dir?: 'horizontal' | 'vertical';
  color?: ColorValue;
};

export const Separator = ({ dir = 'horizontal', color = 'gray.200', ...props }: SeparatorProps) => (
  <Container
    width={dir === 'horizontal' ? '100%' : 1}
    height={dir === 'horizontal' ? 1 : '100%'}
    bg={color}
    {...props}
  />
);
