/*
 * Shows an icon and a text side by side in a bordered, rounded row.
 */
import type { ColorValue } from '~/theme/colors';
import { radius } from '~/theme/tokens';
import { AwesomeIcon, type IconName, type IconType } from '../AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '../Container/Container';
import { Text } from '../Text/Text';

type ContactItemProps = Omit<ContainerProps, 'children'> & {
  icon?: IconName;
  iconType?: IconType;
  iconColor?: ColorValue;
  text?: string;
  color?: ColorValue;
};

/**
 * The remaining props are spread after the row's own, so a caller can replace its border, height
 * or padding. `color` applies to the text alone and isn't passed to the container; the icon takes
 * `iconColor`.
 */
export const ContactItem = ({
  icon,
  iconType,
  iconColor,
  text,
  color = 'black',
  ...props
}: ContactItemProps) => (
  <Container
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    minHeight={40}
    borderRadius={radius.control}
    borderWidth={1}
    borderColor="client.primary.backgroundColor"
    px="t4"
    {...props}
  >
    <AwesomeIcon icon={icon} type={iconType} color={iconColor} size="lg" />
    <Text ml="t3" color={color} flexShrink={1}>
      {text}
    </Text>
  </Container>
);
