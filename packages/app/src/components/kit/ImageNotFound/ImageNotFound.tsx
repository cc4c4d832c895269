import { NotFound } from '~/resources/illustrations/NotFound';
import { Container } from '../Container/Container';
import { Text, textOf, type TextProps } from '../Text/Text';

type ImageNotFoundProps = {
  withLabel?: boolean;
  size?: number;
  labelProps?: Partial<TextProps>;
};

/** Shown in place of a missing picture. Without the visible label, screen readers read it from the drawing. */
export function ImageNotFound({ withLabel = true, size = 40, labelProps }: ImageNotFoundProps) {
  const label = textOf('component.image_not_found.label');
  return (
    <Container alignItems="center" justifyContent="center">
      <NotFound size={size} aria-hidden={withLabel} accessibilityLabel={withLabel ? undefined : label} />
      {withLabel && (
        <Text fontSize="md" {...labelProps} raw color="gray.500" textAlign="center">
          {label}
        </Text>
      )}
    </Container>
  );
}
