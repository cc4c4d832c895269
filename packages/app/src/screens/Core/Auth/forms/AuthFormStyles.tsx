import { Container, type ContainerProps } from '~/components/kit/Container/Container';

/** The box around a form's choices. */
export const Content = (props: ContainerProps) => (
  <Container borderWidth={1} borderColor="gray.300" borderRadius={8} mt={24} py={16} {...props} />
);
