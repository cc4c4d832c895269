/*
 * Shows a short text in a pill that takes its look from the theme. The size sets the height, the
 * side padding and the font size; the variant sets the background and the text's colour and
 * weight. The caller's style comes last, so it wins over the pill's own styles.
 */
import type { ReactNode } from 'react';
import { resolveColor, type ColorPath, type ColorValue } from '~/theme/colors';
import { sidePadding } from '~/theme/components';
import { makeStyles, useTheme } from '~/theme/ThemeContext';
import { radius, type FontWeight } from '~/theme/tokens';
import { Container, type ContainerProps } from '../Container/Container';
import { Text } from '../Text/Text';

type TagProps = Omit<ContainerProps, 'children' | 'color' | 'bg' | 'backgroundColor'> & {
  /** Shown as it is, without a translation. */
  children?: ReactNode;
  size?: 'xs' | 'sm' | 'md';
  variant?: 'primary' | 'secondary' | 'default';
  color?: ColorValue;
  /**
   * Replaces the background alone: the text keeps the variant's colour unless `color` is given
   * too.
   */
  bgColor?: ColorValue;
  numberOfLines?: number;
};

/**
 * The Record type demands an entry for each variant, so a new one doesn't compile until it is
 * added here. It needs a background in useStyles as well.
 */
const texts: Record<NonNullable<TagProps['variant']>, { color: ColorPath; fontWeight: FontWeight }> = {
  primary: { color: 'client.primary.color', fontWeight: '600' },
  secondary: { color: 'client.secondary.color', fontWeight: '700' },
  default: { color: 'gray.500', fontWeight: '500' },
};

export function Tag({
  children,
  size = 'md',
  variant = 'default',
  color,
  bgColor,
  numberOfLines,
  style,
  ...props
}: TagProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <Container
      {...props}
      style={[
        styles.pill,
        styles[size],
        styles[variant],
        bgColor && { backgroundColor: resolveColor(colors, bgColor) },
        style,
      ]}
    >
      <Text raw fontSize={size} numberOfLines={numberOfLines} {...texts[variant]} {...(color && { color })}>
        {children}
      </Text>
    </Container>
  );
}

/**
 * Sizes and variants share one object, as Tag looks both up by name; a name must not be used for
 * both.
 */
const useStyles = makeStyles(({ components: { tag } }) => {
  // The theme gives lengths as strings, and parseFloat drops the unit: '24px' would become 24. As
  // a minimum height it lets a text of several lines grow.
  const sizeStyle = ({ height, padding }: { height: string; padding: string }) => ({
    minHeight: Number.parseFloat(height),
    paddingHorizontal: sidePadding(padding),
  });
  return {
    pill: { alignItems: 'center', justifyContent: 'center', maxWidth: '100%', borderRadius: radius.full },
    xs: sizeStyle(tag.sizes.xs),
    sm: sizeStyle(tag.sizes.sm),
    md: sizeStyle(tag.sizes.md),
    primary: { backgroundColor: tag.variants.primary.backgroundColor },
    secondary: { backgroundColor: tag.variants.secondary.backgroundColor },
    default: { backgroundColor: tag.variants.default.backgroundColor },
  };
});
