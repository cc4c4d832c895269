/*
 * Stacks a picture or icon, a title, a subtitle and an extra component in the middle of the space
 * it gets, leaving out the texts and the component that aren't given.
 */
import type { ReactNode } from 'react';
import type { Picture } from '~/resources/picture';
import type { ColorValue } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';
import { AwesomeIcon, type AwesomeIconProps } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';
import { Text } from '../Text/Text';

type NegativeScreenProps = {
  /**
   * Replaces the default as a whole, so an icon must be named again even to change only the size.
   * A colour given here wins over the grey one.
   */
  iconProps?: AwesomeIconProps;
  /** One of the app's own pictures in place of the icon. */
  internalIconProps?: { source: Picture; size?: number };
  title?: string;
  subtitle?: string;
  /**
   * Also adds a margin above and below the whole screen.
   */
  afterComponent?: ReactNode;
  /** Null for no background. */
  bg?: ColorValue | null;
};

/** Tells the customer, with an icon and a text, that there is nothing to show here. */
export function NegativeScreen({
  iconProps = { icon: 'magnifying-glass', size: '8xl' },
  internalIconProps,
  title,
  subtitle,
  afterComponent,
  bg = 'white',
}: NegativeScreenProps) {
  const { colors } = useTheme();
  // Takes precedence over `iconProps` when both are given. The capital letter is needed: JSX would
  // take a lowercase name for a built-in element.
  const { source: OwnPicture, size } = internalIconProps ?? {};
  return (
    <Container
      flex={1}
      height="100%"
      alignItems="center"
      justifyContent="center"
      bg={bg ?? undefined}
      px="t4"
      py="t8"
      my={afterComponent ? 't4' : 't0'}
    >
      {OwnPicture ? (
        <OwnPicture size={size} color={colors.gray[400]} aria-hidden />
      ) : (
        <AwesomeIcon color="gray.400" {...iconProps} />
      )}
      {title ? (
        <Text role="heading" fontSize="2xl" fontWeight="600" textAlign="center" my="t4">
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text fontSize="lg" textAlign="center" color="gray.600">
          {subtitle}
        </Text>
      ) : null}
      {afterComponent ? <Container mt="t4">{afterComponent}</Container> : null}
    </Container>
  );
}
